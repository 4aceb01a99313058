import { getCountryCurrency, useFxBaseCurrency } from '@frontend/funding-sdk';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';

/** In which currency to pay in so that an order gets its own the soonest. */
export function useDepositCurrency(currency: string): string {
  // Reais and pesos arrive as dollars within minutes, and dollars only by an international wire.
  const ownMoney = getCountryCurrency(useSelector(accountProfileCountrySelector) ?? '');
  const arrivesAs = useFxBaseCurrency(ownMoney);
  return currency === 'USD' && arrivesAs === currency ? ownMoney : currency;
}
