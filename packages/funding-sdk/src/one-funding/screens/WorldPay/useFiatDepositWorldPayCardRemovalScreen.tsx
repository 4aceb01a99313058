import { useAsyncMutex } from '@frontend/hooks';
import { useState } from 'react';
import { getCardName } from '../../../core/cards/cardLook';
import type { OneFundingScreenProps } from '../../../core/kit';
import { deleteCreditCard } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { useInvalidateFundingSDK } from '../../data';
import { useOneFundingDepComponents, useOneFundingRouteParams } from '../../data/context';
import {
  Body,
  useOneFundingLogger,
  useOneFundingScreenCommonCallbacks,
  useOneFundingSend,
} from '../shared';
import { useTranslation } from './texts';

export function useFiatDepositWorldPayCardRemovalScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const callbacks = useOneFundingScreenCommonCallbacks();
  const send = useOneFundingSend();
  const invalidate = useInvalidateFundingSDK();
  const { logErrorWithExtras } = useOneFundingLogger();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [hasFailed, setHasFailed] = useState(false);
  const { card } = useOneFundingRouteParams();

  async function remove() {
    if (!card) return;
    setHasFailed(false);
    try {
      await deleteCreditCard({ path: { cardId: card.account_id }, options: requestOptions });
      send({ type: 'SUCCESS' });
    } catch (error) {
      logErrorWithExtras(error, 'A card could not be removed');
      setHasFailed(true);
    }
    // After a lost answer the card may be gone all the same.
    void invalidate('LINKED_BANKS');
  }

  return {
    ...callbacks,
    title: t('OneFunding.WorldPay.Remove.Title'),
    subtitle: t('OneFunding.WorldPay.Remove.Text', { card: card ? getCardName(card) : '' }),
    bodyMiddleContent: hasFailed && (
      <Notification text={t('OneFunding.WorldPay.Remove.Failed')} tone="negative" />
    ),
    bodyBottomContent: (
      <Body.BottomButtonsGroup
        buttons={[
          {
            text: t('OneFunding.WorldPay.Remove.Button'),
            tone: 'negative',
            loading: isExecuting,
            onPress: () => void withMutex(remove),
          },
          { text: t('COMMON.CANCEL'), emphasis: 'none', onPress: callbacks.onBack },
        ]}
      />
    ),
  };
}
