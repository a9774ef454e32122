import { Animated } from 'react-native';
import { byWidth, plain, styled, type Length } from './styled';

export const animatedRules = {
  w: (width: Length) => ({ width }),
  h: (height: Length) => ({ height }),
  margin: byWidth('margin'),
  'border-r': byWidth('borderRadius'),
  bg: plain('backgroundColor'),
  position: plain('position'),
  'border-w': byWidth('borderWidth'),
  'border-c': plain('borderColor'),
};

/** A box whose style may hold the platform's animated values. Width and height are not scaled. */
export const AnimatedView = styled(Animated.View, animatedRules);
