import { moduleManager } from '@frontend/app-core';
import { securityMobileLanguages } from './lang';

const off = { type: 'boolean', defaultValue: false } as const;

moduleManager.defineModule('authentication', () => ({
  featureFlags: {
    increaseDeviceApprovalPooling: off,
    enableFinraDisclaimer: off,
    sharedSessionEnabled: off,
    socialSignInEnabled: off,
    enableNewOauthAuthorizeDesigns: off,
  },
  translations: securityMobileLanguages,
}));
