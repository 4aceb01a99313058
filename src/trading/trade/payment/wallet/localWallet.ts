/*
 * Plays a phone's wallet with translated alerts. `authorize` returns a promise that the alert
 * settles: the pay button gives the fixed token of the wallet's type, and cancelling gives
 * undefined.
 */
import { closeAlert, showAlert } from '@frontend/design-system-ui-kit-mobile';
import { t } from '../texts';
import type { WalletPayModule } from './walletPayModule';

const TOKENS = {
  apple: {
    version: 'EC_v1',
    data: 'local',
    signature: 'local',
    header: { transactionId: 'local' },
  },
  google: { apiVersion: 2, apiVersionMinor: 0, paymentMethodData: { info: {} } },
};

/** Asks as a wallet would, and gives a token that only the development backend takes. */
export const createLocalWallet = (type: keyof typeof TOKENS): WalletPayModule => ({
  getConstants: () => ({ available: true }),
  setup() {},
  canPay: async () => true,
  authorize: ({ total, currencyCode }) =>
    new Promise((resolve) =>
      showAlert({
        title: t('PAYMENT_METHOD.LOCAL_WALLET.TITLE', { total, currency: currencyCode }),
        body: t('PAYMENT_METHOD.LOCAL_WALLET.BODY'),
        buttons: [
          { text: t('PAYMENT_METHOD.LOCAL_WALLET.PAY'), onPress: () => resolve(TOKENS[type]) },
          { text: t('COMMON.CANCEL'), style: 'cancel', onPress: () => resolve(undefined) },
        ],
        // Counts as a cancelled payment. The promise has no other way to settle when the alert
        // disappears before a button is pressed, so the caller would hang without it.
        onTakenAway: () => resolve(undefined),
      }),
    ),
  openSetup: () =>
    showAlert({
      title: t('PAYMENT_METHOD.LOCAL_WALLET.READY'),
      body: t('PAYMENT_METHOD.LOCAL_WALLET.BODY'),
    }),
  dismiss: closeAlert,
});
