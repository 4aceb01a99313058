import { getApiErrors } from './getApiErrors';

declare const apiErrorCode: unique symbol;

/** A text of its own kind: two codes made from the same key are the same value. */
export type ApiErrorCode = string & { readonly [apiErrorCode]: true };

export const ApiErrorCode = { from: (key: string) => key as ApiErrorCode };

// The backend words the refusal alike whether the session or the key lacks the permission.
export const API_GENERAL_PERMISSION_DENIED = ApiErrorCode.from('Permission denied');
export const API_AUTH_PERMISSION_DENIED = API_GENERAL_PERMISSION_DENIED;
export const API_FUNDING_ISSUER_INSUFFICIENT_FUNDS = ApiErrorCode.from('Issuer insufficient funds');
export const API_FUNDING_ISSUER_LIMIT_EXCEEDED = ApiErrorCode.from('Issuer limit exceeded');

/** What the backend calls the failure, for comparing with the codes above and for tags. */
export function getApiErrorCode(error: unknown): ApiErrorCode | undefined {
  const entry = getApiErrors(error)?.[0];
  const code = entry?.type || entry?.error || entry?.errorClass;
  return code ? ApiErrorCode.from(code) : undefined;
}
