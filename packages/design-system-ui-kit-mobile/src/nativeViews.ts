import { DcaChartNative } from './DcaChart/DcaChartNativeComponent';
import { PnlCandleChartNative } from './PnlCandleChart/PnlCandleChartNativeComponent';
import { PnlChartNative } from './PnlChart/PnlChartNativeComponent';
import { SimpleBalanceChartNative } from './SimpleBalanceChart/SimpleBalanceChartNativeComponent';

/**
 * The drawn views by their registered names. All are TypeScript, so that every platform has them;
 * one that a platform draws better takes its place here.
 */
export const nativeViews = {
  DcaChart: DcaChartNative,
  PnlCandleChart: PnlCandleChartNative,
  PnlChart: PnlChartNative,
  SimpleBalanceChart: SimpleBalanceChartNative,
};
