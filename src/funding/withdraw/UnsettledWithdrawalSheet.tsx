/*
 * Follows an earlier withdrawal to its end and shows how it stands. On mount it resumes the stored
 * withdrawal, or goes back if none is left. The sheet then moves from checking to succeeded,
 * failed or unknown, and from unknown the customer can check again. If it is closed during a read,
 * a toast tells the result instead.
 */
import { CheckCircle, Clock, WarningCircle } from '@frontend/design-system-icons';
import {
  BottomSheet,
  InfoSheet,
  LoadingSpinner,
  ToastService,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import {
  FUNDING_QUERY_KEYS,
  readWithdrawalVerdict,
  unsettledWithdrawal,
} from '@frontend/funding-sdk';
import { useIsMounted } from '@frontend/hooks';
import { useMoneyAction } from '@frontend/money-action';
import { useEffect, useEffectEvent } from 'react';
import { useRootNavigation } from '../../navigation';
import { openOrderHistory } from '../../trade/review/unsettled/openOrderHistory';
import { useTranslation } from './texts';

const LOOKS = {
  checking: { icon: Clock },
  succeeded: { icon: CheckCircle, tone: 'positive' },
  failed: { icon: WarningCircle, tone: 'negative' },
} as const;

const openHistory = () => openOrderHistory({ isScheduled: false });

/** Reads the status of a withdrawal that was sent earlier. It sends nothing. */
export function UnsettledWithdrawalSheet() {
  const { t } = useTranslation();
  const isOpen = useIsMounted();
  const navigation = useRootNavigation();
  // The read stands in for `submit` too, so no path through this action can start a second
  // withdrawal.
  const { state, resume, reset } = useMoneyAction({
    submit: readWithdrawalVerdict,
    readStatus: readWithdrawalVerdict,
    unsettled: unsettledWithdrawal,
    refreshes: FUNDING_QUERY_KEYS.MOVEMENTS,
  });

  async function check() {
    // A read that brings back nothing counts as unknown.
    const { status = 'unknown' } = (await resume()) ?? {};
    // Asked after the wait, because the sheet may have closed meanwhile. While it is open it shows
    // the result itself, and a toast would repeat it.
    if (status === 'unknown' || isOpen()) return;
    ToastService.show({ ...LOOKS[status], text: t(`WITHDRAWALS.UNSETTLED.${status}.TITLE`) });
  }
  const follow = useEffectEvent(() => {
    // It may have ended, and been told, while this sheet was on its way.
    if (unsettledWithdrawal.get()) void check();
    else navigation.goBack();
    // The customer has seen that it isn't known. While it is being read, this does nothing.
    return reset;
  });
  // Runs once on mount. The `reset` that `follow` returns becomes the cleanup on unmount.
  useEffect(() => follow(), []);

  if (state.status === 'unknown') {
    return (
      <BottomSheet
        accessibilityLabel={t('WITHDRAWALS.UNSETTLED.checking.TITLE')}
        isScreensPanel
        scrollable
      >
        <UnknownOutcome onCheckAgain={check} onOpenHistory={openHistory} />
      </BottomSheet>
    );
  }
  // Any state but the two ends is drawn as checking, including the one before the read begins.
  // 'unknown' has been dealt with above.
  const topic =
    state.status === 'succeeded' || state.status === 'failed' ? state.status : 'checking';
  return (
    <InfoSheet
      {...LOOKS[topic]}
      actions={[
        {
          text: t('WITHDRAWALS.UNSETTLED.HISTORY'),
          onPress: topic === 'succeeded' ? openHistory : undefined,
        },
      ]}
      body={t(`WITHDRAWALS.UNSETTLED.${topic}.BODY`)}
      closeText={topic === 'checking' ? null : t('COMMON.GOT_IT')}
      title={t(`WITHDRAWALS.UNSETTLED.${topic}.TITLE`)}
    >
      {topic === 'checking' && <LoadingSpinner size="lg" spacingBottom={5} />}
    </InfoSheet>
  );
}
