/*
 * Asks whether to leave the sign-in, with a warning above the two choices. It keeps no state and
 * navigates nowhere: either press goes straight to a callback, so the parent decides what leaving
 * means.
 */
import { WarningCircle } from '@frontend/design-system-icons';
import { InfoSheet, Notification } from '@frontend/design-system-ui-kit-mobile';
import { CancelOrConfirm } from '../screens/CancelOrConfirm';
import { useTranslation } from '../texts';

interface ExitSignInBottomSheetProps {
  /**
   * Stays in the sign-in; its button is the one given the primary tone.
   */
  onPressCancel: () => void;
  onPressExit: () => void;
}

export function ExitSignInBottomSheet({ onPressCancel, onPressExit }: ExitSignInBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <InfoSheet
      body={t('SIGN_IN.EXIT.BODY')}
      closeText={null}
      testID="exit-sign-in"
      title={t('SIGN_IN.EXIT.TITLE')}
    >
      <Notification icon={WarningCircle} text={t('SIGN_IN.EXIT.NOTIFICATION')} tone="warning" />
      <CancelOrConfirm
        cancel={{ text: t('SIGN_IN.EXIT.CANCEL_BUTTON'), tone: 'primary', onPress: onPressCancel }}
        confirm={{ text: t('SIGN_IN.EXIT.LEAVE_BUTTON'), onPress: onPressExit }}
      />
    </InfoSheet>
  );
}
