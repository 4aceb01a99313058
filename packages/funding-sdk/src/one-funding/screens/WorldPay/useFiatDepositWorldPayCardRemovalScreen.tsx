import { getCardName } from '../../../cards/cardLook';
import type { OneFundingScreenProps } from '../../../core/kit';
import { deleteCreditCard } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useOneFundingRouteParams } from '../../context';
import { useInvalidateFundingSDK } from '../../data';
import { useOneFundingSend, useRemovalScreen } from '../shared';
import { useTranslation } from './texts';

export function useFiatDepositWorldPayCardRemovalScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const send = useOneFundingSend();
  const invalidate = useInvalidateFundingSDK();
  const { card } = useOneFundingRouteParams();
  return useRemovalScreen({
    title: t('OneFunding.WorldPay.Remove.Title'),
    subtitle: t('OneFunding.WorldPay.Remove.Text', { card: card ? getCardName(card) : '' }),
    buttonText: t('OneFunding.WorldPay.Remove.Button'),
    describeFailure: () => t('OneFunding.WorldPay.Remove.Failed'),
    async remove() {
      if (!card) return;
      // After a lost answer the card may be gone all the same.
      await deleteCreditCard({
        path: { cardId: card.account_id },
        options: requestOptions,
      }).finally(() => void invalidate('LINKED_BANKS'));
      send({ type: 'SUCCESS' });
    },
  });
}
