/*
 * Decides which selection step is needed, from the asset in question and from the item picked in a
 * list. Most asset guards take the event's asset before the stored one and compare its counts of
 * methods and networks. The list item guards look at the event alone and are false for anything
 * but SELECT_SDK_LIST_ITEM. Those that ask for a flow share getFlowKeys, which yields an empty
 * list when the item is of the wrong type, so that no flow matches.
 */
import type { FundingFlowKey } from '../../../core/constants';
import type { FundingSDKListItem } from '../../../core/types';
import { fundingSDKListItemHelpers, getSDKAsset } from '../../../core/utils';
import type { MachineArguments } from '../../context/machine';
import { getAssetInQuestion, getStateWithEvent } from './selections';

type FlowKeys = FundingFlowKey | readonly FundingFlowKey[];

/**
 * An asset that cannot be found has zero methods, so isSDKAssetWithNoMethods is true for it.
 */
const countMethods = (args: MachineArguments) => getAssetInQuestion(args)?.noOfMethods ?? 0;
const countNetworks = (args: MachineArguments) => getAssetInQuestion(args)?.noOfNetworks ?? 0;
/**
 * Also true when no asset is found, since `isFiat` is then undefined. The guards below that
 * combine it with a count are still false in that case, because the count is 0.
 */
const isCrypto = (args: MachineArguments) => !getAssetInQuestion(args)?.isFiat;

/** Nothing while it isn't known whether the asset earns by itself. */
export function isAutoEarnNoticeDue(args: MachineArguments): boolean | undefined {
  const { sdkLocalStorage, oneFundingConfigRef } = args.context;
  const isWanted =
    oneFundingConfigRef.current.isShowAutoEarnAssetDisclaimer === true &&
    !sdkLocalStorage.getItem('isAutoEarnAssetDisclaimerAcknowledged');
  const asset = getAssetInQuestion(args);
  // Undefined gets out only if the notice is wanted and the asset's `isAutoEarn` is itself
  // undefined. If the notice is switched off or acknowledged, or there is no asset, the answer is
  // false at once, and loadMethods has nothing to wait for.
  return isWanted && asset ? asset.isAutoEarn : false;
}

export const assetGuards = {
  isSDKAssetWithNoMethods: (args: MachineArguments) => countMethods(args) < 1,
  isSDKAssetWithMultipleMethods: (args: MachineArguments) => countMethods(args) > 1,
  isSDKAssetCrypto: isCrypto,
  isSDKAssetCryptoWithMultipleNetworks: (args: MachineArguments) => countNetworks(args) > 1,
  isSDKAssetCryptoWithOnlyOneNetwork: (args: MachineArguments) => countNetworks(args) === 1,
  isSDKAssetCryptoWithOneNetworkMultipleMethods: (args: MachineArguments) =>
    isCrypto(args) && countNetworks(args) === 1 && countMethods(args) > 1,

  // Undecided counts as no here, so after loadMethods gives up waiting the flow goes on without
  // the notice.
  isSDKAssetAutoEarnEnabledAndDisclaimerNotAcknowledged: (args: MachineArguments) =>
    isAutoEarnNoticeDue(args) === true,

  isSDKAssetEligibleForFiatMethodSelectionWithRecommendation({ context }: MachineArguments) {
    // Reads the stored asset only; one carried by the event is not considered, unlike in the
    // neighbouring guards.
    const asset = getSDKAsset(context.sdkPrivateStoreRef, context.sdkPublicStoreRef.current.asset);
    return !!asset?.isFiat && !asset.defaultSelections?.fiatTransferType && asset.noOfMethods > 1;
  },

  // Looks at distinct names, not at the number of methods, which the next guard uses.
  isSDKAssetWithSingleMethodName(args: MachineArguments, name: string) {
    const names = getAssetInQuestion(args)?.methodNames;
    return names?.size === 1 && names.has(name);
  },

  isSDKAssetWithSingleFlowKey(args: MachineArguments, flowKeys: FlowKeys) {
    const asset = getAssetInQuestion(args);
    return asset?.noOfMethods === 1 && [flowKeys].flat().some((key) => asset.flowKeys.has(key));
  },

  isSelectedNetworkWithMultipleMethods(args: MachineArguments) {
    const { network } = getStateWithEvent(args);
    // The network may come from the event. With none selected, or one the asset does not list, the
    // length counts as 0 and the guard is false.
    const methodNames = network ? getAssetInQuestion(args)?.perNetwork[network]?.methodNames : [];
    return isCrypto(args) && (methodNames?.length ?? 0) > 1;
  },
};

