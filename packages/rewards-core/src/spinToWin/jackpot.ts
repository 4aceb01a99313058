import { useAssetFormatter } from '@frontend/formatting-core';

/** In the game’s base asset. Whatever coin pays it, a prize of this worth is the jackpot. */
export const JACKPOT_AMOUNT = 2500;

/** For where the game is offered before it is known in which asset its prizes are told. */
export const useSpinJackpotText = (): string =>
  useAssetFormatter('USD', { decimals: 'exact' })(JACKPOT_AMOUNT);
