import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKGroupedListItems } from '../../../core/types';
import {
  getFundingSDKGroupedListItemsForAllMethodsFlat,
  getFundingSDKGroupedListItemsForFiatNetworksOfTransferTypeGroupedByGeo,
  getFundingSDKGroupedListItemsForManualTransferMethods,
  getFundingSDKGroupedListItemsForMethodsOfNetwork,
} from '../../../core/utils';
import {
  useFundingSDKGroupedListItems,
  useFundingSDKPrivateStore,
  useFundingSDKTranslation,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../data/context';
import { useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { useTranslation } from './texts';

function useListScreen(
  list: 'NetworkSelection' | 'MethodSelection',
  groups: FundingSDKGroupedListItems,
): OneFundingScreenProps {
  const { t } = useTranslation();
  const { SDKGroupedListItems } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  return {
    ...useOneFundingScreenCommonCallbacks(),
    title: t(`OneFunding.${list}.Title`),
    bodyMiddleContent: (
      <SDKGroupedListItems
        onItemPress={(sdkListItem) => send({ type: 'SELECT_SDK_LIST_ITEM', sdkListItem })}
        sdkGroupedListItems={groups}
      />
    ),
  };
}

export const useCryptoNetworkSelectionScreen = () =>
  useListScreen(
    'NetworkSelection',
    useFundingSDKGroupedListItems('NetworksOfAsset', useIsFocused()),
  );

export function useCryptoMethodSelectionScreen() {
  const { sdkMethods = [], basePublicStore } = useFundingSDKPrivateStore(undefined, useIsFocused());
  const { network, method } = basePublicStore;
  return useListScreen(
    'MethodSelection',
    network
      ? getFundingSDKGroupedListItemsForMethodsOfNetwork(network, sdkMethods, method)
      : getFundingSDKGroupedListItemsForAllMethodsFlat(sdkMethods, method),
  );
}

export const useFiatMethodSelectionScreen = () =>
  useListScreen(
    'MethodSelection',
    useFundingSDKGroupedListItems('FiatMethodsOrTransferTypesWithRecommendation', useIsFocused()),
  );

export function useFiatTransferMethodSelectionScreen() {
  const { t } = useFundingSDKTranslation();
  const { sdkMethods = [], basePublicStore } = useFundingSDKPrivateStore(undefined, useIsFocused());
  const { fiatTransferType, method } = basePublicStore;
  return useListScreen(
    'MethodSelection',
    fiatTransferType
      ? getFundingSDKGroupedListItemsForFiatNetworksOfTransferTypeGroupedByGeo(
          sdkMethods,
          method,
          fiatTransferType,
          t,
        )
      : getFundingSDKGroupedListItemsForManualTransferMethods(sdkMethods, method, t),
  );
}
