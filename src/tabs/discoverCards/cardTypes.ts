/** The cards that the app builds itself; the content service only names them. */
export const supportedCustomCardTypes = {
  spinToWin: 'spinToWin',
  recurringBuy: 'recurringBuy',
  referrals: 'referrals',
  perps: 'perps',
  lossProtection: 'lossProtection',
  bundles: 'bundles',
  margin: 'margin',
  earn: 'earn',
  usdgYield: 'usdgYield',
  vorlanPlus: 'vorlanPlus',
  vorlanPlusFeeSavings: 'vorlanPlusFeeSavings',
  airdrop: 'airdrop',
  bonusOnStockTransfers: 'bonusOnStockTransfers',
} as const;

export type CustomCardType = keyof typeof supportedCustomCardTypes;

export const isCustomCardType = (type: string): type is CustomCardType =>
  Object.hasOwn(supportedCustomCardTypes, type);
