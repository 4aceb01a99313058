import { hasIncompleteVerifySelector } from '@frontend/monorepo-user-account-legacy';
import { kycTradingStateSelector } from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useTranslation } from './texts';

/** An unverified customer's press leads to the verification; during a cool-off it leads nowhere. */
export function useTradingNote() {
  const { t } = useTranslation();
  const isCoolingOff = useSelector(kycTradingStateSelector) === 'coolOff';
  const isUnverified = useSelector(hasIncompleteVerifySelector);
  if (isCoolingOff) return { note: t('ACTION_PANEL.NOTE.COOL_OFF'), isTradingDisabled: true };
  return {
    note: isUnverified ? t('ACTION_PANEL.NOTE.UNVERIFIED') : undefined,
    isTradingDisabled: false,
  };
}
