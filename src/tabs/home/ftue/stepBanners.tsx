/*
 * Renders the home banners for the steps of first use. The caller picks a banner and passes the
 * state, which goes on to HomeBannerBase and into analytics. Presses that buy, deposit or verify
 * go through one wrapper that reports the click and then acts; opening a pending deposit just
 * navigates, and the pending verification banner has no button. The funding and deposit banners
 * also follow the trading cool-off, so they render again every second.
 */
import { useFormattedAsset } from '@frontend/formatting-core';
import { VerificationState } from '@frontend/kyc-flows';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { hasSettingsLockSelector } from '@frontend/monorepo-user-account-legacy';
import {
  isOnboardingRequiredSelector,
  offeredVerificationStateSelector,
  type TradingAccess,
  tradingAccessSelector,
  useDocumentRefusal,
  useSchemaDrivenKycFlows,
} from '@frontend/onboarding-mobile';
import type { IncentivePlan } from '@frontend/rewards-core';
import {
  useEnrolledLossProtectionIncentive,
  useIncentiveLossProtectionDetailsData,
} from '@frontend/rewards-mobile';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { useLocalizedFunding } from '../../../money/funding';
import { useTradeCallbacks } from '../../../trading/trade';

import { useFirstDepositTransaction } from '../useFirstDepositTransaction';
import { HomeBannerBase } from './HomeBannerBase';
import { ftueStepMap, type HomeFtueState } from './homeFtueState';
import { useTranslation } from './texts';
import { useTradeCooldown } from './useTradeCooldown';

export interface StepBannerProps {
  ftueState: HomeFtueState;
}

/** Nothing where there is no action, so that the banner leaves the button out. */
const tracked = (
  ctaName: 'Buy' | 'Deposit' | 'Verify',
  ftueState: HomeFtueState,
  action: (() => unknown) | undefined,
) =>
  action &&
  (() => {
    // Reported before the action, so the click is sent even if the action then throws. A state
    // missing from the map, such as 'first-deposit-in-progress', is reported under its own name.
    trackingPlan.activationBannerClicked({
      ctaName,
      ftueStep: ftueStepMap[ftueState] ?? ftueState,
    });
    action();
  });

/**
 * A component of its own because the details hook needs a plan, and a hook can't be called
 * conditionally in the banner that is still waiting for one.
 */
function ProtectedTradeOffer({ ftueState, plan }: StepBannerProps & { plan: IncentivePlan }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { spendAmountFormatted: amount } = useIncentiveLossProtectionDetailsData(plan);
  return (
    <HomeBannerBase
      buttonText={t('HOME.FTUE.LOSS_PROTECTION_BANNER.BUTTON.BUY_WITH')}
      ftueState={ftueState}
      onPress={tracked('Buy', ftueState, () =>
        navigation.navigate('Trade', { screen: 'LossProtectionAssetSelection' }),
      )}
      subtitle={t('HOME.FTUE.LOSS_PROTECTION_BANNER.DESCRIPTION')}
      title={t('HOME.FTUE.LOSS_PROTECTION_BANNER.TITLE', { amount })}
    />
  );
}

/**
 * Renders nothing while there is no plan, be it still loading or absent.
 */
export function LossProtectionHomeBanner(props: StepBannerProps) {
  const { data: plan } = useEnrolledLossProtectionIncentive();
  return plan ? <ProtectedTradeOffer {...props} plan={plan} /> : null;
}

export function FundingHomeBanner({ ftueState }: StepBannerProps) {
  const { t } = useTranslation();
  const { startLocalizedFunding } = useLocalizedFunding();
  const { buy } = useTradeCallbacks();
  const { timeLeft, coolOffEndTime } = useTradeCooldown();
  // Both values are needed: during a cool-off the end time is set at once, but timeLeft stays
  // undefined until the customer's info has loaded. Until then the ordinary texts show. With 3725
  // seconds left the title reads "You can trade in 1:02:05". The buttons stay the same either way.
  const texts =
    timeLeft && coolOffEndTime
      ? {
          title: t('HOME.FTUE.FUND_BANNER.TITLE.UK', { time: timeLeft }),
          subtitle: t('FTUE.BALANCE_BANNER_UK_24H.TEXT'),
          caption: t('HOME.FTUE.FUND_BANNER.CAPTION_UK', { time: coolOffEndTime }),
        }
      : { title: t('HOME.FTUE.FUND_BANNER.TITLE'), subtitle: t('HOME.FTUE.FUND_BANNER.SUBTITLE') };
  return (
    <HomeBannerBase
      {...texts}
      buttonText={t('HOME.FTUE.FUND_BANNER.BUTTON_TEXT')}
      ftueState={ftueState}
      onPress={tracked('Deposit', ftueState, startLocalizedFunding)}
      secondaryButtonOnPress={tracked('Buy', ftueState, () => buy())}
      secondaryButtonText={t('HOME.FTUE.FUND_BANNER.SECONDARY_BUTTON_TEXT')}
    />
  );
}

