/*
 * Asks the customer to confirm the removal of a card, then removes it and reports SUCCESS to the
 * flow. The card arrives as a route parameter, and the shared removal screen supplies the layout
 * and calls remove.
 */
import { useQueryClient } from '@tanstack/react-query';
import { removeCard } from '../../../cards/cardList';
import { getCardName } from '../../../cards/cardLook';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useFundingSelectedSDKMethod, useOneFundingRouteParams } from '../../context';
import { useInvalidateFundingSDK } from '../../data';
import { useOneFundingSend, useRemovalScreen } from '../shared';
import { useTranslation } from './texts';

export function useFiatDepositWorldPayCardRemovalScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const invalidate = useInvalidateFundingSDK();
  const queryClient = useQueryClient();
  const { card } = useOneFundingRouteParams();
  // Its display name stands in for the card in the subtitle when there is no card or the card's
  // name is empty.
  const sdkMethod = useFundingSelectedSDKMethod();
  return useRemovalScreen({
    title: t('OneFunding.WorldPay.Remove.Title'),
    subtitle: t('OneFunding.WorldPay.Remove.Text', {
      card: (card && getCardName(card)) || (sdkMethod?.texts.displayName ?? ''),
    }),
    buttonText: t('OneFunding.WorldPay.Remove.Button'),
    describeFailure: () => t('OneFunding.WorldPay.Remove.Failed'),
    async remove() {
      if (!card) return;
      // The linked banks are invalidated whether or not the removal worked, without waiting for
      // the result. A rejection still passes through finally, so SUCCESS is not sent.
      await removeCard(queryClient, card.account_id).finally(() => void invalidate('LINKED_BANKS'));
      send({ type: 'SUCCESS' });
    },
  });
}
