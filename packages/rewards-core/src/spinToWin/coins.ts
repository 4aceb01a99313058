/** The coins on the wheel, in their order. */
export const defaultSpinToWinCoins = ['BTC', 'ETH', 'DOGE', 'PEPE', 'SOL', 'USDG'] as const;

/** A sponsor that is known by its name, not by its coin’s code. */
export const getNavBarSponsorshipCoinAssetName = (asset: string): string =>
  asset === 'COQ' ? 'Coq Inu' : asset;
