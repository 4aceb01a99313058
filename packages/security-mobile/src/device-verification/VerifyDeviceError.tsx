/*
 * Draws the warning screen of the flow, in two layers. VerifyDeviceError takes finished texts,
 * while VerifyDeviceDeadEnd looks them up by reason and hands the rest on.
 */
import { MainAction, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { WARNING_ILLUSTRATION } from '../screens/illustrations';
import { MessageScreen } from '../screens/MessageScreen';
import { useTranslation } from './texts';

interface VerifyDeviceErrorProps {
  onClose: () => void;
  translations: { title: string; body1: string; body2: string };
  /** The ways on, in place of a button that closes. */
  actions?: ReactNode;
}

export function VerifyDeviceError({ onClose, translations, actions }: VerifyDeviceErrorProps) {
  const { t } = useTranslation();
  // Null or undefined actions give way to the close button, which does the same as the screen's
  // own onClose.
  return (
    <MessageScreen
      actions={actions ?? <MainAction onPress={onClose} text={t('TRUSTED_DEVICES.CLOSE')} />}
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

/**
 * The reason is part of the text keys: 'REFUSED' reads TRUSTED_DEVICES.REFUSED.TITLE, BODY_1 and
 * BODY_2. A new reason needs those three keys in the texts as well.
 */
export function VerifyDeviceDeadEnd({
  reason,
  ...screen
}: Pick<VerifyDeviceErrorProps, 'actions' | 'onClose'> & { reason: 'ERROR' | 'REFUSED' }) {
  const { t } = useTranslation();
  return (
    <VerifyDeviceError
      {...screen}
      translations={{
        title: t(`TRUSTED_DEVICES.${reason}.TITLE`),
        body1: t(`TRUSTED_DEVICES.${reason}.BODY_1`),
        body2: t(`TRUSTED_DEVICES.${reason}.BODY_2`),
      }}
    />
  );
}
