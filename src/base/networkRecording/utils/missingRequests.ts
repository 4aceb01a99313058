/** Requests of this run that have no recording, so that the store isn't asked for them again. */
const missing = new Set<string>();

export const markAsMissing = (method: string, url: string): void =>
  void missing.add(`${method}:${url}`);

export const isMissing = (method: string, url: string): boolean => missing.has(`${method}:${url}`);

export const clearMissingRequests = (): void => missing.clear();