/**
 * Shared by the kinds of access where the customer still has something to settle, so they read
 * alike.
 */
const DUE = 'HOME.FTUE.DEPOSIT_PENDING_BANNER.SUBTITLE_DUE';

/** When a deposit that has arrived can be traded with. */
const WHEN_TO_TRADE = {
  active: 'HOME.FTUE.DEPOSIT_PENDING_BANNER.SUBTITLE',
  coolOff: 'FTUE.BALANCE_BANNER_UK_24H.TEXT',
  locked: DUE,
  missingFlow: DUE,
  unverified: DUE,
} as const satisfies Record<TradingAccess, string>;

/**
 * The subtitle follows the trading access in the store, while the caption follows the countdown
 * and goes when it ends. Without an amount, or with an amount of 0, the title falls back to the
 * wording that names none.
 */
export function DepositPendingBanner({ ftueState }: StepBannerProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { depositAmount, depositAsset, depositRefId } = useFirstDepositTransaction();
  // The hook runs even without a deposit, so a null amount is turned into undefined for it; the
  // title below then leaves the result unused.
  const amount = useFormattedAsset(depositAmount ?? undefined, depositAsset, { isOwn: true });
  const access = useSelector(tradingAccessSelector);
  const { coolOffEndTime } = useTradeCooldown();
  return (
    <HomeBannerBase
      caption={coolOffEndTime && t('HOME.FTUE.FUND_BANNER.CAPTION_UK', { time: coolOffEndTime })}
      buttonText={t('HOME.FTUE.DEPOSIT_PENDING_BANNER.BUTTON_TEXT')}
      ftueState={ftueState}
      onPress={() =>
        navigation.navigate('TransactionsHistory', { openTransactionRefId: depositRefId })
      }
      subtitle={t(WHEN_TO_TRADE[access])}
      title={
        depositAmount
          ? t('HOME.FTUE.DEPOSIT_PENDING_BANNER.TITLE_AMOUNT', { amount })
          : t('HOME.FTUE.DEPOSIT_PENDING_BANNER.TITLE')
      }
    />
  );
}

/**
 * Offers to start verification, or explains why it can't start now. The button shows as loading
 * while the offered verification state is unknown.
 */
export function VerificationHomeBanner({ ftueState }: StepBannerProps) {
  const { t } = useTranslation();
  const { navigateTo } = useSchemaDrivenKycFlows();
  const startFlow = () => navigateTo();
  const navigation = useRootNavigation();
  const explainLock = () => navigation.navigate('GlobalSecurityLockInfoSheet');
  // A settings lock sends the press to the sheet about the lock instead of into the flow. The
  // click is reported as 'Verify' in both cases.
  const isLocked = useSelector(hasSettingsLockSelector);
  // A flow that is new to the app closes nothing to a customer who is verified.
  const isRequired = useSelector(isOnboardingRequiredSelector);
  // The title and the body of a refusal replace the standard texts separately, so a refusal that
  // lacks one of them still gets the standard wording for it. A body also takes precedence over
  // the optional subtitle.
  const refusal = useDocumentRefusal();
  return (
    <HomeBannerBase
      buttonText={t('HOME.FTUE.VERIFY_BANNER.BUTTON_TEXT')}
      ftueState={ftueState}
      isLoading={useSelector(offeredVerificationStateSelector) === VerificationState.UNKNOWN}
      onPress={tracked('Verify', ftueState, isLocked ? explainLock : startFlow)}
      subtitle={
        refusal?.body ?? t(`HOME.FTUE.VERIFY_BANNER.SUBTITLE${isRequired ? '' : '_OPTIONAL'}`)
      }
      title={refusal?.title ?? t('HOME.FTUE.VERIFY_BANNER.TITLE')}
    />
  );
}

/**
 * Passes neither a button text nor a press handler, since the customer can only wait.
 */
export function PendingHomeBanner({ ftueState }: StepBannerProps) {
  const { t } = useTranslation();
  return (
    <HomeBannerBase
      ftueState={ftueState}
      subtitle={t('HOME.FTUE.PENDING_BANNER.SUBTITLE')}
      title={t('HOME.FTUE.PENDING_BANNER.TITLE')}
    />
  );
}
