import type { Road } from './types';
import { unbuilt } from './unbuilt';

/** A bank transfer that the customer makes themselves, to the details that we show. */
export const fiatDeposit = {
  takes: [
    {
      when: { type: 'isSDKListItemForFlow', params: 'StandardFiatDeposit' },
      to: 'deposit.fiat.standard.start',
    },
  ],
  screens: {
    FiatDepositInstructions: {
      state: 'deposit.fiat.standard.instructions',
      hook: unbuilt,
      isPassing: true,
      on: { NEXT: 'bankDetails' },
    },
    FiatDepositBankDetails: { state: 'deposit.fiat.standard.bankDetails', hook: unbuilt },
    DepositLimits: { state: 'deposit.limits', hook: unbuilt },
    DepositLimitsSecondaryLayer: {
      state: 'deposit.limitsSheet',
      hook: unbuilt,
      layer: 'Secondary',
    },
  },
  states: {
    deposit: {
      on: { SHOW_DEPOSIT_LIMITS_INFO: 'limits', SHOW_DEPOSIT_LIMITS_INFO_NEW: 'limitsSheet' },
    },
    'deposit.fiat.standard.start': {
      always: [{ when: 'isMethodInstructionsNotAcknowledged', to: 'instructions' }, 'bankDetails'],
    },
  },
} satisfies Road;
