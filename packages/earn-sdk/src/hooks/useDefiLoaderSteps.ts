import { useLatestCallback } from '@frontend/hooks';
import { useEffect, useRef, useState } from 'react';

export const DEFAULT_INTERVAL_MS = 2000;

export type LoaderStepStatus = 'completed' | 'active' | 'pending';

interface Args {
  steps: readonly unknown[];
  intervalMs?: number;
  paused?: boolean;
  onComplete?: () => void;
  onStepChange?: (index: number) => void;
}

function statusOf(index: number, current: number): LoaderStepStatus {
  if (index === current) return 'active';
  return index < current ? 'completed' : 'pending';
}

/** Walks through the steps of a progress that can't be read, once for each number of steps. */
export function useDefiLoaderSteps({
  steps,
  intervalMs = DEFAULT_INTERVAL_MS,
  paused = false,
  onComplete,
  onStepChange,
}: Args) {
  const count = steps.length;
  const [currentStepIndex, setCurrentStepIndex] = useState(0);
  const progress = useRef({ index: 0, isComplete: false });
  const changeStep = useLatestCallback((index: number) => onStepChange?.(index));
  const complete = useLatestCallback(() => onComplete?.());

  // biome-ignore lint/correctness/useExhaustiveDependencies: another number of steps starts anew
  useEffect(() => {
    progress.current = { index: 0, isComplete: false };
    setCurrentStepIndex(0);
  }, [count]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another number of steps starts anew
  useEffect(() => {
    if (paused || progress.current.isComplete) return undefined;
    const timer = setInterval(() => {
      const next = progress.current.index + 1;
      if (next < count) {
        progress.current.index = next;
        setCurrentStepIndex(next);
        changeStep(next);
        return;
      }
      progress.current.isComplete = true;
      clearInterval(timer);
      complete();
    }, intervalMs);
    return () => clearInterval(timer);
  }, [intervalMs, count, paused]);

  return {
    currentStepIndex,
    stepStatuses: steps.map((_step, index) => statusOf(index, currentStepIndex)),
  };
}
