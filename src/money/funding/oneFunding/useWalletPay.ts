/*
 * Answers whether the wallet of this phone can pay, and asks it for the payment data of a deposit.
 * The credit card preference goes into both questions.
 */
import { data } from '@frontend/cts-core';
import type { WalletPayCapabilities } from '@frontend/funding-sdk';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { isWalletPayCreditCardEnabledSelector } from '../../../base/preferences';
import { getPaymentData, WALLET_TYPE, walletPayService } from '../../../trading/trade';

/** The phone's wallet, as a deposit asks it. */
export function useWalletPay(): WalletPayCapabilities {
  const enableCreditCard = useSelector(isWalletPayCreditCardEnabledSelector);
  const country = useSelector(accountProfileCountrySelector);
  const methods = data.getInstantMethods.useGetInstantMethods();
  // A wallet of the other platform is refused before the service is asked, and a check that fails
  // counts as no.
  const can = (type: typeof WALLET_TYPE) => async () =>
    type === WALLET_TYPE &&
    walletPayService.available &&
    walletPayService.canPay({ enableCreditCard }).catch(() => false);

  return {
    checkApplePayAvailability: can('apple'),
    checkGooglePayAvailability: can('google'),
    async authorize({ total, currencyCode }) {
      const { google } = methods.data ?? {};
      // The merchant is looked up by currency; until the methods have loaded, or without a match,
      // it stays undefined.
      const merchantId = google?.assets?.find(({ asset }) => asset === currencyCode)?.googlePayMID;
      const pay = { type: WALLET_TYPE };
      return (
        (await getPaymentData(pay, total, currencyCode, country, enableCreditCard, merchantId)) ??
        {}
      );
    },
  };
}
