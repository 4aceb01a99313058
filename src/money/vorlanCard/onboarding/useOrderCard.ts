import { useAsyncMutex } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { defineStoredValue } from '@frontend/storage';
import {
  getUserQardsCacheKeys,
  invalidateOperations,
  operationKeyPrefix,
} from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { randomUUID } from 'expo-crypto';
import { useEffect, useState } from 'react';
import { type CardStyle, mapVorlanCardStyleToApiVariant } from '../cardStyles';
import { getErrorKind, type VorlanCardOnboardingErrorKind } from './errors';
import { orderVirtualCardWithPolling } from './orderVirtualCardWithPolling';

/** Of an order whose end isn't known yet. Whatever is tried next goes on with it. */
const openOrder = defineStoredValue('vorlan-card-open-order', { default: '', owner: 'customer' });

export function useOrderCard({ hasCard }: { hasCard: boolean }) {
  const queryClient = useQueryClient();
  const { withMutex, isExecuting: isSubmitting } = useAsyncMutex();
  const [error, setError] = useState<VorlanCardOnboardingErrorKind>();
  const [isDone, setIsDone] = useState(false);

  // The answer may have been lost. Kept on, the order would pass for that of a later card.
  useEffect(() => {
    if (hasCard) openOrder.reset();
  }, [hasCard]);

  const order = (style: CardStyle) =>
    withMutex(async () => {
      setError(undefined);
      const nonce = openOrder.get() || randomUUID();
      openOrder.set(nonce);
      let failure: VorlanCardOnboardingErrorKind | undefined;
      try {
        const designVariant = mapVorlanCardStyleToApiVariant(style);
        await orderVirtualCardWithPolling({ designVariant, nonce });
        setIsDone(true);
      } catch (reason) {
        failure = getErrorKind(reason);
        getLogger('vorlan-card').warn('A card could not be ordered', { error: reason });
      }
      const isSettled = !failure || failure === 'orderRefused';
      if (isSettled && openOrder.get() === nonce) openOrder.reset();
      const queryKey = operationKeyPrefix(getUserQardsCacheKeys());
      if (!failure) {
        // Until it is read again, a list without the new card would offer to order another.
        void queryClient.resetQueries({ queryKey });
        return void invalidateOperations(queryClient, [queryKey]);
      }
      // A card that was made after all says more than the failure.
      await queryClient.invalidateQueries({ queryKey });
      setError(failure);
    });

  return { order, isSubmitting, error, isDone };
}
