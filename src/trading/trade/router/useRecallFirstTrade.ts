import { useEffect, useEffectEvent } from 'react';
import { useLastTrade } from '../orders/useLastTrade';
import { useHasMadeFirstTrade } from './useHasMadeFirstTrade';

/**
 * The device forgets a customer's trades at sign-out, and knows none of another's: the history does.
 * It is read as a trade begins, so that it is in before the order is.
 */
export function useRecallFirstTrade(): void {
  const { isFirstTrade, onFirstTrade } = useHasMadeFirstTrade();
  const { lastTrade, isLoading } = useLastTrade({ enabled: isFirstTrade });
  const recall = useEffectEvent(() => lastTrade && onFirstTrade());
  // Only the first reading counts: a later one may hold the very order that is being placed.
  useEffect(() => {
    if (!isLoading) recall();
  }, [isLoading]);
}
