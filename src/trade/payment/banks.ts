/*
 * Finds the institution behind a linked bank account and reopens the linking flow for a bank. The
 * lookup reads the instant payment methods and selects from them, so it needs no request of its
 * own kind.
 */
import { data, type InstantMethods } from '@frontend/cts-core';
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { useOptionalRoute } from '../../navigation';
import { t } from './texts';

function findInstitution({ achPlaid }: InstantMethods, accountId: string | undefined) {
  // Accounts can sit on `achPlaid` itself or on its assets. Both are searched, and missing lists
  // count as empty.
  const accounts = [achPlaid, ...(achPlaid?.assets ?? [])].flatMap((held) => held?.accounts ?? []);
  // The empty object lets the destructuring succeed when no account matches.
  const { institution_id, institution_name } =
    accounts.find(({ account_id }) => account_id === accountId) ?? {};
  // An account without an institution id counts as not found.
  return institution_id ? { institution_id, institution_name } : undefined;
}

export function usePlaidInfo(accountId: string | undefined) {
  // Without an account id there is nothing to look up, so the query stays disabled.
  const plaidAccountInfo = data.getInstantMethods.useGetInstantMethods({
    options: { enabled: !!accountId, select: (methods) => findInstitution(methods, accountId) },
  });
  return { plaidAccountInfo, isLoading: plaidAccountInfo.isLoading };
}

/** Renews a bank's lapsed link; where banks can't be linked, it says why this one can't pay. */
export function useRelinkBank() {
  const linkBank = useOptionalRoute('LinkBankAccount');
  return (itemId: string | undefined) =>
    linkBank
      ? linkBank({ itemId })
      : showAlert({
          title: t('PAYMENT_METHOD.LAPSED.TITLE'),
          body: t('PAYMENT_METHOD.LAPSED.BODY'),
        });
}
