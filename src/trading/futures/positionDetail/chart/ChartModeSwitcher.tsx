/*
 * Draws the small square button that switches a chart between candles and a line. It holds no
 * state: a press calls toggleChartMode, and the icon changes once the owner passes the new mode
 * back in.
 */
import { CandleTrade, LineChart } from '@frontend/design-system-icons';
import { Touchable } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';
import { useTranslation } from '../texts';

export type ChartMode = 'candle' | 'line';

/** Shows the way to the other mode. */
export function ChartModeSwitcher({
  chartMode,
  toggleChartMode,
}: {
  chartMode: ChartMode;
  toggleChartMode: () => void;
}) {
  const { t } = useTranslation();
  // Picks icon and spoken label together, so that they agree: in candle mode, LineChart and "Show
  // a line".
  const isCandle = chartMode === 'candle';
  const Icon = isCandle ? LineChart : CandleTrade;
  return (
    <Touchable
      accessibilityLabel={t(isCandle ? 'FUTURES.CHART.SHOW_LINE' : 'FUTURES.CHART.SHOW_CANDLES')}
      hitSlop={8}
      onPress={toggleChartMode}
      style={styles.square}
    >
      <Icon size="xs" />
    </Touchable>
  );
}

/**
 * With the hitSlop of 8 on each side, the 32 of the square become 48 that can be pressed.
 */
const styles = StyleSheet.create({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 32,
    height: 32,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: 'rgba(104, 107, 130, 0.32)',
    backgroundColor: 'rgba(31, 27, 39, 1)',
  },
});
