import { redactSecrets } from '@frontend/monitoring';

/** Of a request's body, which no replay reads: it is kept for people who look into the store. */
export function maskSecrets(body: string): string {
  try {
    return JSON.stringify(redactSecrets(JSON.parse(body)));
  } catch {
    // A form's fields are written like an address's query.
    return redactSecrets(`?${body}`).slice(1);
  }
}
