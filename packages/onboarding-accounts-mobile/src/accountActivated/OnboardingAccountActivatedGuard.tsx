/*
 * Decides from Redux state whether a screen of the activated account may show: a spinner while the
 * risk code is awaited, a closing message for a restricted account, otherwise the children. The
 * hook works out the values and the guard turns them into one of these views. Closing the message
 * resets the navigation to home.
 */
import { Location } from '@frontend/design-system-mobile-illustrations';
import { Layout, LoadingSpinner, Screen } from '@frontend/design-system-ui-kit-mobile';
import { getCountryCodeForBaselRisk } from '@frontend/monorepo-intl-legacy';
import {
  accountBaselRiskCodeSelector,
  accountRestrictedSelector,
} from '@frontend/monorepo-user-account-legacy';
import { MessageScreen } from '@frontend/security-mobile';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { OnboardingButton } from '../components/slots';
import { useParentNavigation } from '../navigation';
import { baselRiskCodeSelector, countrySelector, regionCodeAbbrSelector } from '../store/selectors';
import { useTranslation } from '../texts';

export function useOnboardingAccountActivatedGuard() {
  const country = getCountryCodeForBaselRisk(useSelector(countrySelector));
  const regionAbbr = useSelector(regionCodeAbbrSelector);
  const accountCode = useSelector(accountBaselRiskCodeSelector);
  const signUpCode = useSelector(baselRiskCodeSelector);
  // A code is awaited only where there is enough to rate. DE needs the country alone, while US
  // needs a region too, so US without a region is not held on the spinner.
  const isRated = country !== undefined && (country !== 'US' || Boolean(regionAbbr));
  // Either code ends the wait. The account's is absent as undefined and the sign-up's as null, so
  // the two comparisons are not interchangeable.
  return {
    isLoading: isRated && accountCode === undefined && signUpCode === null,
    isAccountRestricted: useSelector(accountRestrictedSelector),
    handleClose: useParentNavigation().resetToHome,
  };
}

export function OnboardingAccountRestricted({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <MessageScreen
      actions={
        <OnboardingButton
          onPress={onClose}
          text={t('ONBOARDING.ACCOUNT_RESTRICTED.CLOSE')}
          type="primary"
        />
      }
      illustration={Location}
      onClose={onClose}
      testID="OnboardingAccountRestricted"
      text={t('ONBOARDING.ACCOUNT_RESTRICTED.TEXT')}
      title={t('ONBOARDING.ACCOUNT_RESTRICTED.TITLE')}
    />
  );
}

/** Holds a screen back until it is known that the customer's region is served. */
export function OnboardingAccountActivatedGuard({ children }: { children: ReactNode }) {
  const { isLoading, isAccountRestricted, handleClose } = useOnboardingAccountActivatedGuard();
  // Comes before the restriction, so a restricted account also sees the spinner while neither code
  // is there.
  if (isLoading) {
    return (
      <Screen>
        <Layout align="center" grow justify="center" testID="loading-wrapper">
          <LoadingSpinner size="xl" tone="neutral" />
        </Layout>
      </Screen>
    );
  }
  return isAccountRestricted ? <OnboardingAccountRestricted onClose={handleClose} /> : children;
}
