/*
 * Takes a bank transfer or bill payment from the chosen method to the bank details, with
 * activation and instructions in between when they are needed. Two junctions without a screen make
 * those decisions: `start` checks the activation, and `activated` checks the instructions. The
 * limits screens belong to `deposit` as a whole, so their events are handled on that parent state.
 */
import { ON_ARRIVAL } from './frame';
import type { Road } from './types';

const screens = () => import('../../screens/FiatDeposit');
/**
 * Kept apart from the bank transfer screens, since every state under `deposit` can open the
 * limits, whatever its method.
 */
const limits = () => import('../../screens/LimitsInfo');

/** A bank transfer or a bill payment that the customer makes themselves, to the details that we show. */
export const fiatDeposit = {
  takes: [
    {
      when: {
        type: 'isSDKListItemForFlow',
        params: ['StandardFiatDeposit', 'BillPayApayloDeposit'],
      },
      to: 'deposit.fiat.standard.start',
    },
  ],
  screens: {
    MethodActivation: {
      state: 'deposit.fiat.standard.activation',
      // NEXT goes to `activated`, not to the bank details, so a newly activated method still shows
      // instructions that have not been acknowledged.
      hook: async () => (await screens()).useMethodActivationScreen,
      isPassing: true,
      on: { NEXT: 'activated' },
    },
    FiatDepositInstructions: {
      state: 'deposit.fiat.standard.instructions',
      // Goes straight to the details instead of back through `activated`, so that leaving does not
      // depend on the acknowledgement having been recorded.
      hook: async () => (await screens()).useFiatDepositInstructionsScreen,
      isPassing: true,
      on: { NEXT: 'bankDetails' },
    },
    FiatDepositBankDetails: {
      state: 'deposit.fiat.standard.bankDetails',
      hook: async () => (await screens()).useFiatDepositBankDetailsScreen,
      on: ON_ARRIVAL,
    },
    DepositLimits: {
      state: 'deposit.limits',
      // Its event sits on `deposit`, and an event that a nested state does not handle passes up to
      // its parents. A nested state that handled SHOW_DEPOSIT_LIMITS_INFO itself would hide this
      // one.
      hook: async () => (await limits()).useDepositLimitsScreen,
    },
    DepositLimitsSecondaryLayer: {
      state: 'deposit.limitsSheet',
      // The same subject as a sheet, opened by the event that ends in _NEW.
      hook: async () => (await limits()).useDepositLimitsSecondaryLayerScreen,
      layer: 'Secondary',
    },
  },
  states: {
    deposit: {
      on: { SHOW_DEPOSIT_LIMITS_INFO: 'limits', SHOW_DEPOSIT_LIMITS_INFO_NEW: 'limitsSheet' },
    },
    'deposit.fiat.standard.start': {
      always: [{ when: 'isMethodNeedsActivation', to: 'activation' }, 'activated'],
    },
    'deposit.fiat.standard.activated': {
      always: [{ when: 'isMethodInstructionsNotAcknowledged', to: 'instructions' }, 'bankDetails'],
    },
  },
} satisfies Road;
