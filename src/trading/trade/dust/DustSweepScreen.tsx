/*
 * Decides which step of the sweep is on screen, from two things: the state of the execution and
 * the list of assets under review. Picking fills that list, which makes the hook ask for a quote
 * of those assets; confirming moves the execution on to an outcome. On opening, a sweep that was
 * left unsettled is followed up first.
 */
import { flows, unsettledBulkQuote } from '@frontend/cts-core';
import { Screen, UnknownOutcome } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useEffectEvent, useState } from 'react';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import { SuccessSheet } from '../successSheet/pieces';
import { DoneStep } from './DoneStep';
import { PickStep } from './PickStep';
import { ReviewStep } from './ReviewStep';
import { useTranslation } from './texts';
import { useDustBalances } from './useDustBalances';

/** One route for all steps, so that the sweep has one owner from its quote to its outcome. */
export function DustSweepScreen() {
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  const navigation = useRootNavigation();
  const { receiveAsset, query } = useDustBalances();
  const [leftOut, setLeftOut] = useState<string[]>([]);
  const [inReview, setInReview] = useState<string[]>([]);
  const sweep = flows.dustSweeper.useDustSweeperV2({
    assets: inReview,
    receive_asset: receiveAsset,
  });
  const { state, error, isBusy, resume, reset } = sweep.execute;

  // Resumes just when an unsettled bulk quote is stored. As an effect event it can be left out of
  // the dependencies, so the check belongs to mounting alone.
  const findOutLastSweep = useEffectEvent(() => unsettledBulkQuote.get() && resume());
  useEffect(() => void findOutLastSweep(), []);

  function goToPick() {
    reset();
    setInReview([]);
    void query.refetch();
  }

  function leaveUnknown(open?: () => void) {
    closeThen(open);
    reset();
  }

  // Outcomes are tested before inReview, which is still filled when a sweep ends: the other way
  // round, the review would hide them.
  if (state.status === 'succeeded')
    return <DoneStep quoteId={state.result.quoteId} receive={sweep.quote.data?.receive} />;
  if (state.status === 'unknown')
    return (
      <Screen header={<Screen.NavBar onClose={() => leaveUnknown()} />}>
        <UnknownOutcome
          onCheckAgain={() => void resume()}
          onOpenHistory={() => leaveUnknown(() => navigation.navigate('TransactionsHistory'))}
          wasAccepted={state.wasAccepted}
        />
      </Screen>
    );
  if (inReview.length > 0) return <ReviewStep {...sweep} onBack={goToPick} />;
  // Nothing is in review here, so the busy execution is the resumed one.
  if (isBusy) return <SuccessSheet isPending title={t('DUST.CHECKING')} />;
  return (
    <PickStep
      error={error && t('DUST.ERROR.FAILED')}
      leftOut={leftOut}
      onLeaveOut={setLeftOut}
      onReview={setInReview}
    />
  );
}
