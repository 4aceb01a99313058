import { WarningExclMark } from '@frontend/design-system-mobile-illustrations';
import { MainAction } from '@frontend/design-system-ui-kit-mobile';
import { MessageScreen } from '../screens/MessageScreen';

interface OAuthAuthorizeFailureProps {
  onPressClose: () => void;
  translations: { title: string; subtitle: string; closeButton: string };
}

export const OAuthAuthorizeFailure = ({
  onPressClose,
  translations: { title, subtitle, closeButton },
}: OAuthAuthorizeFailureProps) => (
  <MessageScreen
    actions={<MainAction onPress={onPressClose} text={closeButton} />}
    illustration={WarningExclMark}
    onClose={onPressClose}
    testID="oauth-failure"
    text={subtitle}
    title={title}
  />
);
