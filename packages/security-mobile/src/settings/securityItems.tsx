/*
 * Draws the security overview's rows for the password, passkeys and authenticator app. The
 * password row reads the settings itself, while the other two derive their badges from the
 * `tfaMainOptions` they are given.
 */
import { isAuthenticator, isPasskey } from '@frontend/accounts-sdk';
import { LockInput, Passkey, Phone } from '@frontend/design-system-icons';
import { requestOptions } from '../initiator';
import { useReadSettings } from '../operations';
import type { TfaOption } from '../two-factor/methods';
import { SecurityItem } from './SecurityItem';
import { useTranslation } from './texts';

interface PasswordProps {
  onPressChangePassword: () => void;
  onPressSetPassword: () => void;
}

export function Password({ onPressChangePassword, onPressSetPassword }: PasswordProps) {
  const { t } = useTranslation();
  // An answer without `has_password` counts as false and leads to setting a password.
  // `hasPassword` is undefined only while there is no data, and then the row is either pending and
  // can't be pressed, or leads to changing.
  const { data: hasPassword, isPending } = useReadSettings({
    params: { options: requestOptions },
    options: { select: ({ data }) => data.result.has_password ?? false },
  });
  // Who can't be asked has most likely one, and must not be offered another.
  const open = hasPassword === false ? onPressSetPassword : onPressChangePassword;
  return (
    <SecurityItem
      icon={LockInput}
      isLoading={isPending}
      onPress={isPending ? undefined : open}
      text={t('SECURITY_SETTINGS.PASSWORD.TEXT')}
    />
  );
}

interface MethodItemProps {
  onPress: () => void;
  text: string;
  badgesTranslations: { enabled: string; recommended: string };
  tfaMainOptions: readonly TfaOption[];
}

export function Passkey2FASecurityItem({
  badgesTranslations: { enabled, recommended },
  tfaMainOptions,
  ...item
}: MethodItemProps) {
  const { length: count } = tfaMainOptions.filter(isPasskey);
  // The count indexes the pair: 0 gives `recommended`, 1 gives `enabled`, and 3 falls outside it
  // and gives `enabled` followed by (3).
  const text = [recommended, enabled][count] ?? `${enabled} (${count})`;
  return <SecurityItem {...item} badge={{ text, tone: 'positive' }} icon={Passkey} />;
}

/**
 * Without an authenticator there is no badge at all; `recommended` is not used here.
 */
export const AuthenticatorApp2FASecurityItem = ({
  badgesTranslations: { enabled },
  tfaMainOptions,
  ...item
}: MethodItemProps) => (
  <SecurityItem
    {...item}
    badge={tfaMainOptions.some(isAuthenticator) ? { text: enabled, tone: 'positive' } : undefined}
    icon={Phone}
  />
);
