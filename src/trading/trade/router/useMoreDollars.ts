import { useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import { componentTexts } from '../../../components/texts';
import { useCashCurrency } from '../payment/useCashCurrency';
import { useDepositCurrency } from '../payment/useDepositCurrency';
import { buildTradeRouteParams } from './params';

const DOLLARS = { asset: 'USD', asset_class: 'currency' };

/** For what is paid in US dollars alone: the way to more, from the customer's own money or from outside. */
export function useMoreDollars() {
  const { t } = componentTexts.useTranslation();
  const navigation = useRootNavigation();
  const currency = useCashCurrency();
  const openFunding = useOptionalRoute('FundingModal');
  const assetName = useDepositCurrency(DOLLARS.asset);
  if (currency !== DOLLARS.asset) {
    const sides = { spend: { asset: currency, asset_class: 'currency' }, receive: DOLLARS };
    return {
      text: t('DOLLARS.CONVERT', { currency }),
      // The customer may be in the middle of another trade.
      onPress: () => navigation.push('Trade', buildTradeRouteParams('convert', sides)),
    };
  }
  if (!openFunding) return undefined;
  const entry = { screen: 'DeeplinkFunding', params: { assetName } } as const;
  return { text: t('DOLLARS.ADD'), onPress: () => openFunding(entry) };
}
