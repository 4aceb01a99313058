/*
 * Recognises a customer whose history is refused, by asking for the smallest page and looking only
 * at the error.
 */
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { usePaginatedTransactionsV2 } from '@frontend/portfolio-sdk';
import { ZwebRequestError } from '@frontend/zweb-request';
import { useSelector } from 'react-redux';

/**
 * Severity and type must match in the same entry; an error without a list of entries gives false.
 */
export const isHistoryDenied = (error: unknown) =>
  error instanceof ZwebRequestError &&
  error.zwebErrors?.some(
    ({ severity, type }) => severity === 'E' && type === 'Permission denied',
  ) === true;

/** Nothing tells of a credit line but that the backend refuses such a customer's history. */
export function useIsCreditLineUser(): boolean {
  const enabled = useSelector(isAuthenticatedSelector);
  const { error } = usePaginatedTransactionsV2({
    params: { page_size: 1, quote: 'USD' },
    options: { enabled, staleTime: Number.POSITIVE_INFINITY },
  });
  // While signed out the answer is false, whatever error is still cached.
  return enabled && isHistoryDenied(error);
}
