/*
 * Activates the funded account that follows a passed challenge. The request goes through sendOnce
 * with a lookup beside it, which finds the funded account by way of the passed one in a fresh
 * list.
 */
import { activateAscendoAccount, sendOnce } from '@frontend/zweb-internal-handlers';
import { useMutation } from '@tanstack/react-query';
import { listAscendoAccounts } from '../operations';
import { invalidatePropsBalances$ } from './propsBalances';

/** The funded account that a passed challenge has led to. */
async function findFunded(accountId: string) {
  const accounts = (await listAscendoAccounts()).data.result;
  const passed = accounts.find(({ account_id }) => account_id === accountId);
  // If the passed account is missing or has no funded_account_id, nothing matches and the result
  // is undefined.
  return accounts.find(({ account_id }) => account_id === passed?.funded_account_id);
}

const activate = (accountId: string) =>
  sendOnce(
    async () => (await activateAscendoAccount({ path: { accountId } })).data.result,
    () => findFunded(accountId),
  );

export const useActivateAccount = () =>
  useMutation({
    mutationKey: ['props', 'activate'],
    mutationFn: activate,
    // Runs after a failure too, since a request whose answer was lost may still have taken effect.
    onSettled: () => invalidatePropsBalances$.next(),
  });
