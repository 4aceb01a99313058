/*
 * Builds the account menu entry for identity verification. The onboarding state picks both the
 * badge and what opening does: start, show what is awaited, or go on with the flow. Until the flow
 * has loaded there is neither badge nor action, so no early state is shown as if it were settled.
 */
import { UserCircle } from '@frontend/design-system-icons';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import {
  kycFlowLoadedSelector,
  onboardingStateSelector,
  useSchemaDrivenKycFlows,
} from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import type { MenuEntry } from './AccountMenu';
import { useTranslation } from './texts';
import { useShowVerificationStatus } from './verification/useShowVerificationStatus';
import { useStartVerification } from './verification/useStartVerification';

/** Says how the verification stands, and goes on with it. */
export function useVerificationEntry(): MenuEntry {
  const { t } = useTranslation();
  const state = useSelector(onboardingStateSelector);
  const isLoaded = useSelector(kycFlowLoadedSelector);
  const start = useStartVerification();
  const showStatus = useShowVerificationStatus();
  const { navigateTo } = useSchemaDrivenKycFlows();
  // Keyed by the onboarding state; "none" means that nothing is left to do, so it has no action.
  const ways = {
    onboarding: start,
    onboarding_paused: showStatus,
    // Wrapped so that arguments of the press do not reach navigateTo.
    remediation: () => navigateTo(),
    none: undefined,
  };
  const isDone = state === 'none';
  return {
    icon: UserCircle,
    label: t('ACCOUNT.VERIFICATION'),
    rightElement: isLoaded && (
      <ListItem.RightBadge
        text={t(`ACCOUNT.VERIFICATION.${state}`)}
        tone={isDone ? 'positive' : 'warning'}
      />
    ),
    open: isLoaded ? ways[state] : undefined,
    isStatus: true,
  };
}
