import type { PropAccount } from '@frontend/zweb-internal-handlers';

export type PropAccountState = 'in_evaluation' | 'challenge_passed' | 'challenge_failed' | 'funded';

type Standing = Pick<PropAccount, 'phase' | 'status'>;

export function deriveAccountState({ phase, status }: Standing): PropAccountState {
  if (status === 'failed') return 'challenge_failed';
  if (phase === 'funded') return 'funded';
  return status === 'passed' ? 'challenge_passed' : 'in_evaluation';
}

type Listed = Standing & Pick<PropAccount, 'account_id' | 'created_at' | 'funded_account_id'>;

/** The most useful first. A passed challenge is done with once its funded account is there. */
const RANKS = [
  (account: Listed) => deriveAccountState(account) === 'funded',
  (account: Listed) => deriveAccountState(account) === 'in_evaluation',
  (account: Listed) =>
    deriveAccountState(account) === 'challenge_passed' && !account.funded_account_id,
  () => true,
];

/** The one that the customer has chosen, else the newest of those with which most can be done. */
export function pickActiveAccount<Account extends Listed>(
  accounts: readonly Account[],
  chosenId?: string | null,
): Account | undefined {
  const chosen = accounts.find(({ account_id }) => account_id === chosenId);
  if (chosen) return chosen;
  const newestFirst = accounts.toSorted((one, other) =>
    other.created_at.localeCompare(one.created_at),
  );
  for (const isWanted of RANKS) {
    const found = newestFirst.find(isWanted);
    if (found) return found;
  }
  return undefined;
}
