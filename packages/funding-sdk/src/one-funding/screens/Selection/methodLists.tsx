/*
 * Builds the screens on which the user picks a payment method, for crypto, for fiat and for fiat
 * transfers. Each exported hook only decides how the methods are grouped, then hands the groups to
 * useListScreen, which supplies the title, the list and the actions around it. Picking an entry
 * sends the same SELECT_SDK_LIST_ITEM event on all three, so what follows is decided by whatever
 * handles that event. The groupings depend on choices already in the store, such as the network or
 * the transfer type.
 */
import { FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKGroupedListItems, FundingSDKListItem } from '../../../core/types';
import {
  fundingSDKListItemHelpers,
  getFundingSDKGroupedListItemsForAllMethodsFlat,
  getFundingSDKGroupedListItemsForFiatNetworksOfTransferTypeGroupedByGeo,
  getFundingSDKGroupedListItemsForManualTransferMethods,
  getFundingSDKGroupedListItemsForMethodsOfNetwork,
} from '../../../core/utils';
import {
  useFundingSDKGroupedListItems,
  useFundingSDKMethods,
  useFundingSDKPrivateStore,
  useFundingSDKTranslation,
  useFundingSelectedSDKAsset,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../context';
import { markRecommendedSDKListItemViaPredicates } from '../../data/selection/listItemTags';
import { selectionTexts } from '../../data/selection/texts';
import {
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
  useOtherWays,
  useTrackMissingProcessingTime,
} from '../shared';
import { useNavigateDepositsLimits } from '../shared/useNavigateDepositsLimits';
import { useTranslation } from './texts';

/**
 * Being a hook, it has to be called once on every render, so callers choose between groupings
 * inside its argument and not between calls.
 */
function useListScreen(groups: FundingSDKGroupedListItems): OneFundingScreenProps {
  const { t } = useTranslation();
  const { SDKGroupedListItems } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const asset = useFundingSelectedSDKAsset(useIsFocused());
  useTrackMissingProcessingTime(useFundingSDKMethods(useIsFocused()));
  const showLimits = useNavigateDepositsLimits();
  // The const assertion keeps emphasis as the literal 'none' instead of widening it to string.
  const limits = {
    text: t('OneFunding.MethodSelection.Limits'),
    emphasis: 'none',
    onPress: showLimits,
  } as const;
  // Also called for crypto, as a hook must be, but its result is shown only for a fiat asset. The
  // link to the limits is narrower still: it needs a fiat asset and a deposit.
  const otherWays = useOtherWays({ hasMethods: true });
  return {
    ...useOneFundingScreenCommonCallbacks(),
    title: t('OneFunding.MethodSelection.Title'),
    bodyMiddleContent: (
      <SDKGroupedListItems
        groupActions={asset?.isFiat && asset.mode === FundingMode.Deposit ? [limits] : undefined}
        onItemPress={(sdkListItem) => send({ type: 'SELECT_SDK_LIST_ITEM', sdkListItem })}
        sdkGroupedListItems={groups}
      />
    ),
    bodyBottomContent: asset?.isFiat && otherWays,
  };
}

export function useCryptoMethodSelectionScreen() {
  // The empty default lets the grouping helpers run before there are any methods.
  const { sdkMethods = [], basePublicStore } = useFundingSDKPrivateStore(undefined, useIsFocused());
  const { network, method } = basePublicStore;
  // With a network chosen, only the methods of that network are listed; without one, all methods
  // come as a flat list.
  return useListScreen(
    network
      ? getFundingSDKGroupedListItemsForMethodsOfNetwork(network, sdkMethods, method)
      : getFundingSDKGroupedListItemsForAllMethodsFlat(sdkMethods, method),
  );
}

/**
 * Looks at the first method of an entry only, so an entry that bundles several is judged by that
 * one.
 */
const isNew = (item: FundingSDKListItem) =>
  fundingSDKListItemHelpers.getFirstSDKMethod(item)?.flowKey === 'PlaidUSWithdrawalRTP';

export function useFiatMethodSelectionScreen() {
  const { t } = selectionTexts.useTranslation();
  // The mapping below copies each group and replaces only its items, so the groups from the store
  // hook are not changed in place.
  const groups = useFundingSDKGroupedListItems(
    'FiatMethodsOrTransferTypesWithRecommendation',
    useIsFocused(),
  );
  // The group's title says already what is recommended.
  return useListScreen(
    groups.map((group) => ({
      ...group,
      items: markRecommendedSDKListItemViaPredicates(group.items, t, [isNew]),
    })),
  );
}

export function useFiatTransferMethodSelectionScreen() {
  const { t } = useFundingSDKTranslation();
  const { sdkMethods = [], basePublicStore } = useFundingSDKPrivateStore(undefined, useIsFocused());
  const { fiatTransferType, method } = basePublicStore;
  // A chosen transfer type narrows the list to the fiat networks of that type, grouped by
  // geography; without one, the manual transfer methods are listed.
  return useListScreen(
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
