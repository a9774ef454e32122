import { Image } from 'react-native';
import { byWidth, plain, styled } from './styled';

export const imageRules = { w: byWidth('width'), h: byWidth('height') };

/** A picture given both sizes has them; otherwise it fills what its box leaves free. */
export const imageBase = ({ w, h }: Record<string, unknown>) =>
  w && h ? { flexShrink: 0 } : { flexGrow: 1, flexShrink: 1 };

/** A picture. Both lengths grow with the window's width, so that it keeps its proportions. */
export const ImageView = styled(
  Image,
  { ...imageRules, tintColor: plain('tintColor') },
  { base: imageBase, defaults: { accessible: true } },
);
