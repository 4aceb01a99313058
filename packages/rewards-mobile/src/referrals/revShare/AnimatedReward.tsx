import {
  type AnimatedFormattedNumberProps,
  AnimatedFormattedNumberVDS,
} from '@frontend/design-system-ui-kit-mobile';
import { defineStoredValue, useStoredValue } from '@frontend/storage';
import { useEffect } from 'react';
import { z } from 'zod';

/** By the id of what they belong to. Deposit matches keep theirs here too. */
export const DEPOSIT_MATCH_LAST_SEEN_REWARD_AMOUNT = defineStoredValue(
  'DEPOSIT_MATCH_LAST_SEEN_REWARD_AMOUNT',
  {
    default: {} as Record<string, number>,
    owner: 'customer',
    schema: z.record(z.string(), z.number()),
  },
);

interface RewardAmount {
  id: string;
  value: number | undefined;
  /** In milliseconds, before the new amount takes the place of the old one. */
  delay: number;
}

/** The amount that was shown last, until the new one has had its moment. */
export function useAnimatedRewardAmount({ id, value, delay }: RewardAmount): number {
  const [amounts, setAmounts] = useStoredValue(DEPOSIT_MATCH_LAST_SEEN_REWARD_AMOUNT);
  useEffect(() => {
    if (!value || !delay) return;
    const timer = setTimeout(() => setAmounts((current) => ({ ...current, [id]: value })), delay);
    return () => clearTimeout(timer);
  }, [id, value, delay, setAmounts]);
  return amounts[id] ?? 0;
}

/** Rolls from the amount of the last visit to today’s. */
export function AnimatedReward({
  id,
  value,
  delay = 500,
  ...textProps
}: Omit<RewardAmount, 'delay'> & { delay?: number } & Omit<AnimatedFormattedNumberProps, 'value'>) {
  const shown = useAnimatedRewardAmount({ id, value, delay });
  return <AnimatedFormattedNumberVDS {...textProps} value={value ? shown : 0} />;
}
