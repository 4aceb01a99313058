import type { Road } from './types';
import { unbuilt } from './unbuilt';

const screens = () => import('../../screens/CryptoDeposit');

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
      hook: unbuilt,
      isPassing: true,
      on: { NEXT: 'address' },
    },
    CryptoDepositAddress: {
      state: 'deposit.crypto.standard.address',
      hook: async () => (await screens()).useCryptoDepositAddressScreen,
      on: {
        SHOW_QR_CODE: 'qrCode',
        SHOW_FULL_ADDRESS: 'fullAddress',
        LIST_ADDRESSES: 'addressSelection',
        SELECT_ADDRESS_BY_MODEL: { actions: 'selectAddressByModel' },
        AUTO_SELECT_ADDRESS_BY_MODEL: { actions: 'selectAddressByModel' },
      },
    },
    CryptoDepositAddressQRCodeView: {
      state: 'deposit.crypto.standard.qrCode',
      hook: unbuilt,
      layer: 'Secondary',
    },
    CryptoDepositAddressFullView: {
      state: 'deposit.crypto.standard.fullAddress',
      hook: unbuilt,
      layer: 'Secondary',
    },
    CryptoDepositAddressSelection: {
      state: 'deposit.crypto.standard.addressSelection',
      hook: unbuilt,
      layer: 'Secondary',
      on: { SELECT_ADDRESS_BY_MODEL: { to: 'address', actions: 'selectAddressByModel' } },
    },
    CryptoDepositBtcLightningAmountInput: {
      state: 'deposit.crypto.lightning.amountInput',
      hook: unbuilt,
      on: { NEXT: 'request' },
    },
    CryptoDepositBtcLightningRequest: { state: 'deposit.crypto.lightning.request', hook: unbuilt },
  },
  states: {
    'deposit.crypto.standard.start': {
      always: [{ when: 'isCryptoDepositInstructionsShouldShow', to: 'instructions' }, 'address'],
    },
  },
} satisfies Road;
