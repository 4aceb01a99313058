/*
 * Finds the institution behind an account id in the loaded payment methods and gives access to
 * relinking a bank.
 */
import { data, type InstantMethods } from '@frontend/cts-core';
import { usePlaidLink } from './usePlaidLink';

function findInstitution({ achPlaid }: InstantMethods, accountId: string | undefined) {
  // Accounts may sit on `achPlaid` itself or under its assets; both are searched, and missing
  // lists count as empty.
  const accounts = [achPlaid, ...(achPlaid?.assets ?? [])].flatMap((held) => held?.accounts ?? []);
  const { institution_id, institution_name } =
    accounts.find(({ account_id }) => account_id === accountId) ?? {};
  return institution_id ? { institution_id, institution_name } : undefined;
}

export function usePlaidInfo(accountId: string | undefined) {
  // Without an account id the query isn't enabled, so this hook requests nothing.
  const plaidAccountInfo = data.getInstantMethods.useGetInstantMethods({
    options: { enabled: !!accountId, select: (methods) => findInstitution(methods, accountId) },
  });
  return { plaidAccountInfo, isLoading: plaidAccountInfo.isLoading };
}

/** Renews a bank's lapsed link. */
export const useRelinkBank = () => usePlaidLink().openPlaidLink;
