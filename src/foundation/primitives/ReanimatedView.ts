import Animated from 'react-native-reanimated';
import { animatedRules } from './AnimatedView';
import { styled } from './styled';

/** An `AnimatedView` for styles that run on the animation thread. */
export const ReanimatedView = styled(Animated.View, animatedRules);
