import { useAutoEarnEligibility } from '@frontend/earn-sdk';
import { defineLastAnswer, useLastAnswer } from '@frontend/storage';

const hasAutoEarn$ = defineLastAnswer('has_auto_earn', [true, false]);

/** Whether anything can earn by itself. Until that is known, the last answer stands in, if any. */
export function useHasAutoEarn({ enabled = true } = {}): boolean | undefined {
  const { isKnown, isAutoEarnAvailableToUser } = useAutoEarnEligibility({ enabled });
  return useLastAnswer(hasAutoEarn$, isKnown ? isAutoEarnAvailableToUser : undefined);
}
