import { Context } from '@frontend/cts-core';
import { useEffect } from 'react';

export const FEATURE = 'perpetuals';

/** Trades that this screen makes on the way to an order count as the order's. */
export function useCtsSegmentation(): void {
  useEffect(() => {
    Context.setFallbackValues({ feature: FEATURE });
    return () => Context.setFallbackValues(undefined);
  }, []);
}
