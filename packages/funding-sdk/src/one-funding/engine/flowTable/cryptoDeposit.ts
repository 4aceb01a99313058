/*
 * Covers crypto deposits by address and over Lightning. A standard one enters at `start`, which
 * has no screen and picks the instructions or the address; from the address, sheets open for the
 * QR code, the full address and the choice of another address. A Lightning one asks for an amount
 * and then shows a request. Both roads end at the shared success screen through `ON_ARRIVAL`.
 */
import { ON_ARRIVAL } from './frame';
import type { Road } from './types';

/**
 * The two groups of screens are separate dynamic imports, so a standard deposit does not have to
 * load the Lightning screens.
 */
const screens = () => import('../../screens/CryptoDeposit');
const lightning = () => import('../../screens/BtcLightningDeposit');

/**
 * Either road can be entered from a network or from a method, hence two rules for each target.
 */
export const cryptoDeposit = {
  takes: [
    { when: 'isSDKListItemForCryptoNetworkWithStandardFlow', to: 'deposit.crypto.standard.start' },
    {
      when: ['isSDKListItemForSingleMethodStandardFlow', 'isSDKAssetCrypto'],
      to: 'deposit.crypto.standard.start',
    },
    {
      when: 'isSDKListItemForCryptoNetworkWithLightningFlow',
      to: 'deposit.crypto.lightning.amountInput',
    },
    {
      when: { type: 'isSDKListItemForFlow', params: 'BitcoinLightningDeposit' },
      to: 'deposit.crypto.lightning.amountInput',
    },
  ],
  screens: {
    CryptoDepositInstructions: {
      state: 'deposit.crypto.standard.instructions',
      // NEXT goes directly to `address`. A return to `start` would evaluate the guard again and
      // could show the instructions once more.
      hook: async () => (await screens()).useCryptoDepositInstructionsScreen,
      isPassing: true,
      on: { NEXT: 'address' },
    },
    CryptoDepositAddress: {
      state: 'deposit.crypto.standard.address',
      // The two SELECT events have actions but no target, so they change the selected address
      // while the customer stays on this screen.
      hook: async () => (await screens()).useCryptoDepositAddressScreen,
      on: {
        ...ON_ARRIVAL,
        SHOW_QR_CODE: 'qrCode',
        LIST_ADDRESSES: 'addressSelection',
        SELECT_ADDRESS_BY_MODEL: { actions: 'selectAddressByModel' },
        AUTO_SELECT_ADDRESS_BY_MODEL: { actions: 'selectAddressByModel' },
      },
    },
    CryptoDepositAddressQRCodeView: {
      state: 'deposit.crypto.standard.qrCode',
      hook: async () => (await screens()).useCryptoDepositAddressQRCodeViewScreen,
      layer: 'Secondary',
      on: { SHOW_FULL_ADDRESS: 'fullAddress' },
    },
    CryptoDepositAddressFullView: {
      state: 'deposit.crypto.standard.fullAddress',
      // Opened from the QR code sheet, not from the address itself, so it is the second sheet
      // above the address.
      hook: async () => (await screens()).useCryptoDepositAddressFullViewScreen,
      layer: 'Secondary',
    },
    CryptoDepositAddressSelection: {
      state: 'deposit.crypto.standard.addressSelection',
      // Runs the same action as the address screen, but needs a target as well, because it must
      // leave the sheet for the address.
      hook: async () => (await screens()).useCryptoDepositAddressSelectionScreen,
      layer: 'Secondary',
      on: { SELECT_ADDRESS_BY_MODEL: { to: 'address', actions: 'selectAddressByModel' } },
    },
    CryptoDepositBtcLightningAmountInput: {
      state: 'deposit.crypto.lightning.amountInput',
      // Has its own amount screen instead of the shared `depositAmount` row, and NEXT leads to a
      // request rather than a confirmation.
      hook: async () => (await lightning()).useCryptoDepositBtcLightningAmountInputScreen,
      on: { NEXT: 'request' },
    },
    CryptoDepositBtcLightningRequest: {
      state: 'deposit.crypto.lightning.request',
      hook: async () => (await lightning()).useCryptoDepositBtcLightningRequestScreen,
      on: ON_ARRIVAL,
    },
  },
  states: {
    'deposit.crypto.standard.start': {
      always: [{ when: 'isCryptoDepositInstructionsShouldShow', to: 'instructions' }, 'address'],
    },
  },
} satisfies Road;
