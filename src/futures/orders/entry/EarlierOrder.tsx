import { CheckCircle, Warning } from '@frontend/design-system-icons';
import {
  LoadingSpinner,
  Screen,
  StateMessage,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useEffectEvent } from 'react';
import { useRootNavigation } from '../../../navigation';
import { openOrderHistory } from '../../../trade/review/unsettled/openOrderHistory';
import { useOrderGroup } from '../placement';
import { useTranslation } from '../texts';

/** Before a new order, the customer hears how the one ended that the app was closed over. */
export function EarlierOrder({ onContinue }: { onContinue: () => void }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { state, resume, reset } = useOrderGroup();
  const find = useEffectEvent(() => void resume());
  useEffect(() => find(), []);
  const goOn = () => {
    reset();
    onContinue();
  };
  const kind = state.status === 'succeeded' ? 'DONE' : state.status === 'failed' && 'REFUSED';
  return (
    <Screen
      hasSafeArea
      header={<Screen.NavBar onClose={navigation.goBack} />}
      spacingHorizontal={5}
      testID="EarlierFuturesOrder"
    >
      {state.status === 'unknown' && (
        <UnknownOutcome
          onCheckAgain={() => void resume()}
          onOpenHistory={() => openOrderHistory({ isScheduled: false })}
          wasAccepted={state.wasAccepted}
        />
      )}
      {kind && (
        <StateMessage
          action={{ text: t('FUTURES.EARLIER_ORDER.CONTINUE'), onPress: goOn }}
          body={t(`FUTURES.EARLIER_ORDER.${kind}.BODY`)}
          mark={
            kind === 'DONE'
              ? { icon: CheckCircle, tone: 'positive' }
              : { icon: Warning, tone: 'warning' }
          }
          size="screen"
          title={t(`FUTURES.EARLIER_ORDER.${kind}.TITLE`)}
        />
      )}
      {state.status !== 'unknown' && !kind && <LoadingSpinner size="lg" spacingVertical={9} />}
    </Screen>
  );
}
