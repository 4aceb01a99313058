import { initiatedThrough, looksLikeEmail, ResendButton } from '@frontend/security-mobile';
import { resendActivation } from '@frontend/zweb-internal-handlers';
import { SIGN_UP_INITIATOR } from '../session/handlers';

export const isActivationCode = (text: string) => /^\d{6}$/.test(text);

export const ResendCodeButton = ({ email }: { email: string }) => (
  <ResendButton
    disabled={!looksLikeEmail(email)}
    send={() =>
      resendActivation({ payload: { email }, options: initiatedThrough(SIGN_UP_INITIATOR) })
    }
  />
);
