import { useTap } from '@frontend/app-core';
import { Warning } from '@frontend/design-system-icons';
import { Layout, Notification } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { hasFuturesSessionEnded$, isRestrictedFromFutures$ } from '../../../markets/futures';
import { futuresAuthService } from '../auth/futuresAuthService';
import { useTranslation } from '../positionDetail/texts';
import { isCashoutDisabled$, isContractPaused$, isTradingDegraded$ } from './statusStore';

/** What stands most in the way comes first. */
function useFuturesState(ticker: string) {
  const states = {
    OFFLINE: useTap(isCashoutDisabled$),
    DISABLED: useTap(isContractPaused$(ticker)),
    RESTRICTED: useTap(isRestrictedFromFutures$),
    SESSION_ENDED: useTap(hasFuturesSessionEnded$),
    DEGRADED: useTap(isTradingDegraded$),
  };
  const names = Object.keys(states) as (keyof typeof states)[];
  return names.find((name) => states[name]);
}

interface StatusNoticeProps {
  /** Of the contract that the screen is about; another may be paused. */
  ticker?: string;
  isInset?: boolean;
}

/** Why orders don't go through, or only slowly. */
export function StatusNotice({ ticker = '', isInset = false }: StatusNoticeProps) {
  const { t } = useTranslation();
  const state = useFuturesState(ticker);
  // A refused renewal counts as a restriction, and only a new session tells whether it is one.
  const canConnect =
    useTap(hasFuturesSessionEnded$) && (state === 'SESSION_ENDED' || state === 'RESTRICTED');
  const { withMutex, isExecuting } = useAsyncMutex();
  if (!state) return null;
  const connect = {
    loading: isExecuting,
    onPress: () => void withMutex(futuresAuthService.initialize),
    text: t('FUTURES.STATUS.CONNECT'),
  };
  return (
    <Layout spacingHorizontal={isInset ? 0 : 5}>
      <Notification
        buttonPropsList={canConnect ? [connect] : []}
        direction="stacked"
        icon={Warning}
        size="sm"
        text={t(`FUTURES.STATUS.${state}`)}
        tone="warning"
      />
    </Layout>
  );
}
