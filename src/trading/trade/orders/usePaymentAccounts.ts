/*
 * Picks saved accounts out of the instant methods, by kind or as one SEPA account by its id.
 */
import { data } from '@frontend/cts-core';

/** The customer's cards or banks of one kind, whichever currency they pay in. */
export const usePaymentAccounts = (fundingType: string, enabled: boolean) =>
  data.getInstantMethods.useGetInstantMethods({
    options: {
      enabled,
      // Accounts can sit on the method or under its assets; both are joined, and an absent kind
      // gives an empty list.
      select: ({ [fundingType]: method }) => [
        ...(method?.accounts ?? []),
        ...(method?.assets ?? []).flatMap(({ accounts = [] }) => accounts),
      ],
    },
  });

export function useSepaDirectDebitAccount(accountId: string | undefined) {
  const { data: accounts, isLoading } = usePaymentAccounts('sepaDirectDebitAdyen', !!accountId);
  return { account: accounts?.find(({ account_id }) => account_id === accountId), isLoading };
}
