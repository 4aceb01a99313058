export {
  type ScreenMotionKeyframes,
  VorlanScreenMotionView,
  type VorlanScreenMotionViewProps,
} from './VorlanScreenMotionView';
