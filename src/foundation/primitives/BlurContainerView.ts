import { BlurView } from 'expo-blur';
import { offsets } from './box';
import { plain, styled } from './styled';

/** A box that blurs what lies beneath it. */
export const BlurContainerView = styled(BlurView, {
  bg: plain('backgroundColor'),
  flex: plain('flex'),
  ...offsets,
  position: plain('position'),
});
