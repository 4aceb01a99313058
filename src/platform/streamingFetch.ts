import { fetch as expoFetch } from 'expo/fetch';

/** The phone platform's own `fetch` hands a body out only once it is complete. */
export const streamingFetch = expoFetch as unknown as typeof fetch;
