/** Milliseconds since the epoch; the platform alone would accept much that is no ISO date. */
export function parseIsoTime(text: string): number | undefined {
  const time = /^\d{4}-\d{2}-\d{2}/.test(text) ? Date.parse(text) : Number.NaN;
  return Number.isNaN(time) ? undefined : time;
}
