import { ChangeEmailProvider } from '@frontend/security-mobile';
import { FeatureStack } from '../../router/FeatureStack';

export const SecuritySettings = () => (
  <ChangeEmailProvider>
    <FeatureStack initialRouteName="Passkeys" name="SecuritySettings" />
  </ChangeEmailProvider>
);
