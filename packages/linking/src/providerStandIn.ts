/** This build lacks the service or library that a step needs. */
export class ProviderUnavailableError extends Error {
  constructor() {
    super('This build can’t reach the provider');
  }
}

const refuse = () => Promise.reject(new ProviderUnavailableError());

/**
 * Takes the place of a service's missing library. What stands in for one during development lies in a
 * file named "*.standIn.ts". A release leaves such files out, so what they export is undefined there,
 * and only refusals are left: no other backend has their pages or takes their answers.
 */
export const standInForProvider = <Provider extends object>(
  standIn: Provider | undefined,
): Provider => standIn ?? new Proxy(refuse as unknown as Provider, { get: () => refuse });
