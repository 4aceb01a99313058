import { useSelector } from 'react-redux';
import { balancesVisibilitySelector, hideAmounts } from '../../../base/preferences';

/** While balances are hidden, messages tell no amount either. The price of an alert is public. */
export function useAmountCensor() {
  if (useSelector(balancesVisibilitySelector)) return undefined;
  return (text: string, scope: string | undefined) =>
    scope === 'price-alerts' ? text : hideAmounts(text);
}
