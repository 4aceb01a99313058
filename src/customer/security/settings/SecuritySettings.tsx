/*
 * Puts the settings stack, which starts at Passkeys, under ChangeEmailProvider, so the separate
 * change-email screens share one provider.
 */
import { ChangeEmailProvider } from '@frontend/security-mobile';
import { FeatureStack } from '../../../base/router';

export const SecuritySettings = () => (
  <ChangeEmailProvider>
    <FeatureStack initialRouteName="Passkeys" name="SecuritySettings" />
  </ChangeEmailProvider>
);
