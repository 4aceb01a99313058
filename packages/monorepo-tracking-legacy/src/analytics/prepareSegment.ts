import { getRandomValues } from 'expo-crypto';

/** The library makes the id of each event with the web's random source, which Hermes lacks. */
export function prepareSegment(): void {
  if (!globalThis.crypto) Object.assign(globalThis, { crypto: { getRandomValues } });
}
