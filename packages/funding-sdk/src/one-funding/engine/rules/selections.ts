/*
 * Finds the state, asset and method that guards and actions reason about, and holds the patches
 * that clear earlier choices. Functions that take the whole arguments let the running event's
 * choice count; getCurrentMethod takes only the context and knows just what is stored.
 */
import type { FundingSDKPublicState, FundingSDKStatePatch } from '../../../core/types';
import { getSDKAsset, getSDKMethod, getSDKStatePatchFromEvent } from '../../../core/utils';
import type { MachineArguments, OneFundingMachineContext } from '../../context/machine';

/** What was chosen for one method means nothing for the next. */
export const NO_METHOD_SELECTIONS = {
  address: undefined,
  inputAmount: undefined,
  inputFormValues: undefined,
  travelRuleEligibilityId: undefined,
} satisfies FundingSDKStatePatch;

export const NO_ASSET_SELECTIONS = {
  ...NO_METHOD_SELECTIONS,
  asset: undefined,
  network: undefined,
  method: undefined,
  fiatTransferType: undefined,
  flowSpecific: undefined,
  autoConvertTo: undefined,
} satisfies FundingSDKStatePatch;

/** What the event carries wins over what is stored. */
export const getStateWithEvent = ({ context, event }: MachineArguments): FundingSDKPublicState => ({
  ...context.sdkPublicStoreRef.current,
  ...getSDKStatePatchFromEvent(event, true),
});

/**
 * An event that names no asset falls back to the stored one, so a guard gives an answer both while
 * an asset is being picked and afterwards.
 */
export const getAssetInQuestion = ({ context, event }: MachineArguments) =>
  getSDKAsset(
    context.sdkPrivateStoreRef,
    getSDKStatePatchFromEvent(event, true)?.asset ?? context.sdkPublicStoreRef.current.asset,
  );

export const getCurrentMethod = (context: OneFundingMachineContext) =>
  getSDKMethod(context.sdkPrivateStoreRef, context.sdkPublicStoreRef.current.method);
