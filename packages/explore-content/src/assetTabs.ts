export const AssetTabs = {
  All: 'all',
  Crypto: 'crypto',
  Stocks: 'stock',
  ETFs: 'etf',
  Bundles: 'bundle',
  Forex: 'forex',
  TokenizedAssets: 'tokenized_assets',
  Perps: 'perps',
} as const;
export type AssetTab = (typeof AssetTabs)[keyof typeof AssetTabs];

/** The tabs of the consumer app, which has all of them. */
export const ConsumerAssetTabs = AssetTabs;

export const strIsAssetTab = (text: string): text is AssetTab =>
  Object.values<string>(AssetTabs).includes(text);

export const tabIsOneOfAssetTabs = (tab: AssetTab, tabs: readonly AssetTab[]): boolean =>
  tabs.includes(tab);
