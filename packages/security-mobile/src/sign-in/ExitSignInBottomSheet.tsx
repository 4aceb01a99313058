import { WarningCircle } from '@frontend/design-system-icons';
import { Button, ButtonGroup, Notification } from '@frontend/design-system-ui-kit-mobile';
import { MessageSheet } from '../screens/MessageSheet';
import { useTranslation } from '../texts';

interface ExitSignInBottomSheetProps {
  onPressCancel: () => void;
  onPressExit: () => void;
}

export function ExitSignInBottomSheet({ onPressCancel, onPressExit }: ExitSignInBottomSheetProps) {
  const { t } = useTranslation();
  return (
    <MessageSheet
      testID="exit-sign-in"
      text={t('SIGN_IN.EXIT.BODY')}
      title={t('SIGN_IN.EXIT.TITLE')}
    >
      <Notification icon={WarningCircle} text={t('SIGN_IN.EXIT.NOTIFICATION')} tone="warning" />
      <ButtonGroup
        alignment="inline"
        buttons={[
          <Button
            key="leave"
            onPress={onPressExit}
            size="xl"
            text={t('SIGN_IN.EXIT.LEAVE_BUTTON')}
            tone="negative"
          />,
          <Button
            key="cancel"
            emphasis="medium"
            onPress={onPressCancel}
            size="xl"
            text={t('SIGN_IN.EXIT.CANCEL_BUTTON')}
            tone="primary"
          />,
        ]}
        spacingHorizontal={0}
        spacingVertical={0}
      />
    </MessageSheet>
  );
}
