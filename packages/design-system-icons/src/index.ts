export { ICON_SIZE } from '@frontend/design-system-core';
export { Path, Svg } from 'react-native-svg';
export { AnimatedIcon } from './AnimatedIcon';
export {
  createFoundationIcon,
  createIcon,
  createIconComponent,
} from './createIconComponent';
export { createRTLMirroredIcon } from './createRTLMirroredIcon';
// Named one by one, so that the mirrored `LogOut` wins over the plain one of the set.
export {
  ArrowBackward,
  ArrowForward,
  ChevronBackward,
  ChevronForward,
  ChevronForwardSmall,
  LogOut,
} from './directionalIcons';
export * from './generated/iconSet';
export { Icon } from './Icon';
export { iconByName } from './iconByName';
export { type IconGenerator, Stub } from './iconGenerator';
export { hasPicture } from './pictureRegistry';
