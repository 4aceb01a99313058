/*
 * Two hooks offer links that started the app to openInitialURL, each once it is enabled. One asks
 * the support desk for its link, the other watches pendingAttributionLink$, which holds its link
 * until a ready customer has had it offered.
 */
import { useObserved } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { getInitialUrl } from '@frontend/support-center-mobile';
import { useEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import {
  isCustomerReadyForLinks,
  type LinkState,
  openInitialURL,
  pendingAttributionLink$,
} from '../../base/deeplinks';

const logger = getLogger('router');

export function useSupportStartupLink({ enabled }: { enabled: boolean }): void {
  const store = useStore<LinkState>();
  useEffect(() => {
    if (!enabled) return;
    getInitialUrl().then(
      (deepLink) => {
        if (deepLink) void openInitialURL({ deepLink, state: store.getState() });
      },
      (error) => logger.warn('The support desk’s link could not be read', { error }),
    );
  }, [enabled, store]);
}

/** Like any link that starts the app, it is tried again once the customer is there. */
export function useAttributionStartupLink({ enabled }: { enabled: boolean }): void {
  const store = useStore<LinkState>();
  const isCustomerReady = useSelector(isCustomerReadyForLinks);
  const deepLink = useObserved(pendingAttributionLink$);
  useEffect(() => {
    if (!enabled || !deepLink) return;
    // The state is read when the timer fires, and the cleanup cancels an offer whose inputs have
    // changed before that.
    const timer = setTimeout(() => {
      void openInitialURL({ deepLink, state: store.getState() });
      // Kept while the customer is not ready: the change of isCustomerReady then runs the effect
      // again.
      if (isCustomerReady) pendingAttributionLink$.set(undefined);
    }, 0);
    return () => clearTimeout(timer);
  }, [enabled, deepLink, isCustomerReady, store]);
}
