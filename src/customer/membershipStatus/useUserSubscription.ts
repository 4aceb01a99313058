/*
 * Loads the user's subscriptions and reduces the answer to a single membership with a readable
 * price. The query waits until the user is signed in and plans are enabled; `selectCurrent` then
 * shapes its result.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import {
  type listUserSubscriptions,
  type Subscription,
  selectResult,
  useListUserSubscriptions,
} from '@frontend/zweb-internal-handlers';
import Decimal from 'decimal.js';
import { useSelector } from 'react-redux';
import { useIsSubscriptionPlansEnabled } from './membershipStatus';

/** Subscriptions tell times in Unix seconds. */
export const toDate = <Seconds extends number | string | undefined>(seconds: Seconds) =>
  (seconds === undefined
    ? undefined
    : new Date(Number(seconds) * 1000)) as Seconds extends undefined ? undefined : Date;

export const filterVorlanPlus = ({ id }: { id: string }) => id === 'vorlan_plus';

const isActive = ({ status }: Subscription) => Number(status === 'active');

function selectCurrent(answer: Awaited<ReturnType<typeof listUserSubscriptions>>) {
  // Active ones come first, then the latest start, with a missing date counting as 0. An active
  // one that started at 100 beats an inactive one from 200, as the dates only break ties. `filter`
  // makes a new array, so sorting leaves the answer itself untouched.
  const [current] = selectResult(answer)
    .subscriptions.filter(filterVorlanPlus)
    .sort(
      (a, b) => isActive(b) - isActive(a) || Number(b.start_date ?? 0) - Number(a.start_date ?? 0),
    );
  if (!current) return undefined;
  // From thousandths to whole units, without floating-point error: 4990 becomes '4.99'.
  const value = new Decimal(current.price.milliunits).div(1000);
  return {
    ...current,
    price: { ...current.price, value: value.toFixed(), isZero: value.isZero() },
  };
}

export type UserSubscription = NonNullable<ReturnType<typeof selectCurrent>>;

/** The running membership, else the latest one. */
export function useUserSubscription({ enabled = true } = {}) {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const arePlansEnabled = useIsSubscriptionPlansEnabled();
  return useListUserSubscriptions({
    options: { enabled: enabled && isAuthenticated && arePlansEnabled, select: selectCurrent },
  });
}
