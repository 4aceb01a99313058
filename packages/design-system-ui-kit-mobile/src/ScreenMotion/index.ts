import { nativeViews } from '../nativeViews';

export { type ScreenMotionKeyframes, VorlanScreenMotionModule } from './VorlanScreenMotionModule';
export type { VorlanScreenMotionViewProps } from './VorlanScreenMotionView';

export const { VorlanScreenMotionView } = nativeViews;
