/*
 * Follows a deposit or withdrawal that was sent earlier, with one component behind both sheets.
 * The kind selects the stored transfer, the way to read its status and the texts. Opening a sheet
 * resumes the read, and the action's state decides between a spinner, a final result and an offer
 * to check again. A result that comes after closing is told by a toast.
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
  readDepositVerdict,
  readWithdrawalVerdict,
  unsettledBankDeposit,
  unsettledWithdrawal,
} from '@frontend/funding-sdk';
import { useIsMounted } from '@frontend/hooks';
import { useMoneyAction } from '@frontend/money-action';
import { useEffect, useEffectEvent } from 'react';
import { useRootNavigation } from '../../navigation';
import { openOrderHistory } from '../../trade/review/unsettled/openOrderHistory';
import { useTranslation } from './texts';

/**
 * Keyed by the topic on show. 'unknown' has no entry, as it is drawn by a sheet of its own.
 */
const LOOKS = {
  checking: { icon: Clock },
  succeeded: { icon: CheckCircle, tone: 'positive' },
  failed: { icon: WarningCircle, tone: 'negative' },
} as const;

const openHistory = () => openOrderHistory({ isScheduled: false });

/**
 * The keys double as the first part of text keys: DEPOSITS with a success reads
 * DEPOSITS.UNSETTLED.succeeded.TITLE. Renaming one means renaming its texts.
 */
const KINDS = {
  DEPOSITS: { readStatus: readDepositVerdict, unsettled: unsettledBankDeposit },
  WITHDRAWALS: { readStatus: readWithdrawalVerdict, unsettled: unsettledWithdrawal },
};

/** Reads the status of a transfer that was sent earlier. It sends nothing. */
function UnsettledTransfer({ kind }: { kind: keyof typeof KINDS }) {
  const { t } = useTranslation();
  const isOpen = useIsMounted();
  const navigation = useRootNavigation();
  // `submit` gets the same read as `readStatus`, so nothing here can move money again. `refreshes`
  // names the queries of movements, which a settled transfer would leave outdated.
  const { state, resume, reset } = useMoneyAction({
    ...KINDS[kind],
    submit: KINDS[kind].readStatus,
    refreshes: FUNDING_QUERY_KEYS.MOVEMENTS,
  });

  async function check() {
    // `resume` may yield nothing, which is treated like an unknown outcome and tells nothing.
    const { status = 'unknown' } = (await resume()) ?? {};
    // `isOpen` is a function so that it gives the answer after the wait, not the one from the
    // render. An open sheet already shows the outcome.
    if (status === 'unknown' || isOpen()) return;
    ToastService.show({ ...LOOKS[status], text: t(`${kind}.UNSETTLED.${status}.TITLE`) });
  }
  const follow = useEffectEvent(() => {
    // It may have ended, and been told, while this sheet was on its way.
    if (KINDS[kind].unsettled.get()) void check();
    else navigation.goBack();
    // The customer has seen that it isn't known. While it is being read, this does nothing.
    return reset;
  });
  // The empty list ties the read to the opening of the sheet: later renders don't start another,
  // and closing runs the returned `reset`.
  useEffect(() => follow(), []);

  // Comes before the topic is chosen, since 'unknown' would otherwise be drawn as an endless
  // check.
  if (state.status === 'unknown') {
    return (
      <BottomSheet
        accessibilityLabel={t(`${kind}.UNSETTLED.checking.TITLE`)}
        isScreensPanel
        scrollable
      >
        <UnknownOutcome onCheckAgain={check} onOpenHistory={openHistory} />
      </BottomSheet>
    );
  }
  // While the topic is 'checking', the sheet has a spinner, no close text and no action on the
  // history button. That button works only after a success.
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
      body={t(`${kind}.UNSETTLED.${topic}.BODY`)}
      closeText={topic === 'checking' ? null : t('COMMON.GOT_IT')}
      title={t(`${kind}.UNSETTLED.${topic}.TITLE`)}
    >
      {topic === 'checking' && <LoadingSpinner size="lg" spacingBottom={5} />}
    </InfoSheet>
  );
}

/**
 * The kind is fixed for each sheet, so the stored transfer behind it can't change while it is
 * open.
 */
export const UnsettledDepositSheet = () => <UnsettledTransfer kind="DEPOSITS" />;
export const UnsettledWithdrawalSheet = () => <UnsettledTransfer kind="WITHDRAWALS" />;
