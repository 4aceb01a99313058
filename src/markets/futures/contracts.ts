import { getCommonAssetName } from '@frontend/formatting-core/core';

const DEFAULT_BASE = 'USD';

/** Symbols of contracts keep an old name of bitcoin. */
const VENUE_NAMES: Readonly<Record<string, string>> = { BTC: 'XBT' };

/** "PF_XBTUSD" is about "BTC". */
export function getBaseAssetNameFromContract(contract: string | undefined): string {
  const pair = contract?.split('_')[1]?.toUpperCase();
  return pair ? getCommonAssetName(pair.split('USD')[0]) || DEFAULT_BASE : DEFAULT_BASE;
}

export const getContractFromAssetName = (assetName: string): string =>
  `PF_${VENUE_NAMES[assetName] ?? assetName}USD`;
