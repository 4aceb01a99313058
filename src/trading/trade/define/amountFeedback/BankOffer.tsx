import { data } from '@frontend/cts-core';
import { TextLink } from '@frontend/design-system-ui-kit-mobile';
import { isPlaidLinkAvailable } from '@frontend/plaid';
import { useRootNavigation } from '../../../../base/navigation';
import { PlaidCtaNote } from '../../panels/PlaidCtaNote';
import { useInfoPanels } from '../../panels/useInfoPanels';
import { useDepositCurrency } from '../../payment/useDepositCurrency';
import { useSelectPaymentMethod } from '../../payment/useSelectPaymentMethod';
import { involves } from '../form/trade';
import type { DefineForm } from '../form/useDefineForm';
import { useTranslation } from '../texts';

function DepositOffer({ currency }: { currency: string }) {
  const { t } = useTranslation();
  const assetName = useDepositCurrency(currency);
  const { navigate } = useRootNavigation();
  return (
    <TextLink
      onPress={() => navigate('FundingModal', { screen: 'DeeplinkFunding', params: { assetName } })}
      text={t('PTL.INPUT.INFO.DEPOSIT', { asset: assetName })}
    />
  );
}

/** Where the balance falls short, a bank can pay: one that is linked, or one to link. Else a deposit. */
export function BankOffer({ form: { trade } }: { form: DefineForm }) {
  const { selectablePaymentMethods, selectPaymentMethod } = useSelectPaymentMethod();
  const banks = [...(selectablePaymentMethods.data?.achPlaid.values() ?? [])];
  const bank = banks.find(({ status }) => status !== 'needs_update');
  const offered = data.getInstantMethods.useGetInstantMethods().data?.achPlaid;
  const { openAddBankAccount } = useInfoPanels({ tradeType: 'buy', quote: trade.spendAsset });
  const mayLink = isPlaidLinkAvailable && offered && !offered.disabled;
  const linkBank = mayLink ? openAddBankAccount : undefined;
  const onAction = bank ? () => selectPaymentMethod(bank) : linkBank;
  if (!onAction || involves(trade, 'equity')) {
    return trade.spendAsset && <DepositOffer currency={trade.spendAsset.asset} />;
  }
  return (
    <PlaidCtaNote
      onAction={onAction}
      receiveAsset={trade.receiveAsset?.asset}
      scheduledOrderType={trade.scheduledOrderType}
      spendAsset={trade.spendAsset?.asset}
      variant={bank ? 'selectPlaid' : 'linkPlaid'}
    />
  );
}
