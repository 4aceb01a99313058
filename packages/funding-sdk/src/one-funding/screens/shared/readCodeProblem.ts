import { readSecurityProblem } from '@frontend/security-mobile';
import type { TfaPromptHandle } from '../../../core/kit';

export type CodeProblem = Parameters<TfaPromptHandle['getOtpOrStepUp']>[0];

/** Of a refusal after which the second factor is asked for again. */
export function readCodeProblem(error: unknown): CodeProblem {
  const problem = readSecurityProblem(error);
  return (['wrongCode', 'expiredCode', 'usedCode'] as const).find((each) => each === problem);
}
