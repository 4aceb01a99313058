import { getFuturesOpenPositions } from '@frontend/futures-handlers';
import { futuresPositions, futuresPositionsStore$, toPositionMap } from '../../../markets/futures';

/** Fails as the request fails; the positions known so far then stay. */
export async function loadFuturesPositions() {
  const { isLoading, positions } = futuresPositionsStore$;
  // A screen that shows positions already goes on doing so.
  isLoading.set(Object.keys(positions.peek()).length === 0);
  try {
    const { data } = await getFuturesOpenPositions();
    futuresPositions.updatePositions(data.openPositions && toPositionMap(data.openPositions));
    return data;
  } finally {
    isLoading.set(false);
  }
}
