import {
  type FuturesV1Channel,
  type SocketMessage,
  subscribeToFuturesAccountFeed,
} from '@frontend/monorepo-websocket-legacy';
import { readFuturesToken } from './futuresApiService';
import { futuresStore$ } from './futuresStore';

const { isSignedIn } = futuresStore$;

/** Follows a feed of whoever is signed in at the venue; the returned function ends that. */
export function followAccountFeed(
  feed: FuturesV1Channel,
  receive: (message: SocketMessage) => void,
): () => void {
  const subscription = subscribeToFuturesAccountFeed(
    feed,
    () => (isSignedIn.peek() ? readFuturesToken() : undefined),
    (message) => {
      // What was on its way as the customer left is nobody's.
      if (isSignedIn.peek()) receive(message);
    },
  );
  const endSignIns = isSignedIn.subscribe(subscription.renew);
  return () => {
    endSignIns();
    subscription.close();
  };
}
