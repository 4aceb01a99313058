/*
 * Shows the customer's futures position in an asset as a card with the result in dollars, the
 * return on margin, a badge and a button to close it. `FuturesPositionCard` decides whether there
 * is a card at all, and starts the loading of open orders. The body and its skeleton fill the same
 * frame, so the layout is shared. The badge finds the target price among the open triggers of the
 * position's instrument.
 */
import { useTap } from '@frontend/app-core';
import { readColor, useTheme } from '@frontend/design-system-core';
import { Target } from '@frontend/design-system-icons';
import {
  Badge,
  Button,
  Card,
  Layout,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, usePercentFormatter } from '@frontend/formatting-core';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRootNavigation } from '../../../base/navigation';
import {
  type FuturesPosition,
  getReturnOnMargin,
  isConsumerFuturesUser$,
  useIsFuturesEnabled,
  usePosition,
} from '../../../markets/futures';
import { changeTrend } from '../../../markets/markets';
import type { PageAsset } from '../../assetView';

import { fetchOpenOrders, useOpenTriggersForSymbol } from '../ledger/openOrders';
import { getTriggerDetails } from '../positionDetail/triggers';
import { useFuturesPositionsObservable } from '../positions/livePositions';
import { useTranslation } from './texts';

function BadgeFrame({ isDimmed, children }: { isDimmed: boolean; children: ReactNode }) {
  // The colour is read while rendering because it depends on the theme; the style sheet below is
  // built once for the module and could not follow a change.
  const borderColor = readColor('TYPE&ICONS', useTheme(), isDimmed ? 'dimmed' : 'neutral');
  return <View style={[styles.badge, { borderColor }]}>{children}</View>;
}

/** The price at which the gain is taken; without one, the direction that gains. */
export function PositionDirectionBadge({ position }: { position: FuturesPosition }) {
  const { t } = useTranslation();
  const { openTriggers, isLoading } = useOpenTriggersForSymbol(position.instrument);
  const format = useAssetFormatter('USD', { sign: 'never', smallNumber: 'lt' });
  // Until the triggers are known, a missing target can't be told from one not loaded yet, so a
  // placeholder stands here instead of the direction.
  if (isLoading) {
    return <Badge emphasis="low" size="sm" skeleton skeletonWidth={65} text="" tone="neutral" />;
  }
  // No take-profit trigger, or one without a stop price, leaves this undefined, and a price of 0
  // counts as no target as well. The badge then tells the direction: "Price rises" for a `buy`
  // position, "Price falls" for any other type.
  const target = getTriggerDetails(position, openTriggers).takeProfitTrigger?.stopPrice;
  return target ? (
    <BadgeFrame isDimmed={false}>
      <Target size="xxs" tone="neutral" />
      <Text tone="neutral" type="body4">
        {t('FUTURES.POSITION.CARD.TARGET', { target: format(target) })}
      </Text>
    </BadgeFrame>
  ) : (
    <BadgeFrame isDimmed>
      <Text tone="dimmed" type="body4">
        {t(position.type === 'buy' ? 'FUTURES.PRICE_RISE' : 'FUTURES.PRICE_FALL')}
      </Text>
    </BadgeFrame>
  );
}

interface FrameProps {
  primary: ReactNode;
  secondary: ReactNode;
  button: ReactNode;
  /**
   * Left out by the skeleton; the facts are then plain content and not a control.
   */
  onPress?: () => void;
}

function CardFrame({ primary, secondary, button, onPress }: FrameProps) {
  const { t } = useTranslation();
  // Built once here so that the pressable and the plain variant below show the same content.
  const facts = (
    <Layout gap={2}>
      <Text accessibilityRole="header" spacingBottom={1} type="label1">
        {t('FUTURES.POSITION.CARD.TITLE')}
      </Text>
      {primary}
      {secondary}
    </Layout>
  );
  return (
    <Card testID="FuturesPositionCard">
      <Layout align="center" gap={3} horizontal justify="between">
        {/* Beside the button, since no control can hold another. */}
        <Layout flex>
          {onPress ? (
            <Touchable accessibilityHint={t('FUTURES.POSITION.CARD.HINT')} onPress={onPress}>
              {facts}
            </Touchable>
          ) : (
            facts
          )}
        </Layout>
        {button}
      </Layout>
    </Card>
  );
}

/**
 * Uses the real button text under the skeleton, and passes no `onPress`, so nothing can be opened
 * while loading.
 */
function LoadingCard() {
  const { t } = useTranslation();
  return (
    <CardFrame
      button={
        <Button
          emphasis="medium"
          size="sm"
          skeleton
          text={t('FUTURES.POSITION.CARD.CLOSE')}
          tone="neutral"
        />
      }
      primary={<Text skeleton skeletonWidth={100} type="heading5" />}
      secondary={<Text skeleton skeletonWidth={150} type="body2" />}
    />
  );
}

function PositionCardBody({ position }: { position: FuturesPosition; asset: PageAsset }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const formatUsd = useAssetFormatter('USD', { sign: 'always', smallNumber: 'lt', isOwn: true });
  // A gain or a loss carries its sign, while a return of zero has none.
  const formatPercent = usePercentFormatter({ decimals: 'long', sign: 'exceptZero' });
  const tone = changeTrend(position.profitAndLoss);
  // Both sheets are opened with this key alone, not with the position object, so they don't
  // receive a copy that could grow old.
  const ticker = position.instrument;
  return (
    <CardFrame
      button={
        <Button
          emphasis="medium"
          onPress={() => navigation.navigate('FuturesClosePositionSheet', { ticker })}
          size="sm"
          text={t('FUTURES.POSITION.CARD.CLOSE')}
          tone="neutral"
        />
      }
      onPress={() => navigation.navigate('FuturesPositionSheet', { ticker })}
      primary={
        <Text tone={tone} type="heading5">
          {formatUsd(position.netUSD)}
        </Text>
      }
      secondary={
        <Layout align="center" gap={3} horizontal wrap>
          <Text tone={tone} type="body2">
            {formatPercent(getReturnOnMargin(position))}
          </Text>
          <PositionDirectionBadge position={position} />
        </Layout>
      }
    />
  );
}

export function FuturesPositionCard({ asset }: { asset: PageAsset }) {
  const isEnabled = useIsFuturesEnabled();
  const isConsumer = useTap(isConsumerFuturesUser$);
  // Called for its effect, as it gives back nothing that is used here. It stands above the early
  // returns, like the other hooks, so that it runs on each render whether or not a card is shown.
  useFuturesPositionsObservable();
  const { position, isLoading } = usePosition(asset.asset);
  // Open orders are asked for once per mount. `void` keeps the effect from returning the call's
  // result, which React would take for a clean-up function.
  useEffect(() => void fetchOpenOrders(), []);
  if (!position || !isEnabled || !isConsumer) return null;
  // A position without a `maxFixedLeverage`, or with one of 0, gets no card, and neither does a
  // fiat asset. `FuturesInfo` has already settled on this card by then, so its place stays empty
  // and no prediction is offered.
  if (!position.maxFixedLeverage || asset.subclass === 'fiat') return null;
  return isLoading ? <LoadingCard /> : <PositionCardBody asset={asset} position={position} />;
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 8,
    borderWidth: 1,
  },
});
