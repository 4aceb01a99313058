/** The families of funding screens. */
export const ScreenGroup = {
  TravelRule: 'TravelRule',
  FiatLatam: 'FiatLatam',
  PlaidUsOnly: 'PlaidUsOnly',
  BtcLightning: 'BtcLightning',
  WorldPay: 'WorldPay',
  MoneyGram: 'MoneyGram',
  CryptoDeposit: 'CryptoDeposit',
  WithdrawalAddressManagement: 'WithdrawalAddressManagement',
  PlaidEU: 'PlaidEU',
  IDEAL: 'IDEAL',
  Blik: 'Blik',
  Ivy: 'Ivy',
  PayPal: 'PayPal',
  Etana: 'Etana',
  Interac: 'Interac',
  LimitsInfo: 'LimitsInfo',
  WalletPay: 'WalletPay',
} as const;
/**
 * The union of the values above. Each key equals its value, and case counts: 'IDEAL' is a member,
 * 'Ideal' is not.
 */
export type ScreenGroup = (typeof ScreenGroup)[keyof typeof ScreenGroup];
