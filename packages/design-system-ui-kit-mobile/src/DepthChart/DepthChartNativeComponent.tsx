import { getFoundationalComponent } from '@frontend/design-system-core';
import { createNumberFormatter, useFormattingSettings } from '@frontend/formatting-core';
import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Line } from 'react-native-svg';
import {
  AnimatedChartInteractions,
  type ChartSelectionReport,
  useChartInteractions,
  useFadeWhilePressed,
} from '../AnimatedChartInteractions';
import { tooltipLeft } from '../LineGraph/Tooltip/useChartTooltip';
import { fractionOf, seriesBounds } from '../primitives';
import { ChartCanvas, type ChartDrawing } from '../SvgChart/ChartCanvas';
import type { ChartEntry } from '../SvgChart/ChartEntry';
import { ChartFade } from '../SvgChart/ChartFade';
import { ChartStroke } from '../SvgChart/ChartStroke';
import { areaPath, linePath, toPieces } from '../SvgChart/chartPaths';
import { stepCurve } from '../SvgChart/curves';
import { fillBox } from '../SvgChart/fillBox';
import { Text } from '../Text';
import { useTranslation } from '../texts';
import { type DepthLevel, type DepthValue, depthSeries, spreadOf } from './depthSeries';

export interface DepthChartColors {
  bidColor: string;
  askColor: string;
  midPriceLineColor: string;
  midPriceLabelColor: string;
  spreadLabelColor: string;
}

export interface DepthChartNativeProps extends DepthChartColors {
  bids: readonly DepthLevel[];
  asks: readonly DepthLevel[];
  midPrice: string;
  /** The level under the finger, and nothing once the finger is gone. */
  onValueChange?: (value: DepthValue | undefined) => void;
  /** How numbers are written; the customer's way unless given. */
  locale?: string;
  hapticsEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

const INSETS = { top: 44, bottom: 2, start: 1, end: 1 };
const HEADING_WIDTH = 140;
const FoundationText = getFoundationalComponent(Text);

export function DepthChartNative({
  bids,
  asks,
  midPrice,
  onValueChange,
  locale,
  hapticsEnabled,
  style,
  ...colors
}: DepthChartNativeProps) {
  const { t } = useTranslation();
  const { numberFormat } = useFormattingSettings();
  const format = createNumberFormatter(locale ?? numberFormat);
  const series = depthSeries(bids, asks);
  const { entries } = series;
  const spread = spreadOf(series);
  const yBounds = seriesBounds([0, ...entries.map(({ y }) => y)]);
  const xBounds = seriesBounds(entries.map(({ x }) => x));
  const middle = Number(midPrice);
  const spreadText = t('designSystem.spread', { spread: format(spread) });
  const summary = t('designSystem.depthChart', {
    midPrice: format(midPrice),
    bids: format(series.bids.at(-1)?.total ?? '0'),
    asks: format(series.asks.at(-1)?.total ?? '0'),
  });

  const levelOf = (entry: ChartEntry | undefined) =>
    entries.find(({ x, y }) => x === entry?.x && y === entry.y);
  const describe = (entry: ChartEntry) =>
    `${format(levelOf(entry)?.price)} · Σ ${format(levelOf(entry)?.total)}`;

  const reported = useRef<DepthValue>(undefined);
  const report = ({ isActive, entryAtIndex }: ChartSelectionReport) => {
    const level = isActive ? levelOf(entryAtIndex) : undefined;
    if (level === reported.current) return;
    reported.current = level;
    onValueChange?.(level && { side: level.side, price: level.price, total: level.total });
  };

  const draw = (drawing: ChartDrawing) => (
    <>
      <DepthSide drawing={drawing} entries={series.bids} color={colors.bidColor} />
      <DepthSide drawing={drawing} entries={series.asks} color={colors.askColor} />
      {middle >= xBounds.min && middle <= xBounds.max && (
        <Line
          x1={drawing.x(middle)}
          x2={drawing.x(middle)}
          y1={drawing.frame.top}
          y2={drawing.y(0)}
          stroke={colors.midPriceLineColor}
          strokeDasharray={[3, 3]}
        />
      )}
    </>
  );

  return (
    <AnimatedChartInteractions
      data={entries}
      accessibilityLabel={summary}
      chartInsets={INSETS}
      enableDepthChartCorrection
      formatEntry={describe}
      hasHaptics={hapticsEnabled}
      onActive={report}
      style={style}
    >
      <ChartCanvas
        {...{ xBounds, yBounds, draw }}
        insets={INSETS}
        isEmpty={entries.length === 0}
        style={fillBox}
      />
      <Heading share={fractionOf(middle, xBounds) || 0}>
        <FoundationText color={colors.midPriceLabelColor} type="value2">
          {format(midPrice)}
        </FoundationText>
        {spread !== undefined && (
          <FoundationText color={colors.spreadLabelColor} type="body4">
            {spreadText}
          </FoundationText>
        )}
      </Heading>
      <AnimatedChartInteractions.Pointer color={colors.spreadLabelColor} yBounds={yBounds} />
      <AnimatedChartInteractions.Label formatter={describe} />
    </AnimatedChartInteractions>
  );
}

function DepthSide({
  drawing: { frame, x, y },
  entries,
  color,
}: {
  drawing: ChartDrawing;
  entries: readonly ChartEntry[];
  color: string;
}) {
  const best = entries[0];
  if (!best) return null;
  const pieces = toPieces([{ x: best.x, y: 0 }, ...entries], x, y);
  const area = areaPath(pieces, stepCurve, y(0));
  return (
    <>
      <ChartFade d={area} color={color} top={frame.top} bottom={y(0) + frame.height / 2} />
      <ChartStroke d={linePath(pieces, stepCurve)} stroke={color} strokeWidth={1.5} />
    </>
  );
}

/** Stands over the line of the middle price, which is at `share` of the width. */
function Heading({ share, children }: { share: number; children: ReactNode }) {
  const { areaSize, isRTL } = useChartInteractions();
  const left = tooltipLeft(
    (isRTL ? 1 - share : share) * areaSize.width,
    HEADING_WIDTH,
    areaSize.width,
  );
  const fadeStyle = useFadeWhilePressed();
  return <Animated.View style={[styles.heading, { left }, fadeStyle]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  heading: { position: 'absolute', top: 0, width: HEADING_WIDTH, alignItems: 'center' },
});
