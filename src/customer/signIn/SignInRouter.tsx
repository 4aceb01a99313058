import { SignInResetProvider } from '@frontend/security-mobile';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { setIsSwitchingAccount } from '../../base/preferences';
import { FeatureStack } from '../../base/router';

export function SignInRouter() {
  const dispatch = useDispatch();
  // A switch of account that is given up here becomes a plain sign-out.
  useEffect(() => () => void dispatch(setIsSwitchingAccount(false)), [dispatch]);
  return (
    <SignInResetProvider>
      <FeatureStack initialRouteName="SignIn" name="SignInRouter" />
    </SignInResetProvider>
  );
}
