/*
 * Lets the user choose the network for a crypto asset, below a hint worded for the funding mode.
 * The networks come from the store as list items, get a tag where delays are to be expected, and
 * are sent on by SELECT_SDK_LIST_ITEM when picked.
 */
import { getCommonAssetName } from '@frontend/formatting-core';
import { FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import { fundingSDKListItemHelpers } from '../../../core/utils';
import {
  useFundingSDKGroupedListItems,
  useFundingSDKState,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../context';
import { useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

export function useCryptoNetworkSelectionScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { SelectNetworkList, Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const isFocused = useIsFocused();
  // No key is given, so the whole state object comes back and the defaults cover a missing mode or
  // asset.
  const [{ mode = FundingMode.Deposit, asset = '' }] = useFundingSDKState(undefined, isFocused);
  // Only the first group is used, and without one networks is undefined. A tagged item is a copy
  // with the delay tag in front: tags of ["Low fee"] become ["Delays", "Low fee"].
  const networks = useFundingSDKGroupedListItems('NetworksOfAsset', isFocused)[0]?.items.map(
    (item) =>
      fundingSDKListItemHelpers.getFirstSDKMethod(item)?.consolidatedComponentStatus
        ? { ...item, itemTags: [t('OneFunding.NetworkSelection.Delays'), ...(item.itemTags ?? [])] }
        : item,
  );
  return {
    ...useOneFundingScreenCommonCallbacks(),
    title: t('OneFunding.NetworkSelection.Title'),
    bodyTopContent: (
      <Text tone="neutral" type="body2">
        {t(`OneFunding.NetworkSelection.Hint.${mode}`, { asset: getCommonAssetName(asset) })}
      </Text>
    ),
    bodyMiddleContent: (
      <SelectNetworkList
        isFullPage
        networks={networks}
        onSelect={(sdkListItem) => send({ type: 'SELECT_SDK_LIST_ITEM', sdkListItem })}
      />
    ),
  };
}
