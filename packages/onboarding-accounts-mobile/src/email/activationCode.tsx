import { initiatedThrough, looksLikeEmail, ResendButton } from '@frontend/security-mobile';
import { resendActivation } from '@frontend/zweb-internal-handlers';
import type { Dispatch, SetStateAction } from 'react';
import { SIGN_UP_INITIATOR } from '../session/handlers';

export const isActivationCode = (text: string) => /^\d{6}$/.test(text);

interface ResendCodeProps {
  email: string;
  code: string;
  setCode: Dispatch<SetStateAction<string>>;
  setError: (error: undefined) => void;
}

/** A new e-mail brings a new code, so what was typed of the former one goes, with its refusal. */
export const ResendCodeButton = ({ email, code, setCode, setError }: ResendCodeProps) => (
  <ResendButton
    disabled={!looksLikeEmail(email)}
    send={async () => {
      await resendActivation({ payload: { email }, options: initiatedThrough(SIGN_UP_INITIATOR) });
      setError(undefined);
      // The e-mail may be faster than the answer.
      setCode((typed) => (typed === code ? '' : typed));
    }}
  />
);
