import { getLogger } from '@frontend/logger';

const logger = getLogger('account-change');
const resets = new Set<() => void>();
let changes = 0;

/** For what a customer leaves outside the store and the query cache; runs at each sign-in and -out. */
export function onAccountChange(reset: () => void): void {
  resets.add(reset);
}

/** Differs after each change, so that late answers can be told. */
export const getAccountMark = (): number => changes;

export function resetAccountState(): void {
  changes += 1;
  for (const reset of resets) {
    try {
      reset();
    } catch (error) {
      logger.error('A reset failed', { error });
    }
  }
}
