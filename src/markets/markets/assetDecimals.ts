import type { AssetDecimals } from '@frontend/formatting-core';

export type DecimalsKind = 'display' | 'full' | 'funding' | 'rate' | 'all';

const ALL_DECIMALS = 12;
const USUAL_DECIMALS = 8;

const FIELDS = {
  display: 'display_decimals',
  full: 'decimals',
  funding: 'funding_decimals',
  rate: 'rate_decimals',
} as const;

/** Takes a record of the asset list, an entry that carries one, or a bare reference. */
export function getMaxAssetDecimals(
  asset: ({ asset: string; data?: object } & AssetDecimals) | undefined,
  kind: DecimalsKind = 'display',
): number {
  if (kind === 'all') return ALL_DECIMALS;
  if (asset?.asset === 'BTC') return USUAL_DECIMALS;
  const info = [asset, asset?.data].find(
    (record): record is AssetDecimals => record !== undefined && 'display_decimals' in record,
  );
  return info?.[FIELDS[kind]] ?? USUAL_DECIMALS;
}
