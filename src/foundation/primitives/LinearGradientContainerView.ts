import { LinearGradient } from 'expo-linear-gradient';
import { offsets, size } from './box';
import { byHeight, byWidth, plain, styled } from './styled';

/** A box filled with a gradient. */
export const LinearGradientContainerView = styled(LinearGradient, {
  flex: plain('flex'),
  ...offsets,
  position: plain('position'),
  'margin-v': byHeight('marginBottom'),
  'margin-b': byHeight('marginBottom'),
  ...size,
  padding: byWidth('padding'),
  'border-r-tl': byWidth('borderTopLeftRadius'),
  'border-r-bl': byWidth('borderBottomLeftRadius'),
  'border-r-br': byWidth('borderBottomRightRadius'),
  'border-r-tr': byWidth('borderTopRightRadius'),
});
