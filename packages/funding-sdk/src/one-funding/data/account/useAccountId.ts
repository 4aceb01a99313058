import { useFundingSDKContext } from '../../context';

export function useAccountId(accountId?: string | null): string | undefined {
  const { defaultAccountId } = useFundingSDKContext();
  return accountId ?? defaultAccountId;
}

/** For a request's query. Without an account the request layer may still add its own. */
export const withAccountId = (accountId: string | undefined) =>
  accountId ? { account_id: accountId } : {};
