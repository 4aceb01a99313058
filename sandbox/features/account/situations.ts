/*
 * Lists the situations that an account can be put in, each with a sentence that describes it, and
 * exports the list together with isIn.
 */
import { defineSituations } from '../../core/situations';

/**
 * The keys are the names that situations are known by in code, so renaming one means changing its
 * uses too.
 */
export const { situations, isIn } = defineSituations({
  marginTrader: 'Opened the account for margin trading.',
  vip: 'Is a VIP customer.',
  unverified: 'Has not finished the verification of their identity.',
  verificationPending: 'Has sent their documents, and waits for the review.',
  accountClosing: 'Has asked for the account to be closed.',
  canadian: 'Lives in Canada, and has not said yet whether they are a permitted client.',
  tarselCustomer: 'Has been moved to Tarsel, which serves Germany.',
  stockLending: 'Lets the broker lend out their shares, and earns on them.',
  scamVictim: 'Has had their account restricted, to protect them from a scam.',
  tradingCoolOff: 'Waits out the cooling-off period of the UK’s rules, and may not trade yet.',
});
