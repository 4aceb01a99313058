import { WarningCircle } from '@frontend/design-system-icons';
import { InfoSheet, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation } from '../texts';

interface ExitSignInBottomSheetProps {
  onPressCancel: () => void;
  onPressExit: () => void;
}

export function ExitSignInBottomSheet({ onPressCancel, onPressExit }: ExitSignInBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <InfoSheet
      actions={[
        {
          text: t('SIGN_IN.EXIT.LEAVE_BUTTON'),
          tone: 'negative',
          onPress: onPressExit,
          keepsOpen: true,
        },
        {
          text: t('SIGN_IN.EXIT.CANCEL_BUTTON'),
          tone: 'primary',
          onPress: onPressCancel,
          keepsOpen: true,
        },
      ]}
      body={t('SIGN_IN.EXIT.BODY')}
      closeText={null}
      testID="exit-sign-in"
      title={t('SIGN_IN.EXIT.TITLE')}
    >
      <Notification icon={WarningCircle} text={t('SIGN_IN.EXIT.NOTIFICATION')} tone="warning" />
    </InfoSheet>
  );
}
