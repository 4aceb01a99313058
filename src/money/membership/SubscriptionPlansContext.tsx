/*
 * Loads the subscription offers in a provider and shares the Vorlan Plus one, with its loading
 * state, with the components below. They read it through the hook, which throws outside the
 * provider.
 */
import type { QueryLike } from '@frontend/design-system-ui-kit-mobile';
import {
  type SubscriptionOffer,
  useListSubscriptionOffers,
} from '@frontend/zweb-internal-handlers';
import { createContext, type ReactNode, use } from 'react';
import { filterVorlanPlus } from '../../customer/membershipStatus';

export type SubscriptionPlan = Omit<SubscriptionOffer, 'id'>;

interface SubscriptionPlans extends QueryLike<SubscriptionPlan> {
  isLoading: boolean;
  /** The customer is offered none. */
  isMissing: boolean;
}

export const SubscriptionPlansContext = createContext<SubscriptionPlans | undefined>(undefined);

export function SubscriptionPlansContextProvider({ children }: { children: ReactNode }) {
  const { data: offered, ...query } = useListSubscriptionOffers();
  // The first match counts. Without one `data` is undefined, but `isMissing` also needs a
  // successful load, so loading or failing isn't taken for having no offer.
  const data = offered?.offers.find(filterVorlanPlus);
  return (
    <SubscriptionPlansContext value={{ ...query, data, isMissing: query.isSuccess && !data }}>
      {children}
    </SubscriptionPlansContext>
  );
}

export function useSubscriptionPlan(): SubscriptionPlans {
  const plans = use(SubscriptionPlansContext);
  if (!plans) {
    throw new Error(
      'Cannot use `useSubscriptionPlan` outside of `SubscriptionPlansContextProvider`',
    );
  }
  return plans;
}
