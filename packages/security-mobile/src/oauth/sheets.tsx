/*
 * Two sheets for the connect flow: one describes the app held in the connect context, the other
 * shows fixed translated texts. Neither navigates by itself; pressing the button calls back to the
 * screen that rendered it.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useOAuthConnectContext } from './OAuthConnectContext';
import { useTranslation } from './texts';

interface ConnectBottomSheetProps {
  onDonePress: () => void;
  onDismiss?: () => void;
  translations: { doneButton: string };
}

export function OAuthAuthorizeConnectBottomSheet({
  onDonePress,
  onDismiss,
  translations,
}: ConnectBottomSheetProps) {
  // The client is optional in the context. Until it is set, the sheet has an empty title and no
  // body rather than failing.
  const { client } = useOAuthConnectContext().data;
  return (
    <InfoSheet
      actions={[{ text: translations.doneButton, onPress: onDonePress, keepsOpen: true }]}
      body={client?.description}
      closeText={null}
      onDismiss={onDismiss}
      title={client?.name ?? ''}
    />
  );
}

export function OAuthAuthorizeConfirmBottomSheet({ navigateBack }: { navigateBack: () => void }) {
  // Needs no client, so unlike the sheet above it doesn't read the connect context.
  const { t } = useTranslation();
  return (
    <InfoSheet
      actions={[{ text: t('OAUTH.CONFIRM_SHEET.DONE'), onPress: navigateBack, keepsOpen: true }]}
      body={t('OAUTH.CONFIRM_SHEET.BODY')}
      closeText={null}
      icon={InfoCircle}
      title={t('OAUTH.CONFIRM_SHEET.TITLE')}
    />
  );
}
