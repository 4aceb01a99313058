/*
 * Turns a funding method into a selectable list row, and turns a chosen row back into the state
 * patch that selects it. A row holds its methods under either data.sdkMethod or data.sdkMethods,
 * and the helpers tell the two shapes apart by which key is present. Rows for a concrete account
 * or card also put its ids into the patch, under the flow that reads them.
 */
import type { FundingSDKListItem, FundingSDKMethod, FundingSDKStatePatch } from '../types';
import { getIsMaxAccountLimitsReached, getMethodFirstInfoItem } from './linkedAccounts';

export function getFundingSDKListItemForSingleMethod(
  sdkMethod: FundingSDKMethod,
  selectedMethodName?: string,
  shouldCheckLimits?: boolean,
): FundingSDKListItem<'SingleMethod'>;
export function getFundingSDKListItemForSingleMethod(
  sdkMethod: FundingSDKMethod | undefined,
  selectedMethodName?: string,
  shouldCheckLimits?: boolean,
): FundingSDKListItem<'SingleMethod'> | undefined;
export function getFundingSDKListItemForSingleMethod(
  sdkMethod: FundingSDKMethod | undefined,
  selectedMethodName?: string,
  shouldCheckLimits = false,
): FundingSDKListItem<'SingleMethod'> | undefined {
  if (!sdkMethod) return undefined;
  // The result for disabled has three states: undefined means that the limits were not checked,
  // which differs from a checked false. The check reads only the method's first info item.
  return {
    type: 'SingleMethod',
    itemTitle: sdkMethod.texts.displayName,
    itemDescription: sdkMethod.texts.description,
    itemIcon: sdkMethod.icon,
    itemSupportUrl: sdkMethod.supportArticleURL,
    itemTags: sdkMethod.texts.tagsArr,
    selected: selectedMethodName === sdkMethod.name,
    disabled: shouldCheckLimits
      ? getIsMaxAccountLimitsReached(getMethodFirstInfoItem(sdkMethod)?.miscellaneous)
      : undefined,
    data: { sdkMethod },
  };
}

const getSDKMethods = ({ data }: FundingSDKListItem): FundingSDKMethod[] =>
  'sdkMethods' in data ? data.sdkMethods : [data.sdkMethod];

/**
 * Gives undefined for a row whose sdkMethods array is empty, hence the optional chaining in the
 * patch below.
 */
const getFirstSDKMethod = (item: FundingSDKListItem): FundingSDKMethod | undefined =>
  getSDKMethods(item)[0];

/** What choosing the row selects. A row that stands for several methods clears the method. */
function getSDKStatePatch(item: FundingSDKListItem): FundingSDKStatePatch {
  const first = getFirstSDKMethod(item);
  // Both keys are present even when their value is undefined, so spreading the patch overwrites an
  // older choice instead of leaving it. The network comes from the first method, also for a row of
  // several.
  const patch = {
    network: first?.crypto?.networkName,
    method: 'sdkMethod' in item.data ? first?.name : undefined,
  };
  switch (item.type) {
    case 'ManualTransferMethods':
      return { ...patch, fiatTransferType: item.data.transferType };
    case 'PlaidUSAccount': {
      const { sdkMethod, bank, account } = item.data;
      // The ids are filed under the method's own flowKey, not under a fixed name as in the PayPal
      // and card cases.
      return {
        ...patch,
        flowSpecific: {
          [sdkMethod.flowKey]: { itemId: bank.item_id, accountId: account.account_id },
        },
      };
    }
    case 'PayPalAccount':
      return {
        ...patch,
        flowSpecific: { PayPalDeposit: { accountId: item.data.account.account_id } },
      };
    case 'CreditCard':
      return {
        ...patch,
        flowSpecific: {
          CardPayDeposit: { selectedInstantMethodCardId: item.data.card.account_id },
        },
      };
    default:
      return patch;
  }
}

export const fundingSDKListItemHelpers = { getSDKMethods, getFirstSDKMethod, getSDKStatePatch };
