/*
 * Renders the sign-in feature stack from its SignIn route, inside SignInResetProvider.
 */
import { SignInResetProvider } from '@frontend/security-mobile';
import { FeatureStack } from '../router/FeatureStack';

export const SignInRouter = () => (
  <SignInResetProvider>
    <FeatureStack initialRouteName="SignIn" name="SignInRouter" />
  </SignInResetProvider>
);
