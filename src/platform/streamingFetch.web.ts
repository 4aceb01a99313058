/**
 * The global `fetch`, bound so that it also works when called as a method of another object.
 */
export const streamingFetch = globalThis.fetch.bind(globalThis);
