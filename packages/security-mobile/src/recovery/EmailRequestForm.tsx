/*
 * The form shared by the screens for a forgotten password and a forgotten username, which differ
 * in the request and texts they pass in. Submitting checks the address, does the proof of work,
 * sends the request once and then remembers the address before reporting success. A failure leaves
 * the customer on the form with a message.
 */
import { FieldError, FormScreen, TextInput, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { openSupportService } from '@frontend/linking';
import { sendOnce, UnknownOutcomeError } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import type { requestPasswordReset, requestUsername } from '../operations';
import { withProofOfWork } from '../session/withProofOfWork';
import { isTooManyRequests } from '../sign-in/readSignInFailure';
import { useTranslation } from '../texts';
import { useSignInReset } from './SignInResetContext';

export interface EmailRequestTexts {
  title: string;
  text: string;
  emailLabel: string;
  errors: { invalidEmailText: string; tooManyRequestsText: string; apiErrorText: string };
}

interface EmailRequestFormProps extends EmailRequestTexts {
  /**
   * Both requests are called with the same payload: the address with its proof of work.
   */
  request: typeof requestPasswordReset | typeof requestUsername;
  buttonText: string;
  /** For those who cannot tell their address either. */
  supportLinkText: string;
  onBack: () => void;
  onSent: () => void;
  testID: string;
}

/** Only slips of the finger are caught here; whether the address exists is the backend's secret. */
export const looksLikeEmail = (text: string) => /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(text);

/** Asks the backend to write to the customer's address. */
export function EmailRequestForm({
  request,
  emailLabel,
  errors,
  supportLinkText,
  onSent,
  ...screen
}: EmailRequestFormProps) {
  const { t } = useTranslation();
  const { email: lastEmail, setEmail } = useSignInReset();
  // Starts with the address last sent from either screen, so it needn't be typed twice.
  const [typed, setTyped] = useState(lastEmail ?? '');
  const [problem, setProblem] = useState<keyof typeof errors | 'unsure'>();
  const { withMutex, isExecuting } = useAsyncMutex();

  const submit = () =>
    withMutex(async () => {
      const email = typed.trim();
      if (!looksLikeEmail(email)) return setProblem('invalidEmailText');
      // Takes the old message away while the new attempt runs.
      setProblem(undefined);
      try {
        // Done outside sendOnce: if this step fails, the request has not been sent, and the
        // customer gets an ordinary error.
        const payload = await withProofOfWork({ email });
        // Nobody can say whether it was sent, and a second one would make the first one's link useless.
        await sendOnce(() => request(payload));
      } catch (error) {
        // Has a text of its own, since the plain error text would invite another try.
        if (error instanceof UnknownOutcomeError) return setProblem('unsure');
        return setProblem(isTooManyRequests(error) ? 'tooManyRequestsText' : 'apiErrorText');
      }
      // Reached only after success, as each failure above returns. The address is stored before
      // onSent moves on.
      setEmail(email);
      onSent();
    });

  // A malformed address is shown at the field, other problems on the form as a whole.
  const isInvalid = problem === 'invalidEmailText';
  // 'unsure' is not among the caller's errors, so its text comes from this package's own
  // translations.
  const message = problem === 'unsure' ? t('EMAIL_UNSURE') : problem && errors[problem];
  return (
    <FormScreen
      {...screen}
      error={isInvalid ? undefined : message}
      isSubmitting={isExecuting}
      onSubmit={submit}
    >
      <FieldError text={isInvalid ? errors.invalidEmailText : undefined}>
        <TextInput
          autoCapitalize="none"
          autoComplete="email"
          autoCorrect={false}
          autoFocus
          error={isInvalid}
          inputMode="email"
          label={emailLabel}
          onChange={setTyped}
          onSubmitEditing={submit}
          readOnly={isExecuting}
          returnKeyType="send"
          value={typed}
        />
      </FieldError>
      <TextLink onPress={() => void openSupportService.openSupport()} text={supportLinkText} />
    </FormScreen>
  );
}
