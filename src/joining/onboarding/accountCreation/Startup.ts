import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { setAccountCreatedDate, setRewardCode } from '@frontend/onboarding-accounts-mobile';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { openOverTabs, useIsOnHomeTabs } from '../../../base/navigation';
import { lacksCountrySelector } from '../../../customer/signIn';

/**
 * What a sign-up left on the device is not meant for the next person who signs up there, also
 * when it was finished on another device, or just before the app was closed.
 */
function useForgetFinishedSignUp() {
  const dispatch = useDispatch();
  const country = useSelector(accountProfileCountrySelector);
  const isFinished = useSelector(isAuthenticatedSelector) && Boolean(country);
  useEffect(() => {
    if (!isFinished) return;
    dispatch(setRewardCode());
    dispatch(setAccountCreatedDate());
  }, [isFinished, dispatch]);
}

/** Brings back the country step to a customer who closed the app on it. */
export function Startup() {
  useForgetFinishedSignUp();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const lacksCountry = useSelector(lacksCountrySelector);
  const isDue = useIsOnHomeTabs() && isAuthenticated && lacksCountry;
  useEffect(() => {
    if (isDue) openOverTabs('AccountCreation', { screen: 'OnboardingCountry' });
  }, [isDue]);
  return null;
}
