export { type ScreenMotionKeyframes, VorlanScreenMotionModule } from './VorlanScreenMotionModule';
export { VorlanScreenMotionView, type VorlanScreenMotionViewProps } from './VorlanScreenMotionView';
