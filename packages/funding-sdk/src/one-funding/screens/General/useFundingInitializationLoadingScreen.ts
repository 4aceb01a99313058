/*
 * Watches the first queries while the loading screen shows, and moves the flow on where waiting
 * would not help. One effect opens the list of assets when the gate says no; the other judges the
 * private store at once and after each change, and sends an error or starts a timer for a warning.
 * A start that succeeds sends nothing from here.
 */
import { getLogger } from '@frontend/logger';
import { useEffect } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKPrivateStore } from '../../../core/types';
import { useFundingSDKContext } from '../../context';
import { useIsFundingQueriesEnabled } from '../../data/queryGate/useIsFundingQueriesEnabled';
import { judgeStart, useLoadingScreenProps, useOneFundingSend } from '../shared';

const logger = getLogger('FundingInitializationLoadingScreen');

const STUCK_AFTER_MS = 1000;

export function useFundingInitializationLoadingScreen(): OneFundingScreenProps {
  const { sdkPrivateStoreRef } = useFundingSDKContext();
  const send = useOneFundingSend();
  const gate = useIsFundingQueriesEnabled();
  // A gate that is still loading or has failed is not a no; only a settled false is.
  const mayNotFund = gate.isSuccess.ALL && gate.data === false;

  // No asset will ever arrive: their list says why.
  useEffect(() => {
    if (mayNotFund) send({ type: 'LIST_ASSETS' });
  }, [mayNotFund, send]);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    function watch({ sdkQueries }: FundingSDKPrivateStore) {
      // Each change starts the wait anew, so the warning means 1000 ms without a change after
      // loading had finished.
      clearTimeout(timer);
      const verdict = judgeStart(sdkQueries);
      if (verdict === 'failed') {
        send({ type: 'ERROR', routeParams: { error: sdkQueries.error.ANY } });
      } else if (verdict === 'loaded') {
        timer = setTimeout(() => {
          logger.warn(
            'Loading is finished, and no errors detected, but loading screen is still rendered',
          );
        }, STUCK_AFTER_MS);
      }
    }
    // A query may have failed while this screen's code was on its way.
    watch(sdkPrivateStoreRef.current);
    const unsubscribe = sdkPrivateStoreRef.subscribe(watch);
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [sdkPrivateStoreRef, send]);

  return useLoadingScreenProps();
}
