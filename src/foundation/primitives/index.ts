export { AnimatedView } from './AnimatedView';
export { BlurContainerView } from './BlurContainerView';
export { ContainerView } from './ContainerView';
export { ImageContainer } from './ImageContainer';
export { ImageView } from './ImageView';
export { LinearGradientContainerView } from './LinearGradientContainerView';
export { ShadowContainerView } from './ShadowContainerView';
export { TextView } from './TextView';
export { TouchableView } from './TouchableView';
// ReanimatedView is imported from its own file: its library is larger than all the rest together.
