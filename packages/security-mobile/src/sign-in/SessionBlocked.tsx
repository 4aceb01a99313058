/*
 * Tells the customer that the session is blocked and offers support as the one action. All wording
 * comes from the caller, and so does what closing does.
 */
import { MainAction } from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { WARNING_ILLUSTRATION } from '../screens/illustrations';
import { MessageScreen } from '../screens/MessageScreen';

interface SessionBlockedProps {
  onClose: () => void;
  translations: { title: string; heading: string; text: string; contactSupportButtonText: string };
}

/**
 * Opening support is not awaited, so the screen neither waits for it nor closes after it.
 */
export const SessionBlocked = ({ onClose, translations }: SessionBlockedProps) => (
  <MessageScreen
    actions={
      <MainAction
        onPress={() => void openSupportService.openSupport()}
        text={translations.contactSupportButtonText}
      />
    }
    illustration={WARNING_ILLUSTRATION}
    navigationTitle={translations.title}
    onClose={onClose}
    testID="session-blocked"
    text={translations.text}
    title={translations.heading}
  />
);
