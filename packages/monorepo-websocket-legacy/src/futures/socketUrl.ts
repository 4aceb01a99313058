import { FUTURES_URL } from '@frontend/app-core';

/** The venue serves its sockets beside its routes, unless the app names other addresses. */
export const getFuturesSocketUrl = (path: string): string =>
  FUTURES_URL.replace(/^http/, 'ws') + path;
