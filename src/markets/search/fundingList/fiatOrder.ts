import type { AssetReference } from '@frontend/trading-utils';

/** These countries pay in their own money, whatever the account is counted in. */
const LEADING_CURRENCIES: Partial<Record<string, string>> = { AR: 'ARS', BR: 'BRL', MX: 'MXN' };

interface FiatFacts<Asset> {
  assets: readonly Asset[];
  priorityCodes: readonly string[];
  country: string | undefined;
  /** Asked for, or needed by a search. */
  showsAll: boolean;
}

/** The currencies that concern the customer, the others unless collapsed, and then the coins. */
export function orderFiats<Asset extends AssetReference>({
  assets,
  priorityCodes,
  country = '',
  showsAll,
}: FiatFacts<Asset>) {
  const fiats = assets.filter(({ subclass }) => subclass === 'fiat');
  const codes = [...new Set([LEADING_CURRENCIES[country], ...priorityCodes])];
  const ordered = codes.flatMap((code) => fiats.find(({ asset }) => asset === code) ?? []);
  const others = fiats.filter((fiat) => !ordered.includes(fiat));
  const isCollapsed = !showsAll && fiats.length > 1 && others.length > 0;
  return {
    isCollapsed,
    displayedAssets: [
      ...ordered,
      ...(isCollapsed ? [] : others),
      ...assets.filter(({ subclass }) => subclass !== 'fiat'),
    ],
  };
}
