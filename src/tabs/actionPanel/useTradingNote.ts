import { VerificationState } from '@frontend/kyc-flows';
import {
  onboardingVerificationStateSelector,
  tradingAccessSelector,
} from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useTranslation } from './texts';

/** A press leads to what the customer has to do first; during a cool-off there is nothing to do. */
export function useTradingNote() {
  const { t } = useTranslation();
  const access = useSelector(tradingAccessSelector);
  const isInReview = useSelector(onboardingVerificationStateSelector) === VerificationState.PENDING;
  if (access === 'active') return { note: undefined, isTradingDisabled: false };
  if (access === 'coolOff')
    return { note: t('ACTION_PANEL.NOTE.COOL_OFF'), isTradingDisabled: true };
  const step = access === 'unverified' && isInReview ? 'IN_REVIEW' : 'UNVERIFIED';
  return { note: t(`ACTION_PANEL.NOTE.${step}`), isTradingDisabled: false };
}
