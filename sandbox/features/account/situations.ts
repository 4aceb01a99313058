import { defineSituations } from '../../core/situations';

export const { situations, isIn } = defineSituations({
  unverified: 'Has not finished the verification of their identity.',
  accountClosing: 'Has asked for the account to be closed.',
  stockLending: 'Lets the broker lend out their shares, and earns on them.',
  tradingCoolOff: 'Waits out the cooling-off period of the UK’s rules, and may not trade yet.',
});
