import { useAsyncMutex } from '@frontend/hooks';
import { useState } from 'react';
import { isCodeProblem, type SecurityProblem } from '../problems';
import { useIsFocusedRefCallback } from '../screenHooks';

/** A code being typed, and what the backend has made of the last one. */
export function useCodeEntry() {
  const { withMutex, isExecuting } = useAsyncMutex();
  const isFocused = useIsFocusedRefCallback();
  const [code, setCode] = useState('');
  const [problem, setProblem] = useState<SecurityProblem>();
  const isCodeRefused = isCodeProblem(problem);

  /** `onSuccess` leads on, and so is not called for a customer who has left meanwhile. */
  const attempt = (send: () => Promise<SecurityProblem | undefined>, onSuccess: () => void) =>
    withMutex(async () => {
      setProblem(undefined);
      const found = await send();
      setProblem(found);
      if (isCodeProblem(found)) setCode('');
      if (!found && isFocused()) onSuccess();
    });

  function edit(entered: string) {
    setCode(entered);
    if (entered && isCodeRefused) setProblem(undefined);
  }

  return { code, edit, problem, isCodeRefused, attempt, isSubmitting: isExecuting };
}
