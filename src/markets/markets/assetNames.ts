import type { CmsBundle } from '@frontend/explore-content';
import { getLocalizedCurrencyName, isFiat } from '@frontend/formatting-core';
import { translationEngine } from '@frontend/monorepo-intl-legacy';
import { type AssetEntry, underlyingAsset } from '@frontend/trade-foundation';
import { getAssetKey } from '@frontend/trading-utils';
import type { Equity } from '@frontend/zweb-internal-handlers';
import { t } from './texts';

const TRANSLATED_FIAT = ['AUD', 'BRL', 'CAD', 'CHF', 'EUR', 'GBP', 'JPY', 'PLN', 'USD'] as const;

/** A hook passes its own `translate`, so that what is kept of the names follows the language. */
export function assetNameForAsset(
  { asset, name }: { asset: string; name?: string },
  translate = t,
): string {
  const fiat = TRANSLATED_FIAT.find((code) => code === asset);
  return fiat ? translate(`ASSETS.NAME.${fiat}`) : (name ?? asset);
}

/** The backend names what it lists in English, the customers' currencies too. */
export function translateCurrency(
  { asset, name }: { asset: string; name?: string },
  language = translationEngine.language,
): string | undefined {
  if (!name || !language || !isFiat(asset)) return name;
  const translated = getLocalizedCurrencyName(language, asset);
  return translated.charAt(0).toUpperCase() + translated.slice(1);
}

interface NameOptions {
  cmsBundles?: readonly Pick<CmsBundle, 'symbol' | 'name'>[];
  length?: 'default' | 'short' | 'long';
}

/** Funds of one house share their short name, so they go by the long one. */
function getEquityName({ name, short_name, type }: Equity, length: NameOptions['length']) {
  if (length === 'long') return name;
  if (length === 'short') return short_name || name;
  return type === 'etf' ? (name ?? short_name) : (short_name ?? name);
}

export function getAssetName(
  entry: AssetEntry,
  { cmsBundles, length }: NameOptions = {},
): string | undefined {
  const { asset } = entry;
  switch (entry.kind) {
    case 'assetInfo':
    case 'ptlAsset':
      return assetNameForAsset({
        asset,
        name: translateCurrency({ asset, name: entry.data.name }),
      });
    case 'bundle':
      return cmsBundles?.find(({ symbol }) => symbol === asset)?.name ?? asset;
    case 'equity':
      return getEquityName(entry.data, length) ?? asset;
  }
}

/** The entry with what a row of a list shows of it. */
export const enhanceAssetForDisplay = <Entry extends AssetEntry>(
  entry: Entry,
  options?: NameOptions,
) => ({
  ...entry,
  key: getAssetKey(entry),
  name: getAssetName(entry, options) ?? entry.asset,
  ticker: underlyingAsset(entry),
});
