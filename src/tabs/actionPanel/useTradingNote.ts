import { VerificationState } from '@frontend/kyc-flows';
import { hasIncompleteVerifySelector } from '@frontend/monorepo-user-account-legacy';
import {
  kycTradingStateSelector,
  onboardingVerificationStateSelector,
} from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useTranslation } from './texts';

/** An unverified customer's press leads to the verification; during a cool-off it leads nowhere. */
export function useTradingNote() {
  const { t } = useTranslation();
  const isCoolingOff = useSelector(kycTradingStateSelector) === 'coolOff';
  const isUnverified = useSelector(hasIncompleteVerifySelector);
  const isInReview = useSelector(onboardingVerificationStateSelector) === VerificationState.PENDING;
  if (isCoolingOff) return { note: t('ACTION_PANEL.NOTE.COOL_OFF'), isTradingDisabled: true };
  const step = isInReview ? 'IN_REVIEW' : 'UNVERIFIED';
  return {
    note: isUnverified ? t(`ACTION_PANEL.NOTE.${step}`) : undefined,
    isTradingDisabled: false,
  };
}
