export { DepositPicker, TransferPicker, WithdrawPicker } from './assetPickers';
export { FundingCMSMessages } from './FundingCMSMessages';
export type { FundingEntry } from './fundingLinks';
export { nameDepositMethods } from './nameDepositMethods';
export { InitOneFunding } from './oneFunding/InitOneFunding';
export { useFundingMethod, useLocalizedFunding } from './useLocalizedFunding';
