import { flow$ } from '@frontend/app-core';
import type { FuturesCall } from '@frontend/futures-handlers';
import {
  type FuturesV1Channel,
  subscribeToFuturesAccountFeed,
} from '@frontend/monorepo-websocket-legacy';
import { checkAnswer } from '@frontend/zweb-internal-handlers';
import { futuresStore$ } from '../../../markets/futures';
import { FuturesLogContext, getFuturesLogger } from '../logger';
import { futuresToken$ } from './futuresApiService';
import { loadFuturesAccountDetails } from './loadAccount';
import { isErrorFalsySession } from './sessionErrors';

const { isSignedIn } = futuresStore$;
const feedToken$ = flow$(() => (isSignedIn.get() ? futuresToken$.get()?.text : undefined));

const logger = getFuturesLogger(FuturesLogContext.AUTH);

/**
 * Follows a feed of whoever is signed in at the venue, which carries what the operation answers;
 * the returned function ends that.
 */
export function followAccountFeed<Own, Data>(
  feed: FuturesV1Channel,
  { row }: FuturesCall<Own, Data>,
  receive: (data: Data) => void,
): () => void {
  const subscription = subscribeToFuturesAccountFeed(feed, {
    readToken: feedToken$.peek,
    receive(message) {
      // What was on its way as the customer left is nobody's.
      if (!isSignedIn.peek()) return;
      const misfit = row.shape && checkAnswer(feed, row.shape, message);
      if (misfit === undefined) receive(message as Data);
      else logger.error('A futures feed cannot be read', new Error(feed + misfit));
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
