/*
 * Checks an address and a password, sends them to create an account, and on success stores them
 * for the activation that follows. Problems are kept by field: the local checks fill them first,
 * and a failed request is sorted to its field or to the form as a whole. Attempts go through a
 * mutex, whose state is given out as `isCreating`.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { initiatedThrough, isStrongPassword, looksLikeEmail } from '@frontend/security-mobile';
import { createAccount, sendOnce } from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { useSignUpNavigation } from '../navigation';
import { readSignUpFailure, type SignUpTextKey } from '../session/failures';
import { isAwaitingCode, SIGN_UP_INITIATOR } from '../session/handlers';
import { type Credentials, setCredentials, setOnboardingEmailViewError } from '../store/account';
import { setAccountCreatedDate } from '../store/persistedOnboarding';
import { trackingPlan } from '../trackingPlan';

type Problems = Partial<Record<'email' | 'password' | 'form', SignUpTextKey>>;

/**
 * Both checks run, so two problems can show at once. A passed check spreads `false`, which adds no
 * key.
 */
const checkFields = ({ email, password }: Credentials): Problems => ({
  ...(!looksLikeEmail(email) && { email: 'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_INVALID' }),
  ...(!isStrongPassword(password) && { password: 'ONBOARDING.CREATE_ACCOUNT.ERROR.PASSWORD_WEAK' }),
});

/**
 * Failures that are not listed here belong to the form.
 */
const FIELD_OF: Partial<Record<SignUpTextKey, keyof Problems>> = {
  'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_INVALID': 'email',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.EMAIL_TAKEN': 'email',
  'ONBOARDING.CREATE_ACCOUNT.ERROR.PASSWORD_WEAK': 'password',
};

export function useCreateAccount() {
  const navigation = useSignUpNavigation();
  const dispatch = useDispatch();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [problems, setProblems] = useState<Problems>({});

  async function attempt(credentials: Credentials) {
    const found = checkFields(credentials);
    // Replaces the whole record, so a form problem of the last attempt goes as well.
    setProblems(found);
    dispatch(setOnboardingEmailViewError());
    for (const field of ['email', 'password'] as const) {
      // Tracked before the early return, so refused input is counted too; the attempt does not
      // wait for it.
      void trackingPlan.signUpStepFilled({ field, isValid: !found[field] });
    }
    if (found.email || found.password) return;
    try {
      const options = initiatedThrough(SIGN_UP_INITIATOR);
      await sendOnce(
        () => createAccount({ payload: credentials, options }),
        () => isAwaitingCode(credentials),
      );
    } catch (error) {
      const problem = readSignUpFailure(error);
      setProblems({ [FIELD_OF[problem] ?? 'form']: problem });
      return;
    }
    // Must come before the navigation: the code screen takes missing credentials for forgotten
    // ones and would move on to another screen.
    dispatch(setCredentials(credentials));
    dispatch(setAccountCreatedDate(new Date(backendNow()).toISOString()));
    // The user may have left during the request, and is then not pulled to the code screen.
    if (navigation.isFocused()) navigation.navigate('OnboardingVerifyEmail');
  }

  return {
    create: (credentials: Credentials) => void withMutex(() => attempt(credentials)),
    isCreating: isExecuting,
    problems,
    clearProblem: (field: keyof Problems) => setProblems({ ...problems, [field]: undefined }),
  };
}
