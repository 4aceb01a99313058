import { NativeAnimatedTextUpdate } from './AnimatedFormattedNumber/NativeAnimatedTextUpdate';
import { DcaChartNative } from './DcaChart/DcaChartNativeComponent';
import { DepthChartNative } from './DepthChart/DepthChartNativeComponent';
import { PnlCandleChartNative } from './PnlCandleChart/PnlCandleChartNativeComponent';
import { PnlChartNative } from './PnlChart/PnlChartNativeComponent';
import { VorlanScreenMotionView } from './ScreenMotion/VorlanScreenMotionView';
import { SimpleBalanceChartNative } from './SimpleBalanceChart/SimpleBalanceChartNativeComponent';

/**
 * The drawn views by their registered names. All are TypeScript, so that every platform has them;
 * one that a platform draws better takes its place here.
 */
export const nativeViews = {
  DcaChart: DcaChartNative,
  DepthChart: DepthChartNative,
  NativeAnimatedTextUpdate,
  PnlCandleChart: PnlCandleChartNative,
  PnlChart: PnlChartNative,
  SimpleBalanceChart: SimpleBalanceChartNative,
  VorlanScreenMotionView,
};
