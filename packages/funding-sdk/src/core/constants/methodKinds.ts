/**
 * Sorts funding methods by reach, by kind of bank transfer and by payment scheme. Each object
 * shares its name with the type made of its values.
 */
export const FundingMethodCategory = {
  Domestic: 'domestic',
  International: 'international',
  Other: 'other',
} as const;
export type FundingMethodCategory =
  (typeof FundingMethodCategory)[keyof typeof FundingMethodCategory];

export const FiatTransferType = {
  ACHTransfer: 'ACHTransfer',
  WireTransfer: 'WireTransfer',
  BankTransfer: 'BankTransfer',
} as const;
export type FiatTransferType = (typeof FiatTransferType)[keyof typeof FiatTransferType];

/**
 * Capitalised, unlike the values of FundingMethodCategory: 'Domestic' here doesn't equal
 * 'domestic' there, so one can't be compared with the other directly.
 */
export const FiatTransferGeoGroup = {
  Domestic: 'Domestic',
  International: 'International',
  Other: 'Other',
} as const;
export type FiatTransferGeoGroup = (typeof FiatTransferGeoGroup)[keyof typeof FiatTransferGeoGroup];

/** The payment schemes of a deposit through Plaid in Europe. */
export const PlaidSchema = {
  SEPA: 'SEPA',
  InstantSEPA: 'InstantSEPA',
  FPS: 'FPS',
} as const;
export type PlaidSchema = (typeof PlaidSchema)[keyof typeof PlaidSchema];
