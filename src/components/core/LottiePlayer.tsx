import LottieView, { type AnimationObject } from 'lottie-react-native';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { wantsLessMotion } from '@/foundation/theme/motion';

export interface LottiePlayerProps {
  /** An entry of `LottieAnimations`. */
  source: AnimationObject;
  loop?: boolean;
  speed?: number;
  /** Fills the box and cuts off what doesn't fit; otherwise the whole animation is seen. */
  cover?: boolean;
  onFinish?: () => void;
  /** Without one, a screen reader passes the animation over. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

/** Plays an animation from its start. It takes no touches, and stands still for who wants less motion. */
export const LottiePlayer = ({
  source,
  loop = false,
  speed,
  cover,
  onFinish,
  accessibilityLabel,
  style,
}: LottiePlayerProps) => (
  <View
    accessible={Boolean(accessibilityLabel)}
    accessibilityRole="image"
    accessibilityLabel={accessibilityLabel}
    aria-hidden={!accessibilityLabel}
    style={[style, { pointerEvents: 'none' }]}
  >
    <LottieView
      source={source}
      autoPlay={!wantsLessMotion()}
      // An animation that stands still shows its last picture, which has all of its parts.
      progress={wantsLessMotion() ? 1 : undefined}
      loop={loop}
      speed={speed}
      resizeMode={cover ? 'cover' : 'contain'}
      onAnimationFinish={onFinish}
      style={{ flex: 1 }}
    />
  </View>
);
