import { withPageWindow } from '@frontend/linking';
import { useMoneyAction, type Verdict } from '@frontend/money-action';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { listUserSubscriptions, selectResult, showChange } from '@frontend/zweb-internal-handlers';
import { type QueryClient, useQueryClient } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { filterVorlanPlus } from '../../../customer/membershipStatus';
import { membershipKeys } from '../membershipKeys';
import { purchaseSubscription } from '../store/store';

export type Interval = 'monthly' | 'annual';

/** The customer closed the store's page: nothing to tell them. */
export class NotBoughtError extends Error {}

type JoinVerdict = Verdict<true, string>;
type Listed = ReturnType<(typeof listUserSubscriptions)['declaration']['row']['select']>;

const isMember = ({ subscriptions }: Listed) =>
  subscriptions.filter(filterVorlanPlus).some(({ status }) => status === 'active');

async function readMembership(queryClient: QueryClient): Promise<JoinVerdict> {
  const listed = selectResult(await listUserSubscriptions());
  if (!isMember(listed)) return { status: 'pending' };
  // The next screen would else begin with "No membership".
  await showChange(queryClient, listUserSubscriptions, (known) =>
    isMember(known) ? known : listed,
  );
  return { status: 'succeeded', result: true };
}

/** The store takes the money and tells our backend, whose word alone makes a member. */
export function useJoin({ onJoined }: { onJoined: () => void }) {
  const account = useSelector(userHashSelector) ?? '';
  const queryClient = useQueryClient();
  const readStatus = () => readMembership(queryClient);
  return useMoneyAction<Interval, true>({
    referenceOf: (interval) => interval,
    submit: (interval) =>
      withPageWindow(async () => {
        let isBought: boolean;
        try {
          // Whoever has joined on another phone is offered it here too, and the store would charge twice.
          const standing = await readStatus();
          if (standing.status === 'succeeded') return standing;
          isBought = await purchaseSubscription({ account, product: `vorlan_plus_${interval}` });
        } catch (error) {
          return { status: 'failed', error };
        }
        if (isBought) return { status: 'pending' };
        // The page may have been closed after the purchase, before it could say so.
        const verdict = await readStatus();
        return verdict.status === 'succeeded'
          ? verdict
          : { status: 'failed', error: new NotBoughtError() };
      }),
    readStatus,
    refreshes: membershipKeys(),
    onOutcome: ({ status }) => status === 'succeeded' && onJoined(),
  });
}
