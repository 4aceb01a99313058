import { isFiat } from '@frontend/formatting-core';
import type { AssetInfo } from '@frontend/zweb-internal-handlers';

/** Every section that a customer can have folded, also in an older or newer version of the app. */
export const PORTFOLIO_SECTION_KEYS = [
  'fiat',
  'stablecoin',
  'crypto',
  'equities',
  'equitiesAndTokenized',
  'futures',
  'bundles',
  'tokenized_asset',
  'fiatAndStablecoin',
] as const;

export type PortfolioSectionKey = (typeof PORTFOLIO_SECTION_KEYS)[number];

/** The sections of the balances list, from top to bottom. */
export const SECTION_ORDER = [
  'crypto',
  'equities',
  'tokenized_asset',
  'stablecoin',
  'fiat',
] as const satisfies readonly PortfolioSectionKey[];

export type BalanceSectionKey = (typeof SECTION_ORDER)[number];

const SECTIONS_BY_KIND: Record<string, BalanceSectionKey | undefined> = {
  equity: 'equities',
  tokenized_asset: 'tokenized_asset',
  fiat: 'fiat',
  stable_coin: 'stablecoin',
};

/** The class of a holding tells more than the kind of its asset, which is unknown until it loads. */
export function getSectionKey(
  { asset, asset_class }: { asset: string; asset_class: string },
  info: Pick<AssetInfo, 'subclass'> | undefined,
): BalanceSectionKey {
  const kind = info?.subclass ?? (isFiat(asset) ? 'fiat' : '');
  return SECTIONS_BY_KIND[asset_class] ?? SECTIONS_BY_KIND[kind] ?? 'crypto';
}
