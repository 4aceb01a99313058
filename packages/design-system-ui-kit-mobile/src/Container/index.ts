export {
  ButtonBorder,
  type ContainerPosition,
  GlassTopBorder,
  OutlinedBorder,
  ProBorder,
} from './borders';
export { Container, ContainerContext, type ContainerProps, useIsInContainer } from './Container';
export {
  type ContainerPadding,
  type ContainerVariant,
  type Elevation,
  getBoxShadowStyle,
  useContainerBackgroundColor,
  useContainerShadow,
  useContainerStyle,
} from './useContainerStyle';
