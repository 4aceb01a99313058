import type { ZwebMiddleware } from './types';

/** Delayed market data is public; the backend refuses it to a session with live data. */
export const omitCredentialsIfDelayed: ZwebMiddleware = async (input) => {
  const { request } = input;
  const delayed = request?.query?.delayed;
  if (delayed !== true && delayed !== 'true') return input;
  return {
    ...input,
    request: { ...request, options: { ...request?.options, credentials: 'omit' } },
  };
};
