/*
 * Shows a sheet in which the customer picks another way to confirm a sign-in. The choice replaces
 * the sheet with SignInTfa under the new method and id, so going back from there doesn't lead to
 * the sheet again.
 */
import { BottomSheet, Layout } from '@frontend/design-system-ui-kit-mobile';
import { SignInTfaChangeMethod, useTfaMethodLabels } from '@frontend/security-mobile';
import { useRouteParams, useStackNavigation } from '../../../base/navigation';
import { useTranslation } from '../texts';

export function SignInTfaChangeMethodPanelView() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'SignInRouter'>();
  // SignInTfaScreen hands over its own params whole, and they go back the same way, so
  // onSuccessfulLogin survives the change.
  const params = useRouteParams<'SignInTfaChangeMethodPanel'>();
  const labels = useTfaMethodLabels();
  return (
    <BottomSheet isScreensPanel title={t('TFA.OTHER_2FA_OPTIONS.TITLE')}>
      <Layout spacingHorizontal={5}>
        <SignInTfaChangeMethod
          onPressMethod={(tfaMethod, tfaMethodId) =>
            navigation.replace('SignInTfa', { ...params, tfaMethod, tfaMethodId })
          }
          tfaMethod={params.tfaMethod}
          tfaMethodId={params.tfaMethodId}
          translations={labels}
        />
      </Layout>
    </BottomSheet>
  );
}
