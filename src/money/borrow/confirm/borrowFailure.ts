import { getApiErrorCode } from '@frontend/monorepo-api-legacy';

const REFUSALS = new Map([
  ['Insufficient margin', 'REFUSED.margin'],
  ['Loan limit exceeded', 'REFUSED.margin'],
  ['Permission denied', 'REFUSED.permission'],
] as const);

/** Which words tell why there is no loan. */
export const describeBorrowFailure = (error: unknown) =>
  REFUSALS.get(getApiErrorCode(error) as never) ?? 'FAILED';
