import { isRightToLeft } from '@frontend/design-system-core';
import type { KeyActions } from './keyboardProps';

/** The keys that move along a row: by one step towards its end (1) or start, or all the way. */
export function steppingKeys(move: (steps: number) => void): KeyActions {
  const towardsEnd = isRightToLeft() ? -1 : 1;
  return {
    ArrowRight: () => move(towardsEnd),
    ArrowLeft: () => move(-towardsEnd),
    Home: () => move(Number.NEGATIVE_INFINITY),
    End: () => move(Number.POSITIVE_INFINITY),
  };
}
