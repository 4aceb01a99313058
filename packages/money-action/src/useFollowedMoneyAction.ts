import { type StoredValue, useStoredValue } from '@frontend/storage';
import { useEffect } from 'react';
import type { MoneyActionOptions } from './types';
import { useMoneyAction } from './useMoneyAction';

interface FollowedActionOptions<Input, Result> extends MoneyActionOptions<Input, Result> {
  unsettled: StoredValue<string | null>;
}

/** For a screen that first follows to its end what an earlier visit left open. */
export function useFollowedMoneyAction<Input, Result>(
  options: FollowedActionOptions<Input, Result>,
) {
  const [openReference] = useStoredValue(options.unsettled);
  const action = useMoneyAction(options);
  const { resume, reset } = action;
  // After a reload it isn't known at once who the customer is, and so what they have left open.
  useEffect(() => {
    if (openReference) void resume();
  }, [openReference, resume]);
  // Leaving forgets an unknown outcome that was shown. One that is still being read is kept.
  useEffect(() => reset, [reset]);
  return action;
}
