/*
 * Shows a sheet on which the customer picks another second factor. The pick replaces the sheet
 * with a new SignInTfa screen, so going back does not reopen the sheet. The sheet submits nothing
 * and leaves the pending sign-in as it is.
 */
import { BottomSheet, Layout } from '@frontend/design-system-ui-kit-mobile';
import { SignInTfaChangeMethod } from '@frontend/security-mobile';
import { useRouteParams, useStackNavigation } from '../../navigation';
import { useTranslation } from '../texts';

export function SignInTfaChangeMethodPanelView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  // Spread into the next screen with only the method and its id overridden, so onSuccessfulLogin
  // and noClose survive the change of method.
  const params = useRouteParams<'SignInTfaChangeMethodPanel'>();
  return (
    <BottomSheet isScreensPanel title={t('TFA.OTHER_2FA_OPTIONS.TITLE')}>
      <Layout spacingHorizontal={5}>
        <SignInTfaChangeMethod
          onPressMethod={(tfaMethod, tfaMethodId) =>
            navigation.replace('SignInTfa', { ...params, tfaMethod, tfaMethodId })
          }
          tfaMethod={params.tfaMethod}
          tfaMethodId={params.tfaMethodId}
          translations={{
            google_auth_hotp: t('TFA.TFA_OPTIONS.google_auth_hotp'),
            google_auth_totp: t('TFA.TFA_OPTIONS.google_auth_totp'),
            masterKey: t('TFA.TFA_OPTIONS.masterKey'),
            password: t('TFA.TFA_OPTIONS.password'),
            webauthn: t('TFA.TFA_OPTIONS.webauthn'),
            yubikey: t('TFA.TFA_OPTIONS.yubikey'),
          }}
        />
      </Layout>
    </BottomSheet>
  );
}
