import { useState } from 'react';
import { makeMutable } from 'react-native-reanimated';

export type TargetLine = ReturnType<typeof createTargetLine>;

/** What the gestures, the controls and the chart share, on the UI thread. */
export const createTargetLine = (initialValue: string) => ({
  y: makeMutable(0),
  /** While there is a typed price, it is the target, wherever the line stands. */
  inputPriceValue: makeMutable(initialValue),
  currentPrice: {
    amount: makeMutable<number | undefined>(undefined),
    position: makeMutable<number | undefined>(undefined),
    animatedPosition: makeMutable<number | undefined>(undefined),
  },
  isPanning: makeMutable(false),
  isScrollingToTap: makeMutable(false),
  /** The line was let go, and has not yet reached its point of the grid. */
  isSnapping: makeMutable(false),
  /** Counts its moves to a tap or a point of the grid, which without motion are over at once. */
  landings: makeMutable(0),
  isTouched: makeMutable(false),
  wasTouched: makeMutable(false),
});

export const useTargetLine = (initialValue: string): TargetLine =>
  useState(() => createTargetLine(initialValue))[0];
