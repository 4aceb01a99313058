/** A move along a series without a finger: by keyboard or by screen reader. */
export type ChartStep = 'earlier' | 'later' | 'oldest' | 'newest';

/** This many steps lead from end to end of a long series. */
const STEPS = 50;

/** The entry reached from another one, or from the newest if there was none. */
export function indexAfterStep(step: ChartStep, index: number | undefined, count: number): number {
  const newest = count - 1;
  const distance = Math.max(1, Math.round(count / STEPS));
  // The series may have become shorter since.
  const from = Math.min(index ?? newest, newest);
  const reached = {
    earlier: Math.max(0, from - distance),
    later: Math.min(newest, from + distance),
    oldest: 0,
    newest,
  };
  return reached[step];
}

export interface ChartStepHandlers {
  isRTL: boolean;
  /** Goes to an entry and says it; returns its index. */
  onStep: (step: ChartStep) => number;
  /** Shows an entry as if a finger were on it, until `deselect`. */
  select: (index: number) => void;
  deselect: () => void;
}
