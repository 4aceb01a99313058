/*
 * Runs a strategy move as a money action, with a tracker that recognises it.
 */
import { type MoneyOutcome, useMoneyAction } from '@frontend/money-action';
import { useState } from 'react';
import { createMoveTracker, type MoveSteps } from './strategyMove';

interface Options<Input> extends MoveSteps<Input> {
  onOutcome?: (outcome: MoneyOutcome<void>) => void;
}

export function useStrategyMove<Input>({ onOutcome, ...steps }: Options<Input>) {
  // Kept for the component's lifetime: the tracker remembers the id of the operation before this
  // one, and a new tracker on each render would forget it.
  const [track] = useState(() => createMoveTracker());
  return useMoneyAction({ ...track(steps), onOutcome });
}
