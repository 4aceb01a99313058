/*
 * Shows the saved withdrawal addresses of the chosen method and turns what the customer does with
 * them into flow events. The base hook reads the store, builds the list items and holds the
 * handlers; the screen hook places them in a layout and wires a press on an item to onContinue.
 * The list component decides for itself between a placeholder, a failure notice and the searchable
 * list. A chosen address goes straight on unless it is marked as unverified, in which case an
 * approval or email step comes first.
 */
import type { OneFundingScreenProps, SDKGroupedListItemsProps } from '../../../core/kit';
import type { FundingSDKListItem } from '../../../core/types';
import {
  useFundingSDKPrivateStore,
  useIsFocused,
  useOneFundingDepComponents,
  useTryRefetchSDKQueries,
} from '../../context';
import { useOrganizationUser } from '../../data/account/useOrganizationUser';
import { useFundingSDKAddressesOfMethod } from '../../data/selection/selectionState';
import { Body, useOneFundingScreenCommonCallbacks, useOneFundingSend } from '../shared';
import { useSearchableSDKGroupedListItems } from '../shared/useSearchableSDKGroupedListItems';
import { getAddressListItems } from './addressListItems';
import { useTranslation } from './texts';

/**
 * Items of another type give undefined, which the handlers below must accept.
 */
const addressOf = (item: FundingSDKListItem) =>
  item.type === 'Address' ? item.data.sdkAddress : undefined;

/**
 * The text for an empty list comes from the caller because it depends on fiat or crypto.
 * Everything else in the props goes both to the search hook and to the list itself.
 */
function AddressList({ emptyText, ...list }: SDKGroupedListItemsProps & { emptyText: string }) {
  const { t } = useTranslation();
  const { Notification, SDKGroupedListItems, SearchInput, SkeletonItem, Text } =
    useOneFundingDepComponents();
  // Undefined means the addresses have not arrived. An empty list counts as arrived and leads to
  // the empty text, not to the placeholder.
  const hasArrived = useFundingSDKAddressesOfMethod() !== undefined;
  const retry = useTryRefetchSDKQueries();
  const { searchEnabled, searchQuery, setSearchQuery, filteredSDKGroupedListItems } =
    useSearchableSDKGroupedListItems(list);

  // A missing retry is read as still loading, a present one as a failed load that can be tried
  // again. These returns stay below the hooks, so that each render calls the same hooks in the
  // same order.
  if (!hasArrived && !retry) return <SkeletonItem height={144} width="100%" />;
  if (!hasArrived) {
    return (
      <Notification
        buttonPropsList={[{ text: t('COMMON.RETRY'), onPress: retry }]}
        text={t('OneFunding.Addresses.LoadFailed')}
        tone="negative"
      />
    );
  }
  // A typed query keeps the search field visible even when search is no longer enabled, so the
  // customer can still clear it. With no items left, the query "abc" gives the no-match text
  // naming it, and an empty query gives emptyText. An undefined list shows neither.
  return (
    <>
      {(searchEnabled || searchQuery !== '') && (
        <SearchInput
          onChange={setSearchQuery}
          placeholder={t('OneFunding.Addresses.Search')}
          value={searchQuery}
        />
      )}
      <SDKGroupedListItems {...list} sdkGroupedListItems={filteredSDKGroupedListItems} />
      {filteredSDKGroupedListItems?.length === 0 && (
        <Text textAlign="center" tone="neutral" type="body2">
          {searchQuery ? t('OneFunding.Addresses.NoMatch', { query: searchQuery }) : emptyText}
        </Text>
      )}
    </>
  );
}

export function useWithdrawalAddressSelectionScreenBase() {
  const { t } = useTranslation();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const store = useFundingSDKPrivateStore(undefined, useIsFocused());
  const { isOrgUser } = useOrganizationUser('withdrawal_address');
  // Used as the ending of text keys, such as Select_fiat or Empty_crypto. With no selected asset
  // it is 'crypto'.
  const kind = store.selectedSDKAsset?.isFiat ? 'fiat' : 'crypto';

  // The event type doubles as the action's id, so the two actions stay distinct without a separate
  // key.
  const toAction = (type: 'EDIT_ADDRESS' | 'DELETE_ADDRESS', label: string) => ({
    id: type,
    label,
    eventHandler: (item: FundingSDKListItem) =>
      send({ type, routeParams: { sdkAddress: addressOf(item) } }),
  });

  // Just an explicit false holds an address back; an undefined isVerified passes as verified. For
  // false, an organization user is sent to PENDING_APPROVAL and anyone else to CONFIRM_EMAIL with
  // the address. An item without address models sends nothing.
  function onContinue(item: FundingSDKListItem) {
    const { isVerified, models } = addressOf(item) ?? {};
    if (!models) return;
    if (isVerified !== false)
      send({ type: 'SELECT_ADDRESS_BY_MODEL', addressModel: models.address });
    else if (isOrgUser) send({ type: 'PENDING_APPROVAL' });
    else send({ type: 'CONFIRM_EMAIL', data: { address: models.address } });
  }

  return {
    titleSelectAddress: t(`OneFunding.Addresses.Select_${kind}`),
    ctaAddAddress: t(`OneFunding.Addresses.Add_${kind}`),
    sdkGroupedListItems: getAddressListItems(store, {
      title: t('OneFunding.Addresses.Waiting'),
      tag: t(isOrgUser ? 'OneFunding.Addresses.NeedsApproval' : 'OneFunding.Addresses.NeedsEmail'),
    }),
    onAddAddress: () => send({ type: 'ADD_ADDRESS' }),
    onContinue,
    onBack,
    // The caller supplies the items and the press handler. The empty text and the edit and delete
    // actions come after the spread, so they win over any the caller passes.
    getBodyMiddleContent: (list: SDKGroupedListItemsProps) => (
      <AddressList
        {...list}
        emptyText={t(`OneFunding.Addresses.Empty_${kind}`)}
        itemActions={[
          toAction('EDIT_ADDRESS', t(`OneFunding.Addresses.Edit_${kind}`)),
          toAction('DELETE_ADDRESS', t('OneFunding.Addresses.Delete')),
        ]}
      />
    ),
  };
}

export function useWithdrawalAddressSelectionScreen(): OneFundingScreenProps {
  const { sdkGroupedListItems, onContinue, ...base } = useWithdrawalAddressSelectionScreenBase();
  const { onClose } = useOneFundingScreenCommonCallbacks();
  return {
    hasInputs: false,
    title: base.titleSelectAddress,
    onBack: base.onBack,
    onClose,
    bodyMiddleContent: (
      <Body.MiddleLayout topContentEmpty>
        {base.getBodyMiddleContent({ sdkGroupedListItems, onItemPress: onContinue })}
      </Body.MiddleLayout>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        emphasis="medium"
        onPress={base.onAddAddress}
        size="lg"
        text={base.ctaAddAddress}
      />
    ),
  };
}
