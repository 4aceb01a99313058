/*
 * Asks before signing out: the first button only mounts a bottom sheet, and the button inside that
 * sheet calls signOut. isAsking decides whether the sheet exists at all, and isLoggingOut drives
 * the loading state of both buttons.
 */
import { LogOut } from '@frontend/design-system-icons';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Button,
  Layout,
  Text,
  useBottomSheetRef,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSignOut } from '../signIn';

/** Signs the customer out, after asking. */
export function SignOutButton() {
  const { t } = useTranslation();
  const { signOut, isLoggingOut } = useSignOut();
  const [isAsking, setIsAsking] = useState(false);
  // Cancelling dismisses the sheet through this ref and leaves isAsking to onDismiss, so the sheet
  // is not unmounted before it has closed.
  const sheet = useBottomSheetRef();
  // Shared by both sign-out buttons so that they look and load alike. The const assertion keeps
  // 'xxl' and 'negative' as literal types instead of string.
  const button = {
    size: 'xxl',
    text: t('ACCOUNT.SIGN_OUT.ACTION'),
    tone: 'negative',
    loading: isLoggingOut,
  } as const;
  return (
    <>
      <Button
        {...button}
        emphasis="medium"
        iconStart={LogOut}
        spacing={5}
        onPress={() => setIsAsking(true)}
      />
      {isAsking && (
        <BottomSheet
          ref={sheet}
          title={t('ACCOUNT.SIGN_OUT.TITLE')}
          onDismiss={() => setIsAsking(false)}
        >
          <Layout gap={3} spacingHorizontal={BOTTOM_SHEET_SPACING}>
            <Text spacingBottom={5} spacingTop={3} tone="neutral">
              {t('ACCOUNT.SIGN_OUT.BODY')}
            </Text>
            <Button {...button} onPress={signOut} />
            <Button
              disabled={isLoggingOut}
              emphasis="low"
              size="xxl"
              text={t('ACCOUNT.SIGN_OUT.CANCEL')}
              tone="neutral"
              onPress={() => void sheet.current?.dismiss()}
            />
          </Layout>
        </BottomSheet>
      )}
    </>
  );
}
