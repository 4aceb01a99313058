/*
 * Draws the foot of a trading competition's screen: the terms and, below them, the one button that
 * suits the customer's status. CompetitionFooter takes the name, the joining label and the tracked
 * asset from the plan and hands them to CtaButton. That one chooses between joining, trading and
 * viewing transactions. A press on the trade button is reported first, and then the customer is
 * taken to trade.
 */
import { Button, Layout } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  type IncentivePlan,
  readIncentiveDetails,
  type TradingCompetitionStatus,
} from '@frontend/rewards-core';
import { memo } from 'react';
import { useRewardsNavigation } from '../../navigation';
import { OptInButton } from '../OptInButton';
import { TermsAndConditions } from '../TermsAndConditions';
import { ViewTransactionsButton } from '../ViewTransactionsButton';
import { getTradingCompetitionPrimaryAsset } from './plan';
import { Trans, useTranslation } from './texts';

const DISPLAYED_IN = 'Trading Competition Details Screen';

interface TradeButtonProps {
  incentiveName: string;
  incentiveStatus: TradingCompetitionStatus;
  trackedAssetName?: string;
  trackedAssetClass?: string;
}

function TradeButton({
  incentiveName,
  incentiveStatus,
  trackedAssetName,
  trackedAssetClass,
}: TradeButtonProps) {
  const { t } = useTranslation();
  const { incentives } = useRewardsNavigation();
  return (
    <Button
      emphasis="high"
      onPress={() => {
        // The report isn't waited for, so a slow one doesn't hold up the navigation below.
        void trackingPlan.tradingCompetitionTradeButtonClicked({
          incentiveName,
          incentiveStatus,
          trackedAssetName,
        });
        incentives.navigateToTrade(trackedAssetName, trackedAssetClass);
      }}
      size="xl"
      text={
        trackedAssetName
          ? t('rewardsHub.tradingCompetitionDetails.footer.tradeButton', {
              asset: trackedAssetName,
            })
          : t('rewardsHub.tradingCompetitionDetails.footer.tradeButtonGeneric')
      }
      tone="primary"
    />
  );
}

interface CtaButtonProps extends TradeButtonProps {
  incentiveId: string;
  /** The editors' words for joining. */
  label?: string;
}

/**
 * The props are plain strings, so memo can skip a redraw when the plan is read again with the same
 * values. Passing the asset as an object would defeat this whenever that object was new.
 */
export const CtaButton = memo(function CtaButton({
  incentiveId,
  label,
  ...competition
}: CtaButtonProps) {
  const { t } = useTranslation();
  const { incentiveName, incentiveStatus } = competition;
  switch (incentiveStatus) {
    // An empty label counts as none, and the default words are used.
    case 'notEnrolled':
      return (
        <OptInButton
          buttonText={label || t('rewardsHub.tradingCompetitionDetails.footer.enrollButton')}
          displayedIn={DISPLAYED_IN}
          incentiveId={incentiveId}
          incentiveName={incentiveName}
        />
      );
    // An ineligible customer keeps the trade button too; only NotificationHub tells them apart.
    case 'enrolled':
    case 'qualifiedForBonus':
    case 'ineligible':
      return <TradeButton {...competition} />;
    // An expired competition is passed on as completed, so the button gets one status for both.
    case 'completed':
    case 'expired':
      return <ViewTransactionsButton incentiveName={incentiveName} incentiveStatus="completed" />;
    // A pending payout ends up here, for instance, and leaves the terms without a button.
    default:
      return null;
  }
});

interface CompetitionFooterProps {
  incentiveDetails: IncentivePlan;
  incentiveStatus: TradingCompetitionStatus;
}

export function CompetitionFooter({ incentiveDetails, incentiveStatus }: CompetitionFooterProps) {
  const { name, landing_page_url, cmsData } = incentiveDetails;
  // Whoever hasn't joined yet gets the termsFull wording; with any other status it is the terms
  // one.
  const terms = incentiveStatus === 'notEnrolled' ? 'termsFull' : 'terms';
  // Undefined when the plan tracks no asset; the trade button then uses its generic text.
  const tracked = getTradingCompetitionPrimaryAsset(incentiveDetails);
  return (
    <Layout gap={4} spacingVertical={4}>
      <TermsAndConditions landingPageUrl={landing_page_url}>
        {(components) => (
          <Trans
            components={components}
            i18nKey={`rewardsHub.tradingCompetitionDetails.footer.${terms}`}
          />
        )}
      </TermsAndConditions>
      <CtaButton
        incentiveId={name}
        incentiveName={name}
        incentiveStatus={incentiveStatus}
        label={readIncentiveDetails(cmsData).customCta.label}
        trackedAssetClass={tracked?.class}
        trackedAssetName={tracked?.name}
      />
    </Layout>
  );
}
