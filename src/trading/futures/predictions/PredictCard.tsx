/*
 * Offers one asset's price targets on a card and opens an order for the one that is pressed. A
 * single price flow feeds both the choice of targets and each row's profit estimate. The targets
 * hold still until one is reached, while the estimates follow the price. Where no order can be
 * opened, the card renders nothing.
 */
import { type Flow, flow$, useFlow, useTap } from '@frontend/app-core';
import { Container, Divider, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { AssetReference } from '@frontend/trading-utils';
import { Fragment, useMemo } from 'react';
import {
  type AssetPriceInfo,
  TradeAssetIcon,
  useAssetName,
  useAssetPriceInfoObservable,
} from '../../../markets/markets';
import { PriceTargetRow } from './PriceTargetRow';
import { LEVERAGE } from './payout';
import { getEstimatedProfit, getPriceTargets, isOnTheWay, type PriceTarget } from './targets';
import { useTranslation } from './texts';
import { useOpenPrediction } from './useOpenPrediction';

type Ticker$ = Flow<AssetPriceInfo | undefined>;

/** They stay as they are until the price has reached one. */
function usePriceTargets(asset: string, ticker$: Ticker$): readonly PriceTarget[] {
  // The list lives in the memo's closure, so it outlasts renders and price changes; another asset
  // or ticker starts again from an empty one.
  const targets$ = useMemo(() => {
    let targets: readonly PriceTarget[] = [];
    return flow$(() => {
      const info = ticker$.get();
      // An empty list doesn't count as on the way, so the first price picks the targets. BTC at
      // 101,000 gets 107,000 and 95,000; both stay at 106,000, and at 107,000 they become 113,000
      // and 101,000.
      if (info && !isOnTheWay(info.price, targets)) targets = getPriceTargets(asset, info);
      return targets;
    });
  }, [asset, ticker$]);
  return useTap(targets$);
}

function Target({
  goal,
  ticker$,
  onPress,
}: {
  goal: PriceTarget;
  ticker$: Ticker$;
  onPress: () => void;
}) {
  // Until a price is known, the target stands in for it: the move is then zero, and so is the
  // profit.
  const estimatedProfit$ = useFlow(
    () => getEstimatedProfit(goal, ticker$.get()?.price ?? goal.target),
    [goal, ticker$],
  );
  return (
    <PriceTargetRow
      {...goal}
      estimatedProfit$={estimatedProfit$}
      onPress={onPress}
      ticker$={ticker$}
    />
  );
}

interface PredictCardProps {
  asset: AssetReference;
  displayedOn: 'explore' | 'assetDetail';
}

/** Shows what a bet on a price would pay, and leads to it. */
export function PredictCard({ asset, displayedOn }: PredictCardProps) {
  const { t } = useTranslation();
  const name = useAssetName(asset) ?? asset.asset;
  const ticker$ = useAssetPriceInfoObservable(asset, 'USD');
  const targets = usePriceTargets(asset.asset, ticker$);
  const open = useOpenPrediction(asset.asset);
  // Stands after the hooks, which have to run on every render in the same order.
  if (!open) return null;
  function onPress(goal: PriceTarget) {
    void trackingPlan.elementClicked({
      displayedIn: displayedOn,
      elementId: `PredictCard-${asset.asset}`,
      type: 'Button',
    });
    // The check above doesn't narrow the type in here, since a function declaration is hoisted.
    open?.(goal);
  }
  return (
    <Container>
      <Layout align="center" gap={4} horizontal spacingBottom={2}>
        <TradeAssetIcon asset={asset.asset} assetClass={asset.asset_class} size="md" />
        <Text accessibilityRole="header" flexShrink={1} type="label1">
          {t('EXPLORE.PREDICT.TITLE', { asset: name })}
        </Text>
      </Layout>
      {targets.map((goal, index) => (
        <Fragment key={goal.direction}>
          {index > 0 && <Divider />}
          <Target goal={goal} onPress={() => onPress(goal)} ticker$={ticker$} />
        </Fragment>
      ))}
      <Text spacingTop={2} tone="neutral" type="body3">
        {t('EXPLORE.PREDICT.RISK', { leverage: LEVERAGE })}
      </Text>
    </Container>
  );
}
