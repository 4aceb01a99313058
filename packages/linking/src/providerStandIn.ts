/** This build lacks the library by which a provider's payments are approved. */
export class ProviderUnavailableError extends Error {
  constructor() {
    super('This build can’t reach the provider');
  }
}

const refuse = () => Promise.reject(new ProviderUnavailableError());

/**
 * Takes the place of a provider's missing native module: its page at the development backend, and
 * in a release only refusals, since no other backend has that page or takes its answers.
 */
export const standInForProvider = <Module extends object>(developmentPage: Module): Module =>
  process.env.EXPO_PUBLIC_CATALOGUE === '1'
    ? developmentPage
    : new Proxy(developmentPage, { get: () => refuse });
