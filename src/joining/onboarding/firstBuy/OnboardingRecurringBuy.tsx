/*
 * Asks whether the chosen asset should be bought weekly or just once, and backs the question with
 * a chart of what weekly buys would have come to. The asset code from the route feeds the name,
 * the prefilled amount, the projection and the buy flow alike, so they all concern the same
 * purchase. Either answer is stored, tracked and handed to the buy flow under one mutex, while
 * leaving without an answer is tracked as a dismissal.
 */
import { Actions, Layout, MainAction, Screen, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useAsyncMutex, useUnmount } from '@frontend/hooks';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useState } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { StackedAssetsGroup, useAssetName, useAssetWithData } from '../../../markets/markets';
import { DcaChartCard, useRecurringBuyDcaProjection } from '../../../trading/trade';

import { LinkBankOffer } from '../engageFlow/LinkBankOffer';
import { Reveal } from './Reveal';
import { useTranslation } from './texts';
import { useFirstBuy } from './useFirstBuy';
import { useNavigateToBuyFlow } from './useNavigateToBuyFlow';

const CHART_HEIGHT = 110;

type Interval = 'weekly' | 'once';

const track = (elementId: string) =>
  trackingPlan.elementClicked({
    type: 'Button',
    elementId,
    displayedIn: 'Engage flow - Recurring Buy',
  });

export function OnboardingRecurringBuy() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { assetCode } = useRouteParams<'OnboardingRecurringBuy'>();
  const reference = { asset: assetCode, asset_class: 'currency' };
  // The bare reference stands in as long as no full asset is found, so the buy flow has something
  // to receive from the first render on.
  const receiveAsset = useAssetWithData(reference).asset ?? reference;
  const { navigateToBuyFlow } = useNavigateToBuyFlow({ receiveAsset });
  const { currency, prefill } = useFirstBuy(reference);
  const amount = useAssetFormatter(currency)(prefill.amount.amount);
  const asset = useAssetName(reference) ?? assetCode;
  // Takes the same amount and currency as the prefill, so that the chart agrees with the sum named
  // in the text.
  const { data } = useRecurringBuyDcaProjection({
    amount: prefill.amount.amount,
    receiveAsset: assetCode,
    spendAsset: currency,
  });
  const { withMutex, isExecuting } = useAsyncMutex();
  // Decides both which button shows the spinner and whether unmounting counts as a dismissal. It
  // is not reset after navigating, so coming back and then leaving isn't tracked as a dismissal.
  const [chosen, setChosen] = useState<Interval>();
  useUnmount(() => {
    if (!chosen) track('Dismiss');
  });

  // Both buttons share one mutex, so `isExecuting` is true for the two of them; comparing with
  // `chosen` keeps the spinner on the one that was pressed.
  const choice = (interval: Interval) => ({
    loading: isExecuting && chosen === interval,
    onPress: () =>
      void withMutex(() => {
        setChosen(interval);
        track(interval);
        // Returning the promise holds the mutex until the payment methods are refreshed and the
        // buy flow is opened; without it the spinner would end at once.
        return navigateToBuyFlow(interval);
      }),
  });

  // The chart and its disclaimer hang on the same flag, so past figures don't appear without the
  // caveat. While the projection is loading or not visible, both are absent and the buttons work
  // regardless.
  return (
    <Screen
      footer={
        <Actions>
          <MainAction {...choice('weekly')} text={t('ONBOARDING.RECURRING_BUY.WEEKLY')} />
          <MainAction
            {...choice('once')}
            emphasis="medium"
            text={t('ONBOARDING.RECURRING_BUY.ONCE')}
          />
          <LinkBankOffer />
        </Actions>
      }
      header={<Screen.NavBar onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="OnboardingRecurringBuy"
    >
      <Screen.ScrollView>
        <Layout align="center" gap={3} spacingBottom={6} spacingTop={4}>
          <StackedAssetsGroup
            assetNames={[{ assetName: currency }, { assetName: assetCode }]}
            size="xl"
          />
          <Text accessibilityRole="header" spacingTop={3} textAlign="center" type="editorial4">
            {t('ONBOARDING.RECURRING_BUY.TITLE', { asset })}
          </Text>
          <Text textAlign="center" tone="neutral">
            {t('ONBOARDING.RECURRING_BUY.BODY', { amount })}
          </Text>
        </Layout>
        <Reveal visible={data?.visible === true}>
          {data?.visible && (
            <DcaChartCard
              chartHeight={CHART_HEIGHT}
              data={data.points}
              spendAssetCode={currency}
              tradeAssetCode={assetCode}
            />
          )}
        </Reveal>
        {data?.visible && (
          <Text spacingVertical={4} textAlign="center" tone="neutral" type="body3">
            {t('ONBOARDING.RECURRING_BUY.DISCLAIMER')}
          </Text>
        )}
      </Screen.ScrollView>
    </Screen>
  );
}
