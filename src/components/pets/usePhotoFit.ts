import { useWindowDimensions } from 'react-native';
import { column } from '@/foundation/theme/column';

/** A photo fills a phone's width. Across a tablet only a strip of the pet would be seen: there it is whole. */
export const usePhotoFit = () =>
  useWindowDimensions().width > column.maxWidth ? 'contain' : 'cover';
