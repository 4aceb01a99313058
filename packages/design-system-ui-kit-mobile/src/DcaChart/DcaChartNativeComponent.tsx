import type { StyleProp, ViewStyle } from 'react-native';
import { seriesBounds } from '../primitives';
import { ChartCanvas, type ChartDrawing } from '../SvgChart/ChartCanvas';
import { ChartFade } from '../SvgChart/ChartFade';
import { ChartStroke } from '../SvgChart/ChartStroke';
import { areaPath, linePath, toPieces } from '../SvgChart/chartPaths';
import { linearCurve, stepCurve } from '../SvgChart/curves';
import { LevelLine } from '../SvgChart/LevelLine';
import { useFormatChartEntry } from '../SvgChart/useFormatChartEntry';
import { useTranslation } from '../texts';

export interface DcaPoint {
  /** In Unix seconds. */
  x: number;
  /** All that was paid in until then. */
  invested: number;
  /** What it was worth then. */
  value: number;
}

export interface DcaChartNativeProps {
  /** In time order, oldest first. */
  dataPoints: readonly DcaPoint[];
  valueColor: string;
  investedColor: string;
  style?: StyleProp<ViewStyle>;
}

const INSETS = { top: 8, bottom: 4 };

/** The worth of regular purchases over the steps in which they were paid. */
export function DcaChartNative({
  dataPoints,
  valueColor,
  investedColor,
  style,
}: DcaChartNativeProps) {
  const values = dataPoints.map(({ x, value }) => ({ x, y: value }));
  const payments = dataPoints.map(({ x, invested }) => ({ x, y: invested }));
  const { t } = useTranslation();
  const formatEntry = useFormatChartEntry();
  const [paid, worth] = [payments.at(-1), values.at(-1)];
  // Not the usual summary: its change from the first point would tell the payments as a gain.
  const summary =
    paid && worth
      ? t('designSystem.chartOfPurchases', { paid: formatEntry(paid), worth: formatEntry(worth) })
      : t('designSystem.chartEmpty');

  const draw = ({ frame, x, y }: ChartDrawing) => {
    const pieces = toPieces(values, x, y);
    const bottom = frame.top + frame.height;
    return (
      <>
        {dataPoints.length === 1 && <LevelLine y={bottom} width={frame.width} />}
        <ChartFade
          d={areaPath(pieces, linearCurve, bottom)}
          color={valueColor}
          top={frame.top}
          bottom={bottom}
        />
        <ChartStroke
          d={linePath(toPieces(payments, x, y), stepCurve)}
          stroke={investedColor}
          strokeWidth={1.5}
          strokeDasharray={[4, 4]}
        />
        <ChartStroke d={linePath(pieces, linearCurve)} stroke={valueColor} />
      </>
    );
  };
  return (
    <ChartCanvas
      xBounds={seriesBounds(dataPoints.map(({ x }) => x))}
      yBounds={seriesBounds([0, ...dataPoints.flatMap(({ invested, value }) => [invested, value])])}
      isEmpty={dataPoints.length === 0}
      insets={INSETS}
      accessibilityLabel={summary}
      style={style}
      draw={draw}
    />
  );
}
