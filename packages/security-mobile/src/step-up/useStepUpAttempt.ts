/*
 * Wraps the exchange of a proof for a token in the `attempt` of the code entry, whose remaining
 * state is handed on to the caller.
 */
import { useCreateStepUpToken } from '@frontend/accounts-sdk';
import type { StepUpProof } from '@frontend/zweb-internal-handlers';
import { readSecurityProblem } from '../problems';
import { useCodeEntry } from '../two-factor/useCodeEntry';

/** Trades what is typed, or what a passkey signs, for a token. */
export function useStepUpAttempt(scope: string, onSuccess: (token: string) => void) {
  const { mutateAsync: createToken } = useCreateStepUpToken();
  const { attempt, ...entry } = useCodeEntry();

  function submit(prove: () => StepUpProof | Promise<StepUpProof>) {
    // Carries the token from `trade` to the success callback, since the first callback gives
    // `attempt` only a problem or undefined.
    let token = '';
    async function trade() {
      token = (await createToken({ scope, payload: await prove() })).token;
      return undefined;
    }
    return attempt(
      () => trade().catch(readSecurityProblem),
      () => onSuccess(token),
    );
  }

  return { ...entry, submit };
}
