/*
 * Checks whether the wallet can pay and selects it if so. Otherwise an alert offers the setup, and
 * the check is repeated when the customer comes back. This goes round until the wallet can pay,
 * the customer cancels or the sheet closes.
 */
import type { WalletMethod } from '@frontend/cts-core';
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { first, type Subscription, skip } from 'rxjs';
import { appState$ } from '../../../../base/platform';
import { t } from '../texts';
import { walletPayService } from '../WalletPayService';

interface WalletChoice {
  method: WalletMethod;
  enableCreditCard: boolean;
  select: () => void;
  /** Ends with the sheet, and with it the wait for the customer's return. */
  lifetime: Subscription;
}

/** Selects a wallet only once it can pay, and until then leads the customer through its setup. */
export async function chooseWallet({ method, enableCreditCard, select, lifetime }: WalletChoice) {
  const context = method.type === 'apple' ? 'APPLE_PAY' : 'GOOGLE_PAY';
  const googlePayMID = method.type === 'google' ? method.google_pay_mid : undefined;

  async function selectOr(otherwise: () => void) {
    // A check that fails counts as a wallet that can't pay, so the customer is offered the setup
    // instead of nothing happening.
    const canPay = await walletPayService
      .canPay({ enableCreditCard, googlePayMID })
      .catch(() => false);
    // Tested after the wait, since the sheet may have closed meanwhile.
    if (!lifetime.closed) (canPay ? select : otherwise)();
  }

  function openSetup() {
    // The first state is skipped so that being active now isn't taken for a return: of active,
    // background, active, the third one counts.
    const return$ = appState$.pipe(
      skip(1),
      first((state) => state === 'active'),
    );
    // Subscribed before the setup opens, so that the change of state on leaving isn't missed.
    lifetime.add(return$.subscribe(() => void selectOr(offerAgain)));
    walletPayService.openSetup();
  }

  const offerAgain = () =>
    showAlert({
      title: t('FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.TITLE'),
      body: t('FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.BODY', { context }),
      buttons: [
        { text: t('COMMON.CANCEL'), style: 'cancel' },
        { text: t('FUNDING.ALERTS.WALLET_PAY_SETUP_ERROR.CONTINUE'), onPress: openSetup },
      ],
    });

  await selectOr(() =>
    showAlert({
      title: t('FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.TITLE'),
      body: t('FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.BODY', {
        context: enableCreditCard ? context : `${context}_NO_CREDIT_CARD`,
      }),
      buttons: [
        { text: t('FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.CANCEL'), style: 'cancel' },
        { text: t('FUNDING.ALERTS.WALLET_PAY_OPEN_SETUP.CONTINUE'), onPress: openSetup },
      ],
    }),
  );
}
