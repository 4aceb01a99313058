import {
  type AirdropTask,
  isHoldTask,
  isSubscriptionTask,
  isTradeTask,
  isTradeTaskMax,
} from '@frontend/explore-content';

export type AirdropStatus =
  'NOT_STARTED' | 'WINDOW_OPEN' | 'PARTIALLY_COMPLETED' | 'QUALIFIED' | 'FAILED';

/** What the customer did before the deadline. */
export interface Achievements {
  tradeVolume: number;
  holdValue: number;
  hasSubscribed: boolean;
}

function isCompleted(task: AirdropTask, done: Achievements): boolean {
  if (isSubscriptionTask(task)) return done.hasSubscribed;
  if (isHoldTask(task)) return done.holdValue >= Number(task.hold_amount);
  // A task that this version doesn't know can't be called done.
  return isTradeTask(task) && done.tradeVolume >= Number(task.trade_amount);
}

/** The maximum volume only raises the customer's share; every other task is required. */
export function getTaskProgress<Task extends AirdropTask>(
  tasks: readonly Task[],
  done: Achievements,
) {
  const rows = tasks.map((task) => ({
    task,
    completed: isCompleted(task, done),
    optional: isTradeTaskMax(task),
  }));
  const completedTasksCount = rows.filter(({ completed }) => completed).length;
  const isQualified =
    completedTasksCount > 0 && rows.every(({ completed, optional }) => completed || optional);
  return { rows, completedTasksCount, isQualified };
}

export function getAirdropStatus(facts: {
  hasStarted: boolean;
  isQualified: boolean;
  completedTasksCount: number;
  isPastDeadline: boolean;
}): AirdropStatus {
  if (!facts.hasStarted) return 'NOT_STARTED';
  if (facts.isQualified) return 'QUALIFIED';
  if (facts.isPastDeadline) return 'FAILED';
  return facts.completedTasksCount > 0 ? 'PARTIALLY_COMPLETED' : 'WINDOW_OPEN';
}
