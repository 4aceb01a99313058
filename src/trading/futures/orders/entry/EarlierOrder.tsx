/*
 * Settles an order left open earlier before the customer goes on to a new one. While the venue can
 * be reached, it resumes that order and shows a spinner until one of three outcomes is there.
 * Continuing clears the order and tells the caller whether it had succeeded.
 */
import { useTap } from '@frontend/app-core';
import { CheckCircle, Warning } from '@frontend/design-system-icons';
import {
  Layout,
  LoadingSpinner,
  Screen,
  StateMessage,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useEffectEvent } from 'react';
import { useRootNavigation } from '../../../../base/navigation';
import { futuresStore$, hasFuturesSessionEnded$ } from '../../../../markets/futures';

import { StatusNotice } from '../../status/StatusNotice';
import { useOrderGroup } from '../placement';
import { useTranslation } from '../texts';

const GROWING = { flexGrow: 1 };
/**
 * Any state not listed here counts as still being checked. The values become part of the text
 * keys: "failed" leads to FUTURES.EARLIER_ORDER.REFUSED.TITLE.
 */
const KINDS = { succeeded: 'DONE', failed: 'REFUSED', unknown: 'UNKNOWN' } as const;

/**
 * Before a new order, the customer hears how the one ended that they left while it was open. Nobody
 * is held back for good by an order that never reached the venue.
 */
export function EarlierOrder({ onContinue }: { onContinue: (hasSucceeded: boolean) => void }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { state, resume, reset } = useOrderGroup();
  // An effect event calls the latest resume without being a dependency, so a new function on a
  // render doesn't ask again.
  const find = useEffectEvent(() => void resume());
  const isSignedIn = useTap(futuresStore$.isSignedIn);
  const isOutOfReach = useTap(hasFuturesSessionEnded$) && !isSignedIn;
  // Runs on mount, and again when the venue comes back into reach, as after a new sign-in.
  useEffect(() => {
    if (!isOutOfReach) find();
  }, [isOutOfReach]);
  // The old outcome is cleared before the caller moves on, so that it doesn't meet the next order.
  // An unknown or failed one is passed on as false.
  const goOn = () => {
    reset();
    onContinue(state.status === 'succeeded');
  };
  const kind = state.status in KINDS && KINDS[state.status as keyof typeof KINDS];
  // A lost session doesn't undo an outcome that is already certain, so DONE and REFUSED still
  // show. UNKNOWN gives way to the status notice.
  const isKnown = kind === 'DONE' || kind === 'REFUSED';
  return (
    <Screen
      hasSafeArea
      header={<Screen.NavBar onClose={navigation.goBack} />}
      spacingHorizontal={5}
      testID="EarlierFuturesOrder"
    >
      {isOutOfReach && !isKnown ? (
        // The venue can't be asked, so nothing is known of the order.
        <StatusNotice isInset />
      ) : kind ? (
        <StateMessage
          action={{ text: t('FUTURES.EARLIER_ORDER.CONTINUE'), onPress: goOn }}
          body={t(`FUTURES.EARLIER_ORDER.${kind}.BODY`)}
          mark={
            kind === 'DONE'
              ? { icon: CheckCircle, tone: 'positive' }
              : { icon: Warning, tone: 'warning' }
          }
          size="screen"
          style={GROWING}
          title={t(`FUTURES.EARLIER_ORDER.${kind}.TITLE`)}
        />
      ) : (
        <Layout align="center" flex gap={4} justify="center">
          <LoadingSpinner size="lg" />
          <Text accessibilityRole="alert" textAlign="center" tone="neutral" type="body2">
            {t('FUTURES.EARLIER_ORDER.CHECKING')}
          </Text>
        </Layout>
      )}
    </Screen>
  );
}
