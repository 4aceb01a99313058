/*
 * Lets the customer pay with a saved card, remove one or start adding another. The cards come from
 * the payment method entry in the store and are turned into a single group of list items; choosing
 * one patches the flow state and sends NEXT. The screen keeps three cases apart: cards still
 * loading, cards that could not be loaded, and a customer who has none.
 */
import type { InstantPayAccount } from '@frontend/zweb-internal-handlers';
import { getCardName } from '../../../cards/cardLook';
import { cardTexts } from '../../../cards/texts';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKListItem } from '../../../core/types';
import { fundingSDKListItemHelpers } from '../../../core/utils';
import { CARD_ICON } from '../../../core/utils/cardIcon';
import {
  useFundingSDKPrivateStore,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
} from '../../context';
import {
  Body,
  InfoMessage,
  OtherWays,
  useLoadingScreenProps,
  useOneFundingLogger,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from '../shared';
import { useCatchInstantMethodsFetchingError, useGetAddressLabel } from './cards';
import { useTranslation } from './texts';

/**
 * Gives an empty array, not an empty group, when there is no card or no selected method. The
 * screen relies on this when it tests groups.length.
 */
function useCardGroups(cards: readonly InstantPayAccount[]) {
  const { t } = useTranslation();
  const sdkMethod = useFundingSelectedSDKMethod();
  const getAddressLabel = useGetAddressLabel();
  if (!sdkMethod || cards.length === 0) return [];
  // An expired card stays in the list with a tag but is disabled. The method's display name stands
  // in for an empty card name. Each item carries its method and card, which the handlers below
  // need.
  const items = cards.map(
    (card): FundingSDKListItem => ({
      type: 'CreditCard',
      itemTitle: getCardName(card) || sdkMethod.texts.displayName,
      itemDescription: getAddressLabel(card),
      itemIcon: CARD_ICON,
      itemTags: card.expired
        ? [{ text: t('OneFunding.WorldPay.Cards.Expired'), tone: 'negative' }]
        : undefined,
      disabled: card.expired,
      data: { sdkMethod, card },
    }),
  );
  return [{ groupTitle: '', items }];
}

export function useFiatDepositWorldPayCardSelectionScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const common = cardTexts.useTranslation();
  const { Notification, SDKGroupedListItems, Text } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const callbacks = useOneFundingScreenCommonCallbacks();
  const loading = useLoadingScreenProps();
  const { logErrorWithExtras } = useOneFundingLogger();
  useCatchInstantMethodsFetchingError((context, type, error) =>
    logErrorWithExtras(error, `${context}: ${type}`),
  );
  const { sdkPaymentMethodForAsset: payment, sdkQueries } = useFundingSDKPrivateStore();
  const groups = useCardGroups(payment?.cards ?? []);
  // Stands below all hooks so that their order does not change once loading ends. The callbacks
  // are spread last and replace any the loading screen brings along.
  if (sdkQueries.isLoading.instantMethods) return { ...loading, ...callbacks };

  // Without a card, there may be no entry for the currency.
  const areCardsKnown = Boolean(payment) || sdkQueries.isSuccess.instantMethods;
  // Just an explicit false counts as full. With no payment entry or no add_cards value, adding
  // stays possible as far as this check goes.
  const isFull = payment?.models.paymentMethod.add_cards?.enabled === false;
  // The patch derived from the item goes out with NEXT, so the selection and the step change
  // together.
  const choose = (item: FundingSDKListItem) =>
    send({ type: 'NEXT', data: fundingSDKListItemHelpers.getSDKStatePatch(item) });
  // The type check narrows the item to one that has a card; for other types nothing is sent.
  const remove = (item: FundingSDKListItem) =>
    item.type === 'CreditCard' &&
    send({ type: 'DELETE_ADDRESS', routeParams: { card: item.data.card } });
  // After a failed load with no entry, the notice shows alone: the middle stays empty and the add
  // button is disabled, since it is unknown whether the customer has cards. If an entry is there
  // in spite of the error, the notice and the cards show together. After a successful load with no
  // entry, the empty message appears and the add button is enabled with high emphasis.
  return {
    ...callbacks,
    title: t('OneFunding.WorldPay.Cards.Title'),
    bodyTopContent: sdkQueries.isError.instantMethods && (
      <Notification
        buttonPropsList={[
          { text: t('COMMON.RETRY'), onPress: () => sdkQueries.refetch.instantMethods?.() },
        ]}
        text={t('OneFunding.WorldPay.Cards.NotLoaded')}
        tone="negative"
      />
    ),
    bodyMiddleContent:
      groups.length > 0 ? (
        <SDKGroupedListItems
          itemActions={[
            { id: 'remove', label: t('OneFunding.WorldPay.Remove.Button'), eventHandler: remove },
          ]}
          onItemPress={choose}
          sdkGroupedListItems={groups}
        />
      ) : (
        areCardsKnown && (
          <InfoMessage
            icon={CARD_ICON}
            text={t('OneFunding.WorldPay.Cards.EmptyText')}
            title={t('OneFunding.WorldPay.Cards.Empty')}
          />
        )
      ),
    bodyBottomContent: (
      <>
        {isFull && (
          <Text textAlign="center" tone="neutral" type="body3">
            {t('OneFunding.WorldPay.Cards.Full')}
          </Text>
        )}
        <Body.BottomButton
          disabled={isFull || !areCardsKnown}
          emphasis={groups.length > 0 ? 'medium' : 'high'}
          onPress={() => send({ type: 'ADD_ADDRESS' })}
          text={common.t('ADD_CARD.TITLE')}
        />
        <OtherWays />
      </>
    ),
  };
}
