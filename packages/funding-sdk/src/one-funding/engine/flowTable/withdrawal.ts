/*
 * Takes standard crypto, standard fiat and Lightning withdrawals from their list items to one
 * status screen. Crypto and fiat pass a start junction, while Lightning begins at its request
 * input. The order of the list-item rules matters: the single-method rule is tried with the crypto
 * guard first, and an item that fails it falls to the fiat path.
 */
import { RESET_ALL_PREVIOUS_SCREENS } from '../rules/resetActions';
import type { Road, StateRow } from './types';

const amount = () => import('../../screens/AmountInput');
const screens = () => import('../../screens/Withdrawal');
/**
 * Loads apart from the other withdrawal screens, when the Lightning hook is asked for.
 */
const lightning = () =>
  import('../../screens/BtcLightning/useCryptoWithdrawalBtcLightningRequestInputScreen');

const CRYPTO = 'withdrawal.crypto.standard';
const LIGHTNING = 'withdrawal.crypto.lightning';
const FIAT = 'withdrawal.fiat.standard';

/**
 * One row fits both starts because "amountInput" is relative: it is
 * withdrawal.crypto.standard.amountInput from one and withdrawal.fiat.standard.amountInput from
 * the other.
 */
const start: StateRow = {
  always: [
    {
      when: { type: 'isEntrypoint', params: 'addWithdrawalAddress' },
      to: 'addressManagement.create',
    },
    'amountInput',
  ],
};

/** Amount, confirmation and status of a withdrawal to an address, a bank account or a request. */
export const withdrawal = {
  takes: [
    { when: 'isSDKListItemForCryptoNetworkWithStandardFlow', to: `${CRYPTO}.start` },
    {
      when: ['isSDKListItemForSingleMethodStandardFlow', 'isSDKAssetCrypto'],
      to: `${CRYPTO}.start`,
    },
    { when: 'isSDKListItemForSingleMethodStandardFlow', to: `${FIAT}.start` },
    { when: 'isSDKListItemForCryptoNetworkWithLightningFlow', to: `${LIGHTNING}.requestInput` },
    {
      when: { type: 'isSDKListItemForFlow', params: 'BitcoinLightningWithdrawal' },
      to: `${LIGHTNING}.requestInput`,
    },
  ],
  screens: {
    AmountInput: {
      state: [`${CRYPTO}.amountInput`, `${FIAT}.amountInput`],
      // The AUTO_ events share targets with their plain twins, but mark a move the screen made by
      // itself, which BACK passes over. AUTO_SELECT_ADDRESS_BY_MODEL has no target, so it runs its
      // action and the customer stays on the amount.
      hook: async () => (await amount()).useAmountInputScreen,
      isAutoProceeding: true,
      on: {
        NEXT: 'confirmation',
        SHOW_AVAILABLE_BALANCE: 'availableBalance',
        AUTO_SELECT_ADDRESS_BY_MODEL: { actions: 'selectAddressByModel' },
        LIST_ADDRESSES: 'addressManagement.selection',
        AUTO_LIST_ADDRESSES: 'addressManagement.selection',
        ADD_ADDRESS: 'addressManagement.create',
        AUTO_ADD_ADDRESS: 'addressManagement.create',
      },
    },
    WithdrawalAvailableBalance: {
      state: [`${CRYPTO}.availableBalance`, `${FIAT}.availableBalance`],
      hook: async () => (await amount()).useWithdrawalAvailableBalanceScreen,
      layer: 'Secondary',
    },
    CryptoWithdrawalBtcLightningRequestInput: {
      state: `${LIGHTNING}.requestInput`,
      hook: async () => (await lightning()).useCryptoWithdrawalBtcLightningRequestInputScreen,
      isAutoProceeding: true,
      on: { NEXT: 'confirmation' },
    },
    WithdrawalConfirmation: {
      state: [`${CRYPTO}.confirmation`, `${LIGHTNING}.confirmation`, `${FIAT}.confirmation`],
      // None of the three paths has a "status" of its own, so the lookup climbs from each to
      // withdrawal.status.
      hook: async () => (await screens()).useWithdrawalConfirmationScreen,
      on: { SUCCESS: { to: 'status', actions: RESET_ALL_PREVIOUS_SCREENS } },
    },
    WithdrawalStatus: {
      state: 'withdrawal.status',
      hook: async () => (await screens()).useWithdrawalStatusScreen,
    },
  },
  states: { [`${CRYPTO}.start`]: start, [`${FIAT}.start`]: start },
} satisfies Road;
