import { flow$ } from '@frontend/app-core';
import {
  type FuturesV1Channel,
  type SocketMessage,
  subscribeToFuturesAccountFeed,
} from '@frontend/monorepo-websocket-legacy';
import { futuresToken$ } from './futuresApiService';
import { futuresStore$ } from './futuresStore';
import { loadFuturesAccountDetails } from './loadAccount';
import { isErrorFalsySession } from './sessionErrors';

const { isSignedIn } = futuresStore$;
const feedToken$ = flow$(() => (isSignedIn.get() ? futuresToken$.get()?.text : undefined));

/** Follows a feed of whoever is signed in at the venue; the returned function ends that. */
export function followAccountFeed(
  feed: FuturesV1Channel,
  receive: (message: SocketMessage) => void,
): () => void {
  const subscription = subscribeToFuturesAccountFeed(feed, {
    readToken: feedToken$.peek,
    receive(message) {
      // What was on its way as the customer left is nobody's.
      if (isSignedIn.peek()) receive(message);
    },
    refuse(message) {
      // Any reading renews a session that has ended, or gives it up.
      if (!isSignedIn.peek() || !isErrorFalsySession({ message })) return;
      void loadFuturesAccountDetails().catch(() => undefined);
    },
  });
  const endTokens = feedToken$.subscribe(subscription.renew);
  return () => {
    endTokens();
    subscription.close();
  };
}
