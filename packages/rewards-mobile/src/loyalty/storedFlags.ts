/*
 * Defines stored flags that belong to the device and are false until set: whether the introduction
 * was shown, and which info cards were closed.
 */
import { defineStoredValue } from '@frontend/storage';

const defineFlag = (key: string) => defineStoredValue(key, { default: false, owner: 'device' });

export const LOYALTY_FTUE_SHOWN = defineFlag('LOYALTY_FTUE_SHOWN');
export const LOYALTY_BOOSTS_INFO_CARD_DISMISSED = defineFlag('LOYALTY_BOOSTS_INFO_CARD_DISMISSED');
export const LOYALTY_LEVELS_INFO_CARD_DISMISSED = defineFlag('LOYALTY_LEVELS_INFO_CARD_DISMISSED');
export const LOYALTY_LEADERBOARD_INFO_CARD_DISMISSED = defineFlag(
  'LOYALTY_LEADERBOARD_INFO_CARD_DISMISSED',
);
