/*
 * Plays a phone's wallet with alerts: paying opens one, and its buttons settle the promise with a
 * fixed token of the given type or with undefined for a cancelled payment.
 */
import { closeAlert, showAlert } from '@frontend/design-system-ui-kit-mobile';
import type { WalletPayModule } from './walletPayModule';

const BODY = 'This test wallet stands in for your phone’s own.';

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
        title: `Pay ${total} ${currencyCode}`,
        body: BODY,
        buttons: [
          { text: 'Pay', onPress: () => resolve(TOKENS[type]) },
          { text: 'Cancel', style: 'cancel', onPress: () => resolve(undefined) },
        ],
        // An alert can go without a press on either button. Without this callback the promise
        // would then stay pending, and the caller would wait for ever.
        onTakenAway: () => resolve(undefined),
      }),
    ),
  openSetup: () =>
    showAlert({
      title: 'The test wallet is set up',
      body: BODY,
    }),
  dismiss: closeAlert,
});
