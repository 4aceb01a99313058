import type { ConditionVolume, IncentiveCondition } from '@frontend/rewards-core';

const volumeOf = (step: IncentiveCondition): ConditionVolume | undefined =>
  step.deposit ??
  step.trade ??
  step.instantTrade ??
  step.futuresTrade ??
  step.equityTrade ??
  step.marginTrade;

const stepsOf = (conditions: readonly IncentiveCondition[]) =>
  conditions.flatMap((condition) => condition.milestones ?? condition);

function shareOf(step: IncentiveCondition): number {
  if (step.isCompleted) return 1;
  const { amount = 0, progress = 0 } = volumeOf(step) ?? {};
  return amount > 0 ? Math.min(1, progress / amount) : 0;
}

export interface PlanProgress {
  /** Of the whole plan, from 0 to 1. Each step counts the same; without any, nothing is left. */
  share: number;
  /** What the customer is at, where that has an amount. */
  current: ConditionVolume | undefined;
}

export function getPlanProgress(conditions: readonly IncentiveCondition[]): PlanProgress {
  const steps = stepsOf(conditions);
  const sum = steps.reduce((total, step) => total + shareOf(step), 0);
  const next = steps.find(({ isCompleted }) => !isCompleted);
  return { share: steps.length > 0 ? sum / steps.length : 1, current: next && volumeOf(next) };
}
