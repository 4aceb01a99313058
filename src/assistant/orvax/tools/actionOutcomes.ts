/**
 * One list gives both the outcome type and the runtime check, so a new outcome is added only here.
 */
export const ORVAX_ACTION_OUTCOMES = [
  'completed',
  'declined',
  'cancelled',
  'timed_out',
  'unavailable',
  'stale',
  'failed',
] as const;

export type OrvaxActionOutcome = (typeof ORVAX_ACTION_OUTCOMES)[number];

export const isActionOutcome = (value: unknown): value is OrvaxActionOutcome =>
  ORVAX_ACTION_OUTCOMES.some((outcome) => outcome === value);
