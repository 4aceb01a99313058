/*
 * Shows the caller's title and body in an information sheet, under the icon that the two-factor
 * methods list uses for passkeys.
 */
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { TFA_METHODS_LIST_OPTION_ICONS } from '../two-factor/methods';

interface VerifiedPasskeysBottomSheetProps {
  onDismiss?: () => void;
  translations: { title: string; body: string };
}

export const VerifiedPasskeysBottomSheet = ({
  onDismiss,
  translations,
}: VerifiedPasskeysBottomSheetProps) => (
  <InfoSheet
    {...translations}
    icon={TFA_METHODS_LIST_OPTION_ICONS.webauthn}
    onDismiss={onDismiss}
  />
);