type ItemType = FundingSDKListItem['type'];

const NETWORK_ITEMS: ItemType[] = [
  'CryptoNetworkWithOneMethod',
  'CryptoNetworkWithMultipleMethods',
];

/** Of the chosen item's methods; none unless it is of one of the types. */
function getFlowKeys({ event }: MachineArguments, types: readonly ItemType[]): FundingFlowKey[] {
  if (event.type !== 'SELECT_SDK_LIST_ITEM' || !types.includes(event.sdkListItem.type)) return [];
  return fundingSDKListItemHelpers.getSDKMethods(event.sdkListItem).map(({ flowKey }) => flowKey);
}

const isAmong = (flowKey: FundingFlowKey | undefined, flowKeys: FlowKeys) =>
  [flowKeys].flat().some((each) => each === flowKey);

/**
 * Makes a guard for fixed flow keys. For any other event or item type the first flow key is
 * undefined, which is among none of them.
 */
const isSingleMethodOf = (flowKeys: FlowKeys) => (args: MachineArguments) =>
  isAmong(getFlowKeys(args, ['SingleMethod'])[0], flowKeys);

export const listItemGuards = {
  isSDKListItemOfType: ({ event }: MachineArguments, type: ItemType) =>
    event.type === 'SELECT_SDK_LIST_ITEM' && event.sdkListItem.type === type,

  isSDKListItemForMethodName: ({ event }: MachineArguments, name: string) =>
    event.type === 'SELECT_SDK_LIST_ITEM' &&
    event.sdkListItem.type === 'SingleMethod' &&
    fundingSDKListItemHelpers.getFirstSDKMethod(event.sdkListItem)?.name === name,

  isSDKListItemForFlow: (args: MachineArguments, flowKeys: FlowKeys) =>
    isSingleMethodOf(flowKeys)(args),

  isSDKListItemForInteracETransfer: isSingleMethodOf([
    'InteracETransferDeposit',
    'InteracETransferWithdrawal',
  ]),
  isSDKListItemForEtanaConnect: isSingleMethodOf(['EtanaConnectDeposit', 'EtanaConnectWithdrawal']),
  isSDKListItemForSingleMethodStandardFlow: isSingleMethodOf([
    'StandardFiatDeposit',
    'StandardFiatWithdrawal',
    'StandardCryptoDeposit',
    'StandardCryptoWithdrawal',
  ]),

  // The first method's flow speaks for the whole network here, whereas the standard-flow guard
  // below requires all of them to agree.
  isSDKListItemForCryptoNetworkWithLightningFlow: (args: MachineArguments) =>
    isAmong(getFlowKeys(args, NETWORK_ITEMS)[0], [
      'BitcoinLightningDeposit',
      'BitcoinLightningWithdrawal',
    ]),

  isSDKListItemForCryptoNetworkWithStandardFlow(args: MachineArguments) {
    // The set merges equal flows: two methods of StandardCryptoDeposit leave one key and pass,
    // while StandardCryptoDeposit beside BitcoinLightningDeposit leaves one in `others` and fails.
    // With no methods `flowKey` is undefined and the guard is false.
    const [flowKey, ...others] = new Set(getFlowKeys(args, NETWORK_ITEMS));
    return (
      others.length === 0 && isAmong(flowKey, ['StandardCryptoDeposit', 'StandardCryptoWithdrawal'])
    );
  },
};
