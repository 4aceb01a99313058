import type { FundingSDKPrivateStore, FundingSDKStatePatch } from '../../core/types';

export interface SDKStateSetterOptions {
  /** Asked only of stores that were derived after the patch. */
  resolveWhen?: (store: FundingSDKPrivateStore) => boolean;
}

/** Merges `flowSpecific` by flow and by field; `undefined` deletes, at each of the three levels. */
export type SDKStateSetter = (
  patch: FundingSDKStatePatch,
  options?: SDKStateSetterOptions,
) => Promise<FundingSDKPrivateStore>;
