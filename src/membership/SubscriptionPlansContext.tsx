/*
 * Loads the subscription offers in a provider and shares the one matching plan, with the state of
 * its request, with the components below.
 */
import {
  type SubscriptionOffer,
  useListSubscriptionOffers,
} from '@frontend/zweb-internal-handlers';
import { createContext, type ReactNode, use } from 'react';
import { filterVorlanPlus } from './useUserSubscription';

export type SubscriptionPlan = Omit<SubscriptionOffer, 'id'>;

interface SubscriptionPlans {
  /**
   * Also undefined when the offers have loaded but none passes the filter, so the two flags below
   * are needed to tell that from loading or failure.
   */
  data: SubscriptionPlan | undefined;
  isLoading: boolean;
  isError: boolean;
  refetch: () => unknown;
}

export const SubscriptionPlansContext = createContext<SubscriptionPlans | undefined>(undefined);

export function SubscriptionPlansContextProvider({ children }: { children: ReactNode }) {
  const { data, isLoading, isError, refetch } = useListSubscriptionOffers();
  const plan = data?.offers.find(filterVorlanPlus);
  return (
    <SubscriptionPlansContext value={{ data: plan, isLoading, isError, refetch }}>
      {children}
    </SubscriptionPlansContext>
  );
}

export function useSubscriptionPlan(): SubscriptionPlans {
  const plans = use(SubscriptionPlansContext);
  // The provider passes an object even before the offers arrive, so an empty value can only mean
  // that there is no provider above.
  if (!plans) {
    throw new Error(
      'Cannot use `useSubscriptionPlan` outside of `SubscriptionPlansContextProvider`',
    );
  }
  return plans;
}
