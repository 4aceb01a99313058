/*
 * The screen for a forgotten username: the shared e-mail form, bound to the username request.
 */
import { requestUsername } from '../operations';
import { EmailRequestForm, type EmailRequestTexts } from './EmailRequestForm';

interface SignInForgotUsernameProps {
  onPressBack: () => void;
  onHandleForgotUsernameSuccess: () => void;
  translations: EmailRequestTexts & { forgotEmailText: string; sendEmailButtonText: string };
}

/**
 * Two texts are taken out because the form knows them by other names: supportLinkText and
 * buttonText.
 */
export const SignInForgotUsername = ({
  onPressBack,
  onHandleForgotUsernameSuccess,
  translations: { forgotEmailText, sendEmailButtonText, ...texts },
}: SignInForgotUsernameProps) => (
  <EmailRequestForm
    {...texts}
    buttonText={sendEmailButtonText}
    onBack={onPressBack}
    onSent={onHandleForgotUsernameSuccess}
    request={requestUsername}
    supportLinkText={forgotEmailText}
    testID="forgot-username"
  />
);
