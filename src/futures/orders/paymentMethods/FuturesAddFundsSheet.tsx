/*
 * Offers two ways on when the chosen asset can't pay for the order: depositing more of it, or
 * choosing another payment method. Each opener comes from an optional route, and an action without
 * one gets no `onPress`.
 */
import { Deposit } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useOptionalRoute, useRouteParams } from '../../../navigation';
import { useTranslation } from '../texts';

/** More of what pays, or something else that does. */
export function FuturesAddFundsSheet() {
  const { t } = useTranslation();
  const { asset } = useRouteParams<'FuturesAddFundsSheet'>();
  const openFunding = useOptionalRoute('FundingModal');
  const openMethods = useOptionalRoute('FuturesPaymentMethodsSheet');
  // Only an asset of the class 'currency' can be topped up from here. For others the deposit
  // action stays without a handler, even if the funding route exists.
  const deposit = asset.asset_class === 'currency' ? openFunding : undefined;
  const entry = { screen: 'DeeplinkFunding', params: { assetName: asset.asset } } as const;
  return (
    <InfoSheet
      actions={[
        {
          text: t('FUTURES.ADD_FUNDS.DEPOSIT', { asset: asset.asset }),
          onPress: deposit && (() => deposit(entry)),
        },
        {
          text: t('FUTURES.AMOUNT_INPUT.ERROR.CHANGE_PAYMENT_METHOD'),
          onPress: openMethods && (() => openMethods()),
        },
      ]}
      body={t('FUTURES.ADD_FUNDS.BODY')}
      icon={Deposit}
      testID="FuturesAddFundsSheet"
      title={t('FUTURES.ADD_FUNDS.TITLE')}
    />
  );
}
