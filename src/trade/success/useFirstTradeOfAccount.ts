import { useEffect, useEffectEvent } from 'react';
import { useLastTrade } from '../orders/useLastTrade';
import { useHasMadeFirstTrade } from '../router/useHasMadeFirstTrade';

/** The device forgets a customer's trades at sign-out, and knows none of another's: the history does. */
export function useFirstTradeOfAccount() {
  const firstTrade = useHasMadeFirstTrade();
  const { lastTrade, isLoading } = useLastTrade({ enabled: firstTrade.isFirstTrade });
  const recall = useEffectEvent(() => lastTrade && firstTrade.onFirstTrade());
  // Only the first reading counts: a later one may hold the very order that is being placed.
  useEffect(() => {
    if (!isLoading) recall();
  }, [isLoading]);
  return firstTrade;
}
