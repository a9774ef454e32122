import { View } from 'react-native';
import { containerRules } from './ContainerView';
import { byWidth, plain, styled } from './styled';

/** A `ContainerView` that casts a shadow. */
export const ShadowContainerView = styled(View, {
  ...containerRules,
  'shadow-o': plain('shadowOpacity'),
  opacity: plain('opacity'),
  'shadow-r': byWidth('shadowRadius'),
  /** Two lengths, to the right and down: "0px 3px". */
  'shadow-offset': (offset: string) => {
    const [width, height] = offset.split(' ').map(parseFloat);
    return { shadowOffset: { width, height } };
  },
  'shadow-color': plain('shadowColor'),
});
