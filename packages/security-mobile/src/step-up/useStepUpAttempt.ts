import { useCreateStepUpToken } from '@frontend/accounts-sdk';
import { useAsyncMutex } from '@frontend/hooks';
import type { StepUpProof } from '@frontend/zweb-internal-handlers';
import { useEffect, useRef, useState } from 'react';
import { isCodeProblem, readSecurityProblem, type SecurityProblem } from '../problems';

/** What is typed for a step-up, and what the backend has made of it. */
export function useStepUpAttempt(scope: string, onSuccess: (token: string) => void) {
  const { mutateAsync: createToken } = useCreateStepUpToken();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [code, setCode] = useState('');
  const [problem, setProblem] = useState<SecurityProblem>();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const submit = (prove: () => StepUpProof | Promise<StepUpProof>) =>
    withMutex(async () => {
      setProblem(undefined);
      try {
        const { token } = await createToken({ scope, payload: await prove() });
        // A customer who has left meanwhile has called the change off.
        if (isShown.current) onSuccess(token);
      } catch (error) {
        const found = readSecurityProblem(error);
        setProblem(found);
        if (isCodeProblem(found)) setCode('');
      }
    });

  function edit(entered: string) {
    setCode(entered);
    if (entered && isCodeProblem(problem)) setProblem(undefined);
  }

  return { code, edit, problem, submit, isSubmitting: isExecuting };
}
