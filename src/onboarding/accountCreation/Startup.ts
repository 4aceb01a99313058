import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { openOverTabs, useIsOnHomeTabs } from '../../navigation';
import { lacksCountrySelector } from '../../signIn/useOnboardingCountryGuardState';

/** Brings back the country step to a customer who closed the app on it. */
export function Startup() {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const lacksCountry = useSelector(lacksCountrySelector);
  const isDue = useIsOnHomeTabs() && isAuthenticated && lacksCountry;
  useEffect(() => {
    if (isDue) openOverTabs('AccountCreation', { screen: 'OnboardingCountry' });
  }, [isDue]);
  return null;
}
