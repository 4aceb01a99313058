/*
 * Builds the head of the deposit match details in one of two forms. TopSection asks
 * isTopSectionBannerRendered: if it holds, the customer sees a banner section chosen by channel
 * and a notification, otherwise InProgressTopSection with amounts and further notices. Both forms
 * draw on the same plan and view state and frame their content in the same Banner. The components
 * keep no state of their own; what differs is derived at render from status, channel and flags.
 */
import { isConsumer } from '@frontend/design-system-core';
import { ChevronForwardSmall } from '@frontend/design-system-icons';
import { Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { usePercentFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import {
  type DepositMatchChannelType,
  type DepositMatchStatus,
  getDepositMatchExpirationDate,
  getDepositMatchMinimumDepositAmount,
  type IncentivePlan,
  useDepositMatchIncentiveFlag,
} from '@frontend/rewards-core';
import type { ReactNode } from 'react';
import { useRewardsNavigation } from '../../navigation';
import { HeroBackdrop, RewardsHubCardBig } from '../../rewardsHub/cardBig';
import { DEPOSIT_MATCH_V2_SCREEN } from './constants';
import { ExamplePayouts } from './ExamplePayouts';
import { GracePeriodBanner, InProgressNotification, TopNotification } from './notices';
import { BottomDisclaimer, ExpirationContainer, type GradientTextComponent, Title } from './pieces';
import { toPlanStatus } from './planStatus';
import { useTranslation } from './texts';
import type { DepositMatchViewState } from './useDepositMatchState';

/** For whoever has nothing going on yet, the offer itself is shown. */
export const isTopSectionBannerRendered = (
  status: DepositMatchStatus,
  channelType: DepositMatchChannelType,
): boolean =>
  status === 'ineligible' ||
  status === 'notEnrolled' ||
  (status === 'enrolled' && channelType === 'funding');

interface TopSectionProps {
  incentiveDetails: IncentivePlan;
  state: DepositMatchViewState;
  GradientText: GradientTextComponent;
  /**
   * Called with the size the form has room for: 148 by 148 in the offer, 112 by 112 once the
   * customer is under way.
   */
  renderRewardIllustration: (size: { width: number; height: number }) => ReactNode;
}

const PREFIX = 'rewardsHub.depositMatchIncentiveDetails.topSection';

/** A dark picture, whichever theme the customer has chosen. */
function Banner({ children, pill }: { children: ReactNode; pill?: ReactNode }) {
  // The dark theme is forced on the children when isConsumer holds; otherwise null is passed
  // instead of a theme. The pill stands outside the padded column, so the spacing of the content
  // does not apply to it.
  return (
    <RewardsHubCardBig enforceChildrenTheme={isConsumer ? 'dark' : null}>
      <RewardsHubCardBig.Background>
        <HeroBackdrop accent="positive" />
      </RewardsHubCardBig.Background>
      {pill}
      <Layout align="center" gap={5} spacing={6}>
        {children}
      </Layout>
    </RewardsHubCardBig>
  );
}

function OfferBanner({
  incentiveDetails,
  state,
  GradientText,
  renderRewardIllustration,
}: TopSectionProps) {
  const { isVorlanPlusEnabled } = useDepositMatchIncentiveFlag();
  // The title gets status and expiry merged into one value by toPlanStatus. The disclaimer with
  // the minimum deposit is left out after expiry or suspension, as it concerns those who can still
  // take part.
  const { isUserRewarded, rewardPayoutAmount, status, states } = state;
  // useNow is a hook although it sits inside the pill's expression. The pill is built on each
  // render, which keeps the order of hooks stable; to make the pill conditional, move the call
  // above the return first.
  return (
    <Banner
      pill={
        <ExpirationContainer
          expiresAt={getDepositMatchExpirationDate(incentiveDetails, useNow())}
        />
      }
    >
      {renderRewardIllustration({ width: 148, height: 148 })}
      <Title
        GradientText={GradientText}
        incentiveStatus={toPlanStatus(status, states.isExpired)}
        isVorlanPlusEnabled={isVorlanPlusEnabled}
        rewardPayoutAmount={rewardPayoutAmount}
      />
      {!states.isExpired && !states.isSuspended && (
        <BottomDisclaimer
          isUserRewarded={isUserRewarded}
          minimumDepositAmount={getDepositMatchMinimumDepositAmount(incentiveDetails)}
          userRunningDepositAmountNumber={state.userRunningDepositAmountNumber}
        />
      )}
    </Banner>
  );
}

/** The way to the rates and what they depend on. */
function TiersButton({ incentiveId }: { incentiveId: string }) {
  const { t } = useTranslation();
  // The id used for navigation is the plan's name: both callers pass incentiveDetails.name.
  const { incentives } = useRewardsNavigation();
  return (
    <Button
      alignSelf="center"
      emphasis="none"
      iconEnd={ChevronForwardSmall}
      onPress={() => incentives.navigateToDepositMatchTiers({ incentiveId })}
      size="md"
      text={t(`${PREFIX}.tiers`)}
    />
  );
}

function FundingBannerSection(props: TopSectionProps) {
  // ExamplePayouts gets these two figures and not the whole state, so its examples depend on the
  // community total and the limit alone.
  const { communityRunningNetDepositsAmount, depositLimitMaximumBase } = props.state;
  return (
    <>
      <OfferBanner {...props} />
      <ExamplePayouts
        GradientText={props.GradientText}
        communityRunningNetDepositsAmount={communityRunningNetDepositsAmount}
        limit={depositLimitMaximumBase}
      />
      <TiersButton incentiveId={props.incentiveDetails.name} />
    </>
  );
}

interface UpsellProps {
  /**
   * Supplied by the caller. It appears in the banner form of the 'acat' channel; the funding
   * banner and the progress form leave it out.
   */
  vorlanPlusUpsellNode: ReactNode;
}

/**
 * The upsell node is taken out before the rest is spread, so that OfferBanner receives just the
 * props it declares.
 */
function TransferInBannerSection({
  vorlanPlusUpsellNode,
  ...props
}: TopSectionProps & UpsellProps) {
  const { t } = useTranslation();
  const { incentives } = useRewardsNavigation();
  return (
    <>
      <OfferBanner {...props} />
      {vorlanPlusUpsellNode}
      <Button
        alignSelf="center"
        emphasis="none"
        iconEnd={ChevronForwardSmall}
        onPress={() => incentives.navigateToStockTransferInfo()}
        size="md"
        text={t(`${PREFIX}.transferInfo`)}
      />
    </>
  );
}

export function BannerTopSection({
  vorlanPlusUpsellNode,
  channelType,
  ...props
}: TopSectionProps & UpsellProps & { channelType: DepositMatchChannelType }) {
  // The channel comes as a prop of its own, which TopSection fills from the state. A channel other
  // than these two gets no banner, but the notification that TopSection puts below is still
  // rendered.
  switch (channelType) {
    case 'funding':
      return <FundingBannerSection {...props} />;
    case 'acat':
      return <TransferInBannerSection {...props} vorlanPlusUpsellNode={vorlanPlusUpsellNode} />;
    default:
      return null;
  }
}

/** How much the customer has deposited, and what it brings. */
function InProgressTopSection({
  incentiveDetails,
  state,
  GradientText,
  renderRewardIllustration,
}: TopSectionProps) {
  const { t } = useTranslation();
  const { isVorlanPlusEnabled } = useDepositMatchIncentiveFlag();
  const formatPercent = usePercentFormatter({ decimals: 'flex' });
  const { channelType, gracePeriodEndsAt, isUserRewarded, rewardHoldEndsAt, states, status } =
    state;
  // In this form 'enrolled' means someone who has joined through a channel other than funding,
  // since an enrolled funding customer gets the banner. For them isCounting is false, and the line
  // with the matched amount and rate is left out.
  const isCounting = !isUserRewarded && status !== 'enrolled';
  // With isUserRewarded this gives the title one of three statuses: a rewarded customer gets
  // 'completed', an enrolled one 'enrolled', and the others, such as qualifiedForBonus,
  // 'pendingPayout'. For clawedBack the Title is not used, as a heading with the amount taken back
  // stands in its place.
  const estimateStatus = isCounting ? 'pendingPayout' : 'enrolled';
  // GracePeriodBanner needs the date as well as the flag, because its prop does not allow
  // undefined. TopNotification and InProgressNotification are rendered without a check, since each
  // returns null for a status it has nothing to say about. As in OfferBanner, the hook inside the
  // pill relies on the pill being built unconditionally.
  return (
    <>
      <Banner
        pill={
          <ExpirationContainer
            expiresAt={getDepositMatchExpirationDate(incentiveDetails, useNow())}
          />
        }
      >
        {renderRewardIllustration({ width: 112, height: 112 })}
        {status === 'clawedBack' ? (
          <Text accessibilityRole="header" textAlign="center" type="heading3">
            {t(`${PREFIX}.titleTakenBack`, { amount: state.rewardPayoutAmount })}
          </Text>
        ) : (
          <Title
            GradientText={GradientText}
            incentiveStatus={isUserRewarded ? 'completed' : estimateStatus}
            isVorlanPlusEnabled={isVorlanPlusEnabled}
            rewardPayoutAmount={state.rewardPayoutAmount}
          />
        )}
        {isUserRewarded && status !== 'clawedBack' && (
          <BottomDisclaimer
            isUserRewarded
            userRunningDepositAmountNumber={state.userRunningDepositAmountNumber}
          />
        )}
        {isCounting && (
          <Text textAlign="center" tone="neutral" type="body2">
            {t(`${PREFIX}.deposited`, {
              amount: state.matchedAmount,
              percent: formatPercent(state.percentage),
            })}
          </Text>
        )}
      </Banner>
      {states.isGracePeriod && gracePeriodEndsAt && (
        <GracePeriodBanner
          gracePeriodEndsAt={gracePeriodEndsAt}
          incentiveId={incentiveDetails.name}
        />
      )}
      {states.acatsTransferStocksPending && (
        <Text textAlign="center" tone="neutral" type="body2">
          {t(`${PREFIX}.transferPending`)}
        </Text>
      )}
      <TopNotification
        channelType={channelType}
        incentiveName={incentiveDetails.name}
        isExpired={states.isExpired}
        status={status}
      />
      <InProgressNotification
        channelType={channelType}
        displayedIn={DEPOSIT_MATCH_V2_SCREEN}
        rewardHoldEndsAt={rewardHoldEndsAt}
        status={status}
      />
      {!states.isExpired && <TiersButton incentiveId={incentiveDetails.name} />}
    </>
  );
}

export function TopSection({ vorlanPlusUpsellNode, ...props }: TopSectionProps & UpsellProps) {
  // An enrolled customer shows how the choice works: with 'funding' they stay in the banner form,
  // with 'acat' they move on to the progress form. The upsell node has been split off, so it does
  // not reach the latter.
  const { channelType, status, states } = props.state;
  if (!isTopSectionBannerRendered(status, channelType)) return <InProgressTopSection {...props} />;
  return (
    <>
      <BannerTopSection
        {...props}
        channelType={channelType}
        vorlanPlusUpsellNode={vorlanPlusUpsellNode}
      />
      <TopNotification
        channelType={channelType}
        incentiveName={props.incentiveDetails.name}
        isExpired={states.isExpired}
        status={status}
      />
    </>
  );
}
