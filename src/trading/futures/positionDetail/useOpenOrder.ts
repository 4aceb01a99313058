import { useTap } from '@frontend/app-core';
import type { FuturesInstrument } from '@frontend/futures-handlers';
import { useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import { hasFuturesSessionEnded$, useConsumerFuturesOnboarding } from '../../../markets/futures';

import { useOrderPrerequisities } from '../orders/prerequisites';

interface Wish {
  side: 'buy' | 'sell';
  /** The price that a prediction is about. */
  target?: number;
}

/** Leads to an order for the contract: the first time, by way of the terms. */
export function useOpenOrder(instrument: FuturesInstrument | undefined) {
  const navigation = useRootNavigation();
  const openEntry = useOptionalRoute('FuturesOrderEntry');
  const { isComplete: hasAccepted } = useConsumerFuturesOnboarding();
  // Without a session, nobody knows of an account with its terms, nor of a position there.
  const isOutOfReach = useTap(hasFuturesSessionEnded$);
  const { handlePrerequisites } = useOrderPrerequisities(
    instrument && { asset: instrument.base },
    instrument,
  );
  if (!openEntry || !instrument || isOutOfReach) return undefined;
  return (wish: Wish) => {
    const order = { ticker: instrument.symbol, ...wish };
    const proceed = () =>
      hasAccepted ? openEntry(order) : navigation.navigate('FuturesTermsSheet', order);
    if (handlePrerequisites(true, proceed)) proceed();
  };
}
