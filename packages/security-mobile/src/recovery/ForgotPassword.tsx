/*
 * The screen for a forgotten password: the shared e-mail form, bound to the password reset
 * request.
 */
import { requestPasswordReset } from '../operations';
import { EmailRequestForm, type EmailRequestTexts } from './EmailRequestForm';

interface ForgotPasswordProps {
  onPressBack: () => void;
  onSignInForgotPasswordSuccess: () => void;
  translations: EmailRequestTexts & {
    forgotEmail: string;
    contactSupport: string;
    buttonText: string;
  };
}

/**
 * The two link texts are joined with a space into one link. The remaining texts, buttonText among
 * them, pass straight through.
 */
export const ForgotPassword = ({
  onPressBack,
  onSignInForgotPasswordSuccess,
  translations: { forgotEmail, contactSupport, ...texts },
}: ForgotPasswordProps) => (
  <EmailRequestForm
    {...texts}
    onBack={onPressBack}
    onSent={onSignInForgotPasswordSuccess}
    request={requestPasswordReset}
    supportLinkText={`${forgotEmail} ${contactSupport}`}
    testID="forgot-password"
  />
);
