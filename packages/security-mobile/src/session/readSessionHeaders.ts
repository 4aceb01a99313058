import { CSRF_AUTH_HEADER, FDT_ID_HEADER } from '@frontend/monorepo-api-legacy';

export interface AnswerWithHeaders {
  headers: { get(name: string): string | null };
}

/** What a call that signs in gives besides the session's cookie. */
export function readSessionHeaders({ headers }: AnswerWithHeaders) {
  const csrfAuth = headers.get(CSRF_AUTH_HEADER);
  if (!csrfAuth) throw new Error('Missing CSRF token');
  return { csrfAuth, fdtId: headers.get(FDT_ID_HEADER) || undefined };
}
