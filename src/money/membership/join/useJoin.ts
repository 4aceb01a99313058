import { useMoneyAction, type Verdict } from '@frontend/money-action';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { listUserSubscriptions, selectResult } from '@frontend/zweb-internal-handlers';
import { useSelector } from 'react-redux';
import { filterVorlanPlus } from '../../../customer/membershipStatus';
import { membershipKeys } from '../membershipKeys';
import { purchaseSubscription } from '../store/store';

export type Interval = 'monthly' | 'annual';

/** The customer closed the store's page: nothing to tell them. */
export class NotBoughtError extends Error {}

type JoinVerdict = Verdict<true, string>;

async function readMembership(): Promise<JoinVerdict> {
  const { subscriptions } = selectResult(await listUserSubscriptions());
  const isMember = subscriptions.filter(filterVorlanPlus).some(({ status }) => status === 'active');
  return isMember ? { status: 'succeeded', result: true } : { status: 'pending' };
}

/** The store takes the money and tells our backend, whose word alone makes a member. */
export function useJoin({ onJoined }: { onJoined: () => void }) {
  const account = useSelector(userHashSelector) ?? '';
  return useMoneyAction<Interval, true>({
    referenceOf: (interval) => interval,
    async submit(interval) {
      let isBought: boolean;
      try {
        // Whoever has joined on another phone is offered it here too, and the store would charge twice.
        const standing = await readMembership();
        if (standing.status === 'succeeded') return standing;
        isBought = await purchaseSubscription({ account, product: `vorlan_plus_${interval}` });
      } catch (error) {
        return { status: 'failed', error };
      }
      if (isBought) return { status: 'pending' };
      // The page may have been closed after the purchase, before it could say so.
      const verdict = await readMembership();
      return verdict.status === 'succeeded'
        ? verdict
        : { status: 'failed', error: new NotBoughtError() };
    },
    readStatus: readMembership,
    refreshes: membershipKeys(),
    onOutcome: ({ status }) => status === 'succeeded' && onJoined(),
  });
}
