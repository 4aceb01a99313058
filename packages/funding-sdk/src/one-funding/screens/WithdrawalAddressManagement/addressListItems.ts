/*
 * Turns the stored addresses into the grouped rows of the address list. Each address is matched to
 * its method by name, and its row carries both, so that whoever handles a press needs no second
 * lookup. Addresses waiting for approval are gathered in one last group, whatever their method.
 */
import { Wallet } from '@frontend/design-system-icons';
import type {
  FundingSDKAddress,
  FundingSDKGroupedListItems,
  FundingSDKListItem,
  FundingSDKMethod,
  FundingSDKPrivateStore,
} from '../../../core/types';
import { isGroupWithItems, maskAddress, v1Helpers } from '../../../core/utils';

type Source = Pick<
  FundingSDKPrivateStore,
  'sdkAddressesOfMethod' | 'sdkMethods' | 'selectedSDKAddress' | 'selectedSDKMethod'
>;

/**
 * A crypto address is masked and followed by its tag or memo; a bank account shows its bank and
 * last four characters, so 12345678 becomes •••• 5678. Missing parts leave no loose separator.
 */
function describe({ copyValue, models }: FundingSDKAddress, { crypto }: FundingSDKMethod): string {
  const { bank, tag, memo } = v1Helpers.getAddressInfoFields(models.address);
  const parts = crypto
    ? [maskAddress(copyValue), tag ?? memo]
    : [bank, `••••\u00a0${copyValue.slice(-4)}`];
  return parts.filter(Boolean).join(' · ');
}

/** A group for each method, the selected one first; then those that are not confirmed yet. */
export function getAddressListItems(
  { sdkAddressesOfMethod = [], sdkMethods = [], selectedSDKAddress, selectedSDKMethod }: Source,
  waiting: { title: string; tag: string },
): FundingSDKGroupedListItems {
  // Only an isVerified of exactly false means waiting; an address without the field is usable.
  // Waiting rows get a tag and are never marked as selected.
  const getRows = (sdkMethod: FundingSDKMethod, isUsable: boolean): FundingSDKListItem[] =>
    sdkAddressesOfMethod
      .filter(
        (each) => each.methodName === sdkMethod.name && (each.isVerified !== false) === isUsable,
      )
      .map((sdkAddress) => ({
        type: 'Address',
        itemTitle: sdkAddress.name ?? sdkAddress.copyValue,
        itemDescription: describe(sdkAddress, sdkMethod),
        itemIcon: sdkMethod.crypto
          ? { type: 'VDSIcon', vdsIcon: Wallet, circle: true }
          : sdkMethod.icon,
        itemTags: isUsable ? undefined : [{ text: waiting.tag, tone: 'warning' }],
        selected: isUsable && sdkAddress.uid === selectedSDKAddress?.uid,
        data: { sdkMethod, sdkAddress },
      }));

  // The selected method is taken out before it is put first, or its addresses would be listed
  // twice.
  const others = sdkMethods.filter(({ name }) => name !== selectedSDKMethod?.name);
  const methods = selectedSDKMethod ? [selectedSDKMethod, ...others] : others;
  return [
    ...methods.map((method) => ({
      groupTitle: method.crypto?.networkName ?? method.texts.displayName,
      items: getRows(method, true),
    })),
    { groupTitle: waiting.title, items: methods.flatMap((method) => getRows(method, false)) },
  ].filter(isGroupWithItems);
}
