/*
 * Shows the coins of an enrolled loss protection offer as a carousel in the dark theme, and leads
 * on to the review of a buy or to a deposit. `Offer` decides whether there is an offer to show,
 * and passes the plan with its terms to the inner component. That one joins three sources: the
 * formatted amounts of the plan, the countdown to its end, and the selection hook, which turns the
 * current page into a coin and yields the action for the button. Without a startable offer, the
 * same navigation bar stands over a loading, error or ended state.
 */
import { Shield } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  Carousel,
  Layout,
  QueryState,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useNow } from '@frontend/hooks';
import { openInAppBrowserWithCustomLink, useOpenInAppBrowserWithTarsel } from '@frontend/linking';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import type { IncentivePlan } from '@frontend/rewards-core';
import {
  canStartLossProtectionIncentive,
  useEnrolledLossProtectionIncentive,
  useIncentiveLossProtectionDetailsData,
} from '@frontend/rewards-mobile';
import { useState } from 'react';
import { useStackNavigation } from '../../../base/navigation';
import { DarkTheme } from '../../../base/theme';

import { useAnalyticsFlowId } from '../context';
import { LossProtectionBullets } from './LossProtectionBullets';
import { LossProtectionSquareAsset } from './LossProtectionSquareAsset';
import { PayWith } from './PayWith';
import { useTranslation } from './texts';
import { type LossProtectionTerms, useAssetSelection } from './useAssetSelection';
import { useLossProtectionCountdown } from './useLossProtectionCountdown';

// Steps of the spacing scale. The carousel gives each card the width that they leave.
const CARD_SIDE_PADDING = 9;
const CARD_GAP = 1;

function NavBar() {
  const { t } = useTranslation();
  const { goBack } = useStackNavigation<'Trade'>();
  return <Screen.NavBar title={t('PTL.LOSS_PROTECTION.TITLE')} onClose={goBack} />;
}

function LossProtectionAssetSelectionComponent({
  plan,
  terms,
}: {
  plan: IncentivePlan;
  terms: LossProtectionTerms;
}) {
  const { t } = useTranslation();
  const { flowId } = useAnalyticsFlowId();
  const { openTerms } = useOpenInAppBrowserWithTarsel();
  const details = useIncentiveLossProtectionDetailsData(plan);
  const amount = details.spendAmountFormatted;
  // The countdown can run out while the screen is open. Its override is spread onto the button
  // after `action`, so it wins over both the text and the enabled state, for a buy and a deposit
  // alike.
  const { expired, formattedTimeLeft } = useLossProtectionCountdown(details.expiresAt);
  const { assets, selectedAsset, spendAsset, setPage, buy, deposit } = useAssetSelection(
    terms,
    amount,
  );

  // The plan's own page comes first. If opening it rejects, or the plan has no address, the
  // general terms are opened instead, so a press leads to terms either way.
  function showTerms() {
    const address = plan.landing_page_url;
    trackingPlan.lossProtectionTermsOpened({ flowId });
    void (address ? openInAppBrowserWithCustomLink(address).catch(openTerms) : openTerms());
  }
  // With no coin at the current page, the name is left empty, and a press on buy opens the choice
  // of payment method instead of the review.
  const buyText = t('PTL.LOSS_PROTECTION.BUY', { amount, asset: selectedAsset?.asset ?? '' });
  // `deposit` exists only when the chosen balance is known to be too small, so its presence picks
  // the button. With $40 for a $100 buy it reads "Deposit"; with $100 or more it reads "Buy $100
  // of BTC".
  const action = deposit
    ? { text: t('PTL.LOSS_PROTECTION.ADD_FUNDS'), onPress: deposit }
    : { text: buyText, onPress: buy };
  return (
    <Screen
      footer={
        <Layout gap={4} spacingBottom={5}>
          <PayWith currency={spendAsset} />
          <Button
            {...action}
            {...(expired && { disabled: true, text: t('PTL.LOSS_PROTECTION.GONE.TITLE') })}
            size="xxl"
            spacingHorizontal={5}
          />
        </Layout>
      }
      header={<NavBar />}
      scrollable
      testID="LossProtectionAssetSelection"
    >
      <Screen.ScrollView>
        <Carousel
          gap={CARD_GAP}
          spacingHorizontal={CARD_SIDE_PADDING}
          spacingTop={5}
          onPageChange={setPage}
        >
          {assets.map((asset) => (
            <LossProtectionSquareAsset
              key={asset.asset}
              asset={asset}
              cover={details.maxReimbursmentAmountFormatted}
              quote={terms.asset}
            />
          ))}
        </Carousel>
        <Layout spacingHorizontal={5} spacingTop={7}>
          <LossProtectionBullets
            formattedTimeLeft={formattedTimeLeft}
            loading={false}
            onTermsPress={showTerms}
          />
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}

function Offer() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'Trade'>();
  const { data, isLoading, error, refetch } = useEnrolledLossProtectionIncentive();
  const now = useNow();
  // An offer that is loaded but can't be started at this moment counts as no offer.
  const open = data && canStartLossProtectionIncentive(data, now) ? data : undefined;
  // The buy uses the offer up while this screen still stands under the review, whose method it holds.
  const [plan, setPlan] = useState(open);
  // Setting state while rendering makes React render again at once, before anything is shown. The
  // check for `plan` keeps this from looping, and keeps the first offer when later data differs or
  // is gone.
  if (open && !plan) setPlan(open);
  if (plan?.loss_protection) {
    return <LossProtectionAssetSelectionComponent plan={plan} terms={plan.loss_protection} />;
  }
  // `QueryState` tells the cases apart by `data`: `undefined` while loading or after an error,
  // `null` once it is known that there is no offer, which brings up the empty state. There is
  // never other data to draw here, so the child renders nothing.
  return (
    <Screen header={<NavBar />}>
      <QueryState
        empty={{
          illustration: Shield,
          title: t('PTL.LOSS_PROTECTION.GONE.TITLE'),
          body: t('PTL.LOSS_PROTECTION.GONE.BODY'),
          action: {
            text: t('PTL.LOSS_PROTECTION.GONE.ACTION'),
            onPress: () => navigation.navigate('Trade', { tradeType: 'buy' }),
          },
        }}
        name="Loss protection"
        query={{ data: isLoading || error ? undefined : null, isError: !!error, refetch }}
        size="screen"
        skeleton={
          <Layout flex justify="center" spacing={5}>
            <LossProtectionBullets loading />
          </Layout>
        }
      >
        {() => null}
      </QueryState>
    </Screen>
  );
}

export const LossProtectionAssetSelection = () => (
  <DarkTheme>
    <Offer />
  </DarkTheme>
);
