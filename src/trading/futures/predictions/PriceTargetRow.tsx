/*
 * Draws one price target as a pressable row: the price, a bar for the way covered so far, and what
 * the stake would become. The bar reads the ticker itself and the payout reads the profit flow, so
 * a new price redraws those parts and not the whole row. The direction picks the bar's colour and
 * the arrow.
 */
import { type Flow, useTap } from '@frontend/app-core';
import { Foundation, useIsDarkTheme } from '@frontend/design-system-core';
import { ArrowDownRight, ArrowTopRight } from '@frontend/design-system-icons';
import { CircleIcon, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePriceFormatter } from '@frontend/formatting-core';
import { StyleSheet, View } from 'react-native';
import { getPredictAmountPayout, LEVERAGE } from './payout';
import { type Direction, getProgress, STAKE } from './targets';
import { useTranslation } from './texts';

type Ticker$ = Flow<{ price: number } | undefined>;

interface PriceTargetRowProps {
  ticker$: Ticker$;
  target: number | undefined;
  base: number;
  estimatedProfit$: Flow<number>;
  onPress: () => void;
  direction: Direction;
}

const { grey, red } = Foundation.color;
const FILLS = { up: '#B5F2CB', down: red[200] };

function Progress({
  ticker$,
  target = 0,
  base,
  direction,
}: Omit<PriceTargetRowProps, 'onPress' | 'estimatedProfit$'>) {
  // One formula serves both directions, as both differences change sign together. Up from 90 to
  // 110, a price of 100 gives 10 / 20, half the bar; down from 110 to 90, a price of 95 gives -15
  // / -20, three quarters.
  const share = getProgress(useTap(ticker$)?.price ?? 0, { target, base });
  const backgroundColor = grey[useIsDarkTheme() ? 700 : 100];
  return (
    <View style={[styles.track, { backgroundColor }]}>
      <View
        style={[styles.track, { width: `${share * 100}%`, backgroundColor: FILLS[direction] }]}
      />
    </View>
  );
}

function Payout({ estimatedProfit$ }: Pick<PriceTargetRowProps, 'estimatedProfit$'>) {
  const stake = useAssetFormatter('USD', { decimals: 'exact' })(STAKE);
  const format = useAssetFormatter('USD');
  // No fee is passed, so the default of 0.5% applies to opening and to closing. On 100 dollars at
  // 10× that is 5 each: a profit of 50 shows 100 + 50 - 5 - 5 = 140.
  const payout = getPredictAmountPayout({
    quoteAmount: STAKE,
    takeProfitAmount: useTap(estimatedProfit$),
    leverage: LEVERAGE,
  });
  return (
    <Text tone="neutral" type="body2">
      {`${stake} → `}
      <Text tone="positive" type="label2">
        {format(payout)}
      </Text>
    </Text>
  );
}

/** What 100 dollars become if the price gets there. */
export function PriceTargetRow({ estimatedProfit$, onPress, ...row }: PriceTargetRowProps) {
  const { t } = useTranslation();
  const isUp = row.direction === 'up';
  const price = usePriceFormatter('USD')(row.target ?? 0);
  return (
    <Touchable accessibilityHint={t('EXPLORE.PREDICT.HINT')} onPress={onPress} spacingVertical={4}>
      <Layout align="center" gap={5} horizontal>
        <Layout flex gap={3}>
          <Text type="label1">{price}</Text>
          <Progress {...row} />
          <Payout estimatedProfit$={estimatedProfit$} />
        </Layout>
        <CircleIcon
          emphasis="medium"
          icon={isUp ? ArrowTopRight : ArrowDownRight}
          size="sm"
          tone={isUp ? 'positive' : 'negative'}
        />
      </Layout>
    </Touchable>
  );
}

/**
 * Shared by the bar and its fill, which keeps their height and rounding alike.
 */
const styles = StyleSheet.create({ track: { height: 4, borderRadius: 2, overflow: 'hidden' } });
