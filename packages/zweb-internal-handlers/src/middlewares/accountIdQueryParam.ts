/*
 * Fills in `account_id` from the request config where the operation declares that query name and
 * the caller gave no account in query or payload; in other cases the very same input object goes
 * on.
 */
import { getZwebRequestConfig } from '@frontend/zweb-request';
import { getPropertyFromRequestQueryOrPayload, type ZwebMiddleware } from './types';

/** Adds the current account to the query of operations that take one. */
export const accountIdQueryParam: ZwebMiddleware = async (input) => {
  const { request, operation } = input;
  if (!operation.routeParams?.query.some(({ name }) => name === 'account_id')) return input;
  if (getPropertyFromRequestQueryOrPayload(request, 'account_id')) return input;
  const accountId = getZwebRequestConfig()?.meta?.account_id;
  if (!accountId) return input;
  return { ...input, request: { ...request, query: { ...request?.query, account_id: accountId } } };
};
