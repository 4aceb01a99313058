/**
 * Turns durations into milliseconds, each larger unit by way of the next smaller one: hours(2) is
 * minutes(120), then seconds(7200), then 7200000.
 */
export const milliseconds = (count: number): number => count;
export const seconds = (count: number): number => count * 1000;
export const minutes = (count: number): number => seconds(count * 60);
export const hours = (count: number): number => minutes(count * 60);

/** In seconds since 1970, with their fraction. */
export const nowUnix = (): number => Date.now() / 1000;

export const delay = (durationMs: number): Promise<void> =>
  new Promise((resolve) => setTimeout(resolve, durationMs));
