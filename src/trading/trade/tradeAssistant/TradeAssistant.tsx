/*
 * Lets someone who has just bought an asset choose a price at which to sell it. The route's params
 * carry the buy and the order type, getTriggerPrices turns them into options, and choosing one
 * leads to the review screen or to the notice that the limit is reached. Switching the order type
 * rewrites the route param, so the route holds the selection and the options follow from it on the
 * next render.
 */
import { Layout, Screen, SegmentedControl, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePriceFormatter } from '@frontend/formatting-core';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useSelector } from 'react-redux';
import { useRouteParams, useStackNavigation } from '../../../base/navigation';
import { DarkTheme } from '../../../base/theme';
import { GBRegulatoryBanner, isGBAccountOrDeviceSelector } from '../../../components/NavBar';
import { TradeAssetIcon } from '../../../markets/markets';

import { useAnalyticsFlowId } from '../context';
import { useFormattedScheduledPrice } from '../orders/useFormattedScheduledPrice';
import { useScheduledActionLimit } from '../orders/useScheduledActionLimit';
import { FormattedAssetDuo } from './FormattedAssetDuo';
import { OptionCard } from './OptionCard';
import {
  getPaidPrice,
  getTriggerPrices,
  type TradeAssistantParams,
  toReviewParams,
} from './options';
import { useTranslation } from './texts';

interface OptionProps {
  buy: TradeAssistantParams;
  price: string;
  /**
   * Also serves as the list key below, so it has to differ between the options shown together.
   */
  percentageChange: number;
}

/**
 * A component of its own because it calls hooks, which mustn't run inside the map callback that
 * lists the options.
 */
function Option({ buy, price, percentageChange }: OptionProps) {
  const { orderType, amounts } = buy;
  const navigation = useStackNavigation<'Trade'>();
  const { flowId } = useAnalyticsFlowId();
  const { hasReachedMaxScheduledActions } = useScheduledActionLimit();
  // The price is expressed in the asset the buy was paid with, not in the one bought.
  const priceString = useFormattedScheduledPrice(price, amounts.spend.asset);

  function choose() {
    const { asset } = amounts.receive;
    // Tracked before the limit is checked, so a choice is counted even when it ends at the limit
    // notice.
    trackingPlan.tradeAssistantOptionSelected({ flowId, orderType, asset, percentageChange });
    // At the maximum, Review isn't opened at all, which spares the user from going through an
    // order that there is no room for.
    if (hasReachedMaxScheduledActions) navigation.navigate('ScheduledLimitsReached');
    else navigation.navigate('Review', toReviewParams(buy, price));
  }
  return (
    <OptionCard option={{ priceString, percentageChange }} tradeType={orderType} onPress={choose} />
  );
}

/**
 * Kept apart from TradeAssistant so that its hooks run below DarkTheme rather than above it.
 */
function TradeAssistantBody() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const buy = useRouteParams<'TradeAssistant'>();
  const isGB = useSelector(isGBAccountOrDeviceSelector);
  // The params may lack offered; the empty default then hides the switch. With ['tp'] it stays
  // hidden too, as there is nothing to switch to, and ['tp', 'sl'] shows it.
  const { orderType, offered = [], amounts } = buy;
  const { asset, asset_class, amount } = amounts.receive;
  // Worked out from both amounts of the buy and formatted in the spend asset, like the option
  // prices, so that they can be compared.
  const paid = usePriceFormatter(amounts.spend.asset)(getPaidPrice(amounts));
  return (
    <Screen
      header={
        <Screen.NavBar
          headerTop={isGB ? <GBRegulatoryBanner screen="TradeAssistant" /> : undefined}
          isGBDisclaimerShown={isGB}
          title={t('PTL.TRADE_ASSISTANT.TITLE')}
          onClose={navigation.goBack}
        />
      }
      scrollable
      spacingHorizontal={5}
      testID="TradeAssistant"
    >
      <Screen.ScrollView>
        <Layout align="center" gap={3} spacingVertical={8}>
          <TradeAssetIcon asset={asset} assetClass={asset_class} size="xl" spacingBottom={2} />
          <FormattedAssetDuo amount={amount} asset={amounts.receive} type="heading3" />
          <Text textAlign="center" tone="neutral" type="body2">
            {t('PTL.TRADE_ASSISTANT.PAID', { price: paid, asset })}
          </Text>
        </Layout>
        <Layout gap={3}>
          {offered.length > 1 && (
            <SegmentedControl
              emphasis="high"
              items={offered.map((id) => ({ id, label: t(`PTL.TRADE_ASSISTANT.${id}.TITLE`) }))}
              spacingBottom={4}
              value={orderType}
              onChange={(chosen) => navigation.setParams({ orderType: chosen })}
            />
          )}
          <Text accessibilityRole="header" spacingBottom={1} type="heading6">
            {t(`PTL.TRADE_ASSISTANT.${orderType}.QUESTION`)}
          </Text>
          {getTriggerPrices(buy).map((option) => (
            <Option key={option.percentageChange} buy={buy} {...option} />
          ))}
          <Text spacingTop={3} textAlign="center" tone="neutral" type="body3">
            {t('PTL.TRADE_ASSISTANT.NOTE')}
          </Text>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}

/** Offers to sell what was just bought at one of a few prices above or below its own. */
export const TradeAssistant = () => (
  <DarkTheme>
    <TradeAssistantBody />
  </DarkTheme>
);
