/*
 * Offers two ways on when the chosen asset doesn't cover the order: a deposit, or the list of
 * payment methods. Only an asset of class `currency` gets a deposit handler; for any other class
 * `onPress` is undefined.
 */
import { Deposit } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation, useRouteParams } from '../../../../base/navigation';
import { useDepositCurrency } from '../../../trade';
import { useTranslation } from '../texts';

/** More of what pays, or something else that does. */
export function FuturesAddFundsSheet() {
  const { t } = useTranslation();
  const { asset } = useRouteParams<'FuturesAddFundsSheet'>();
  const { navigate } = useRootNavigation();
  const assetName = useDepositCurrency(asset.asset);
  // Opens the funding modal directly at its deposit screen, with the same currency that the button
  // names.
  const entry = { screen: 'DeeplinkFunding', params: { assetName } } as const;
  return (
    <InfoSheet
      actions={[
        {
          text: t('FUTURES.ADD_FUNDS.DEPOSIT', { asset: assetName }),
          onPress:
            asset.asset_class === 'currency' ? () => navigate('FundingModal', entry) : undefined,
        },
        {
          text: t('FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD'),
          onPress: () => navigate('FuturesPaymentMethodsSheet'),
        },
      ]}
      body={t('FUTURES.ADD_FUNDS.BODY')}
      icon={Deposit}
      testID="FuturesAddFundsSheet"
      title={t('FUTURES.ADD_FUNDS.TITLE')}
    />
  );
}
