/*
 * Offers to go on with a session that is already there. Continuing is marked to keep the sheet
 * open, so the parent has to take it away when its own work is done.
 */
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';

interface SharedSessionAvailableProps {
  onPressContinue: () => void;
  onDismiss?: () => void;
  translations: { title: string; text: string; continueButtonText: string };
}

export const SignInSharedSessionAvailableBottomSheet = ({
  onPressContinue,
  onDismiss,
  translations: { title, text, continueButtonText },
}: SharedSessionAvailableProps) => (
  <InfoSheet
    actions={[{ text: continueButtonText, onPress: onPressContinue, keepsOpen: true }]}
    body={text}
    closeText={null}
    onDismiss={onDismiss}
    testID="shared-session-available"
    title={title}
  />
);
