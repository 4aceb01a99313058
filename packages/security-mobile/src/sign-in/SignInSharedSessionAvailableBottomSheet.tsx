import { Button } from '@frontend/design-system-ui-kit-mobile';
import { MessageSheet } from '../screens/MessageSheet';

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
  <MessageSheet onDismiss={onDismiss} testID="shared-session-available" text={text} title={title}>
    <Button fullWidth onPress={onPressContinue} size="xl" text={continueButtonText} />
  </MessageSheet>
);
