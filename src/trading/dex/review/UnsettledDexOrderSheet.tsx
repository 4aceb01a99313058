/*
 * Tells the customer how an order left open has ended. It follows the stored order by the same
 * followOrder rules as the review screen, and UnsettledSheet does the showing.
 */
import { useMoneyAction } from '@frontend/money-action';
import { callbackOf, useOptionalRoute, useRouteParams } from '../../../base/navigation';
import { UnsettledSheet } from '../../../components/UnsettledSheet';
import { useTranslation } from '../texts';
import { openDexOrders } from './openDexOrders';
import { followOrder, type OrderInput, type PlacedOrder } from './orderOutcome';
import { type SentOrder, unsettledDexOrder } from './unsettledDexOrder';

export function UnsettledDexOrderSheet() {
  const { t } = useTranslation();
  const onClosed = callbackOf(useRouteParams<'UnsettledDexOrderSheet'>()?.onClosed);
  const tokenId = unsettledDexOrder.get()?.tokenId;
  // The way to the orders is offered if the token is known and the app has the DexAsset route,
  // which openDexOrders pushes.
  const isTokenOffered = useOptionalRoute('DexAsset') !== undefined;
  const action = useMoneyAction<OrderInput, PlacedOrder, SentOrder>({
    ...followOrder,
    // Places nothing: this action is here to follow an order already sent, through readStatus.
    submit: async () => ({ status: 'pending' }),
  });
  return (
    <UnsettledSheet
      action={action}
      historyText={t('DEX.UNSETTLED.HISTORY')}
      isUnsettled={() => unsettledDexOrder.get() !== null}
      onClosed={() => onClosed()}
      openHistory={tokenId && isTokenOffered ? () => openDexOrders(tokenId) : undefined}
      tell={(topic) => ({
        title: t(`DEX.UNSETTLED.${topic}.TITLE`),
        body: t(`DEX.UNSETTLED.${topic}.BODY`),
      })}
    />
  );
}
