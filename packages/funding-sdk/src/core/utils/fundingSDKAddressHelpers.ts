/*
 * Tells addresses apart by direction and by fiat or crypto, through one predicate builder with the
 * mode and kind fixed in advance. An address without `isFiat` counts as crypto, and a missing
 * address or mode fails all four checks.
 */
import { FundingMode } from '../constants';

type Address = { mode?: FundingMode; models: { assetInfo: { isFiat?: boolean } } };

const is = (mode: FundingMode, isFiat: boolean) => (address: Address | undefined) =>
  address?.mode === mode && Boolean(address.models.assetInfo.isFiat) === isFiat;

export const fundingSDKAddressHelpers = {
  isDepositCryptoAddress: is(FundingMode.Deposit, false),
  isDepositFiatAddress: is(FundingMode.Deposit, true),
  isWithdrawalCryptoAddress: is(FundingMode.Withdraw, false),
  isWithdrawalFiatAddress: is(FundingMode.Withdraw, true),
};
