import { MainAction, Text } from '@frontend/design-system-ui-kit-mobile';
import { WARNING_ILLUSTRATION } from '../screens/illustrations';
import { MessageScreen } from '../screens/MessageScreen';
import { useTranslation } from './texts';

interface VerifyDeviceErrorProps {
  onClose: () => void;
  translations: { title: string; body1: string; body2: string };
}

export function VerifyDeviceError({ onClose, translations }: VerifyDeviceErrorProps) {
  const { t } = useTranslation();
  return (
    <MessageScreen
      actions={<MainAction onPress={onClose} text={t('TRUSTED_DEVICES.CLOSE')} />}
      illustration={WARNING_ILLUSTRATION}
      onClose={onClose}
      testID="verify-device-error"
      text={translations.body1}
      title={translations.title}
    >
      <Text textAlign="center" tone="neutral" type="body1">
        {translations.body2}
      </Text>
    </MessageScreen>
  );
}

export function VerifyDeviceDeadEnd({
  reason,
  onClose,
}: {
  reason: 'ERROR' | 'REFUSED';
  onClose: () => void;
}) {
  const { t } = useTranslation();
  return (
    <VerifyDeviceError
      onClose={onClose}
      translations={{
        title: t(`TRUSTED_DEVICES.${reason}.TITLE`),
        body1: t(`TRUSTED_DEVICES.${reason}.BODY_1`),
        body2: t(`TRUSTED_DEVICES.${reason}.BODY_2`),
      }}
    />
  );
}
