import type { PressedAction } from '../tracking';

/** The campaign's name in the titles of events. */
export const DEPOSIT_MATCH_V2 = 'Deposit Match V2';
export const DEPOSIT_MATCH_V2_SCREEN = 'Deposit Match V2 Details Screen';

/** In US dollars, for a plan that names none. */
export const DEPOSIT_MATCH_MINIMUM_DEPOSIT_AMOUNT = 1;

export const titleOf = (incentiveName: string) => `${DEPOSIT_MATCH_V2} - ${incentiveName}`;

export const pressedEvent = (incentiveName: string, ctaName: string): PressedAction => ({
  title: titleOf(incentiveName),
  displayedIn: DEPOSIT_MATCH_V2_SCREEN,
  ctaName,
});
