import { INLINE_SECONDARY } from '../../context/inlineSecondaryScreen';
import type { ResetParams } from '../../context/machine';
import { getAllowedPreviousScreens } from '../rules/resetActions';
import type { ScreenDefinition } from './screenDefinitions';

type Screen = Partial<ScreenDefinition> & { name: string };

interface Arrival<Entry> {
  destination: Screen;
  isDestination: (entry: Entry) => boolean;
  screenOf: (entry: Entry) => Screen;
  /** The top screen moved on by itself, and leaves the way back. */
  dropsTop: boolean;
  reset: ResetParams | undefined;
}

/**
 * What stays below the screen at which the flow arrives. One that is on the way back already is
 * returned to, and given as `known`, rather than shown a second time.
 */
export function getWayBack<Entry>(
  stack: readonly Entry[],
  { destination, isDestination, screenOf, dropsTop, reset }: Arrival<Entry>,
): { below: Entry[]; known?: Entry } {
  const index = stack.findLastIndex(isDestination);
  // A sheet needs something to stand over, even if that is only passing.
  const covers = destination.layer !== 'Secondary';
  // A sheet that only explains may stand over the screen that moved on.
  const top = stack.findLastIndex((entry) => screenOf(entry).name !== INLINE_SECONDARY);
  const before = stack.slice(0, index >= 0 ? index : dropsTop && covers ? top : undefined);
  const names = before.map((entry) => screenOf(entry).name);
  const allowed = getAllowedPreviousScreens(reset, names);
  const below = before.filter((entry) => {
    const { name, layer, isPassing } = screenOf(entry);
    return layer !== 'Secondary' && !(isPassing && covers) && (allowed?.includes(name) ?? true);
  });
  return { below, known: stack[index] };
}
