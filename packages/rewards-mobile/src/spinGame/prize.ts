import { defaultSpinToWinCoins, JACKPOT_AMOUNT } from '@frontend/rewards-core';
import type { SpinRecord } from '@frontend/zweb-internal-handlers';

/** An item of the wheel: a coin by its code, or one of two that are no coins. */
export type SpinToWinPrize = string;

export const LOSE = 'LOSE';
export const JACKPOT = 'JACKPOT';

/** Where the wheel stops for what was drawn; nothing for a spin that did not count. */
export function getSpinToWinPrizeType(spin: SpinRecord | undefined): SpinToWinPrize | undefined {
  if (!spin || ['already_played', 'not_eligible'].includes(spin.spin_result)) return undefined;
  if (spin.spin_result === 'loser') return LOSE;
  if (!spin.prize) return undefined;
  const { denominated_reward, payed_reward } = spin.prize;
  const isJackpot = Number.parseInt(denominated_reward.amount, 10) === JACKPOT_AMOUNT;
  return isJackpot ? JACKPOT : payed_reward.asset;
}

const [first, second, ...others] = defaultSpinToWinCoins;
const ITEMS: readonly SpinToWinPrize[] = [first, second, LOSE, ...others, JACKPOT];

/** A coin that isn’t on the wheel yet joins it when it is won. */
export const composeWheel = (won: SpinToWinPrize): readonly SpinToWinPrize[] =>
  ITEMS.includes(won) ? ITEMS : [...ITEMS, won];
