/*
 * Shows how an earlier order ended and lets the customer go on from there. On mounting it asks the
 * order group to resume, shows a spinner until the status is one that can be told, and then a
 * message with a single button.
 */
import { CheckCircle, Warning } from '@frontend/design-system-icons';
import { LoadingSpinner, Screen, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useEffectEvent } from 'react';
import { useRootNavigation } from '../../../navigation';
import { useOrderGroup } from '../placement';
import { useTranslation } from '../texts';

const GROWING = { flexGrow: 1 };
/**
 * The statuses that count as an ending, each with the part of the text key that belongs to it. Any
 * other status keeps the spinner.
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
  // As an effect event it can call the current `resume` without being a dependency, so the search
  // starts on mounting and not at every render.
  const find = useEffectEvent(() => void resume());
  useEffect(() => find(), []);
  const goOn = () => {
    // Clears the order before going on. The status passed below is still the one of this render,
    // so the reset doesn't change it.
    reset();
    onContinue(state.status === 'succeeded');
  };
  const kind = state.status in KINDS && KINDS[state.status as keyof typeof KINDS];
  return (
    <Screen
      hasSafeArea
      header={<Screen.NavBar onClose={navigation.goBack} />}
      spacingHorizontal={5}
      testID="EarlierFuturesOrder"
    >
      {kind ? (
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
        <LoadingSpinner size="lg" spacingVertical={9} />
      )}
    </Screen>
  );
}
