import { ImageBackground } from 'react-native';
import { imageBase, imageRules } from './ImageView';
import { styled } from './styled';

/** A picture with content drawn over it. */
export const ImageContainer = styled(ImageBackground, imageRules, { base: imageBase });
