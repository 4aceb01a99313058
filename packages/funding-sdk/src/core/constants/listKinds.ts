/**
 * Names the kinds of list rows, the ways to group rows, and the looks of the notes around a group.
 * Each object has a type of the same name, derived from its values, so a new entry widens the type
 * by itself.
 */
export const FundingSDKListItemType = {
  SingleMethod: 'SingleMethod',
  ManualTransferMethods: 'ManualTransferMethods',
  CryptoNetworkWithOneMethod: 'CryptoNetworkWithOneMethod',
  CryptoNetworkWithMultipleMethods: 'CryptoNetworkWithMultipleMethods',
  PlaidUSAccount: 'PlaidUSAccount',
  PayPalAccount: 'PayPalAccount',
  CreditCard: 'CreditCard',
  Address: 'Address',
} as const;
/**
 * Comes out as a union of plain strings, so the text 'PayPalAccount' fits as well as the constant.
 */
export type FundingSDKListItemType =
  (typeof FundingSDKListItemType)[keyof typeof FundingSDKListItemType];

export const FundingSDKListItemGroupingMode = {
  AddressesOfMethod: 'AddressesOfMethod',
  FiatMethodsOrTransferTypesWithRecommendation: 'FiatMethodsOrTransferTypesWithRecommendation',
  ManualTransferMethodsFlat: 'ManualTransferMethodsFlat',
  NetworksOfAsset: 'NetworksOfAsset',
  RecommendedVsOtherMethods: 'RecommendedVsOtherMethods',
} as const;
export type FundingSDKListItemGroupingMode =
  (typeof FundingSDKListItemGroupingMode)[keyof typeof FundingSDKListItemGroupingMode];

export const FundingSDKInfoItemGroupingMode = {
  DepositBankDetails: 'DepositBankDetails',
  DepositDetails: 'DepositDetails',
  DepositConfirmationOverviewOneFunding: 'DepositConfirmationOverviewOneFunding',
  WithdrawalInitial: 'WithdrawalInitial',
  WithdrawalConfirmationOverviewOneFunding: 'WithdrawalConfirmationOverviewOneFunding',
} as const;
export type FundingSDKInfoItemGroupingMode =
  (typeof FundingSDKInfoItemGroupingMode)[keyof typeof FundingSDKInfoItemGroupingMode];

/** How a note after a group of rows is drawn. */
export const FundingSDKInfoBannerType = {
  Plain: 'Plain',
  Notification: 'Notification',
} as const;
/**
 * Not interchangeable with the type for notes before a group: 'Plain' fits both, but
 * 'Notification' fits only this one and 'Card' only the other.
 */
export type FundingSDKInfoBannerType =
  (typeof FundingSDKInfoBannerType)[keyof typeof FundingSDKInfoBannerType];

/** How a note before a group of rows is drawn. */
export const FundingSDKInfoBannerCardType = {
  Plain: 'Plain',
  Card: 'Card',
} as const;
export type FundingSDKInfoBannerCardType =
  (typeof FundingSDKInfoBannerCardType)[keyof typeof FundingSDKInfoBannerCardType];
