import { useAsyncMutex, useIsVisible } from '@frontend/hooks';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { SecurityProblem } from '../problems';
import { useIsFocusedRefCallback } from '../screenHooks';
import type { StepUpProps, StepUpSuccessAction } from './stepUpRequest';
import { setStepUpToken, useStepUpToken } from './useStepUpToken';

interface GuardedChange extends StepUpProps {
  action: StepUpSuccessAction;
  /** Makes the change, and gives what kept it from being made. */
  change: (stepUpToken: string) => Promise<SecurityProblem | undefined>;
  onSuccess?: () => void;
  onProblem?: (problem: SecurityProblem) => void;
}

/**
 * Sends the customer to the step-up, and makes the change when they are back. The token outlasts a
 * refused change, so that mending a field takes no second code.
 */
export function useGuardedChange({
  action,
  change,
  onSuccess,
  onProblem,
  onPressOpenStepUp,
  stepUpTokenSuccessAction,
}: GuardedChange) {
  const { stepUpToken } = useStepUpToken();
  const isFocused = useIsFocusedRefCallback();
  const isVisible = useIsVisible();
  const { withMutex, isExecuting } = useAsyncMutex();
  const isBack = stepUpTokenSuccessAction === action;
  // The action stays among the route's parameters, and must not claim another screen's token.
  const isAwaited = useRef(isBack);
  const unspentToken = useRef<string>(undefined);

  function askForStepUp() {
    isAwaited.current = true;
    setStepUpToken(null);
    onPressOpenStepUp();
  }

  const attempt = (token: string) =>
    withMutex(async () => {
      const problem = await change(token);
      const hasExpired = problem === 'stepUpExpired';
      unspentToken.current = problem && !hasExpired ? token : undefined;
      if (hasExpired && isFocused()) askForStepUp();
      else if (problem) onProblem?.(problem);
      else onSuccess?.();
    });

  const takeToken = useEffectEvent((token: string) => {
    if (!isAwaited.current) return;
    isAwaited.current = false;
    setStepUpToken(null);
    void attempt(token);
  });
  useEffect(() => {
    if (isBack && isVisible && stepUpToken) takeToken(stepUpToken);
  }, [isBack, isVisible, stepUpToken]);

  function start() {
    if (isExecuting) return;
    if (unspentToken.current) void attempt(unspentToken.current);
    else askForStepUp();
  }

  return { start, isChanging: isExecuting };
}
