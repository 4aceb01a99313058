/*
 * Shows what closing a position would bring back, starts the closing and then tells how it ended.
 * The figures come from the position, the fee estimate and the order book, and the net result and
 * fee behind the sum on screen are handed to usePositionClosing on confirmation. That hook's state
 * then picks the view: a finished closing comes first, an unknown outcome second, a missing
 * position third, and the form with its figures otherwise.
 */
import { useTap } from '@frontend/app-core';
import { CheckCircle } from '@frontend/design-system-icons';
import {
  Actions,
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  ErrorNotice,
  InfoSheet,
  Layout,
  MainAction,
  Text,
  TextTooltip,
  UnknownOutcome,
} from '@frontend/design-system-ui-kit-mobile';
import { DEFAULT_FALLBACK, useAssetFormatter } from '@frontend/formatting-core';
import { useLeaveGuard } from '@frontend/hooks';
import { useState } from 'react';
import { useCloseThen, useRootNavigation, useRouteParams } from '../../../../base/navigation';
import {
  FUTURES_PAYMENT_CURRENCY,
  getBaseAssetNameFromContract,
  useContractPosition,
} from '../../../../markets/futures';

import { changeTrend } from '../../../../markets/markets';
import { useGetFuturesFeeEstimate } from '../../fees/useFuturesFee';
import { useContract } from '../../instruments/useContract';
import { useFuturesPositionsObservable } from '../../positions/livePositions';
import { Row } from '../../review/Row';
import { isCashoutDisabled$ } from '../../status/statusStore';
import { toOrderErrorMessage, toReasonKey } from '../payment/orderErrors';
import { getSlippage, isNotable } from '../slippage';
import { useTranslation } from '../texts';
import { useOrderBook } from '../useOrderBook';
import { type ClosedPosition, usePositionClosing } from './usePositionClosing';

function Closed({ closed, asset }: { closed: ClosedPosition; asset: string }) {
  const { t } = useTranslation();
  const amount = useAssetFormatter(FUTURES_PAYMENT_CURRENCY)(closed.amount);
  // "0" gives NOTHING; "12.50" gives BACK once it has arrived and COMING before that. A missing
  // amount becomes NaN, which is not 0, but the body below deals with that case before it uses
  // this context.
  const context = Number(closed.amount) === 0 ? 'NOTHING' : closed.hasArrived ? 'BACK' : 'COMING';
  return (
    <InfoSheet
      body={
        closed.amount === undefined
          ? t('FUTURES.CLOSE.DONE.UNKNOWN')
          : t(`FUTURES.CLOSE.DONE.${context}`, { amount })
      }
      icon={CheckCircle}
      testID="FuturesPositionClosed"
      title={t('FUTURES.CLOSE.DONE.TITLE', { asset })}
      tone="positive"
    />
  );
}

/** The whole position is closed, so that no smaller amount could help. */
const toClosingReasonKey = (message: string) =>
  message === 'Order:Insufficient liquidity' ? 'FUTURES.CLOSE.THIN_BOOK' : toReasonKey(message);

/** Ends the open position of a contract, after a look at what comes back. */
export function FuturesClosePositionSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const { ticker } = useRouteParams<'FuturesClosePositionSheet'>();
  const { instrument } = useContract(ticker);
  const asset = instrument?.base ?? getBaseAssetNameFromContract(ticker);
  useFuturesPositionsObservable({});
  const open = useContractPosition(ticker);
  const closing = usePositionClosing();
  // True from the press until it is known where the money is, so it also covers the transfer after
  // the order.
  const { state, isClosing } = closing;
  // Once it has ended, the position is gone while the sheet still tells of it.
  const [last, setLast] = useState(open);
  // State may be set while rendering as long as a condition ends it: on the next pass, open equals
  // last. During a closing it is left alone, so it keeps the position as it stood when the closing
  // began.
  if (open && open !== last && !isClosing) setLast(open);
  // Only a running closing brings the last position back. Otherwise a missing one leads to the
  // message that it is gone.
  const position = open ?? (isClosing ? last : undefined);
  // Hooks have to run before the early returns below, so a missing position is estimated with an
  // amount of 0.
  const { feeEstimate, isUnknown, loading } = useGetFuturesFeeEstimate({
    amount: position?.costUSD ?? 0,
    instrument,
  });
  // In a thin market, a sale gets a price far from the one that the position shows.
  const book = useOrderBook(ticker);
  const isDisabled = useTap(isCashoutDisabled$);
  const format = useAssetFormatter(FUTURES_PAYMENT_CURRENCY);
  // Fees are rounded up and the return down, so rounding doesn't make the outcome look better than
  // it was worked out. With two decimals, a fee of 1.234 shows as 1.24 and a return of 98.766 as
  // 98.76.
  const formatFee = useAssetFormatter(FUTURES_PAYMENT_CURRENCY, { rounding: 'up' });
  const formatReturn = useAssetFormatter(FUTURES_PAYMENT_CURRENCY, { rounding: 'down' });
  const formatChange = useAssetFormatter(FUTURES_PAYMENT_CURRENCY, { sign: 'always' });
  useLeaveGuard({ isBusy: isClosing });

  // Has to come before the check for a missing position. Once closed, the position may have left
  // the store, and the customer would read that it is gone instead of what came back.
  if (closing.closed) return <Closed asset={asset} closed={closing.closed} />;
  // The order may have gone through, so this view has no button to close again. checkAgain resumes
  // the same order rather than sending another.
  if (state.status === 'unknown') {
    return (
      <BottomSheet isScreensPanel>
        <UnknownOutcome
          onCheckAgain={() => void closing.checkAgain()}
          onOpenHistory={() => closeThen(() => navigation.navigate('FuturesHistory', { ticker }))}
          wasAccepted={state.wasAccepted}
        />
      </BottomSheet>
    );
  }
  if (!position) {
    return <InfoSheet body={t('FUTURES.CLOSE.GONE.BODY')} title={t('FUTURES.CLOSE.GONE.TITLE')} />;
  }

  // Funding below zero is a fee and above zero a credit; at exactly 0 its row is left out.
  const { margin, unrealizedFunding } = position;
  const slippage = book && getSlippage(book, position);
  // Without a book, nothing is known yet, and that is no thin market. With a book, a missing
  // slippage means that one side is empty or that the offers can't take the whole size.
  const isThin = book !== undefined && slippage === undefined;
  const hasFewOffers = isNotable(slippage, position.costUSD);
  // An unknown slippage counts as 0, but an unknown result stays unknown. With a margin of 100, a
  // result of 12, a slippage of 0.5, funding of -1 and a fee of 0.7, this gives 11.5, and the sum
  // below is 100 + 11.5 - 1 - 0.7 = 109.8. A loss greater than the margin shows as 0.
  const netUSD = position.netUSD === undefined ? undefined : position.netUSD - (slippage ?? 0);
  // Without one of its parts, the sum would be wrong.
  const returned =
    netUSD === undefined || isUnknown
      ? undefined
      : Math.max(0, margin + netUSD + unrealizedFunding - feeEstimate);
  const failure = state.status === 'failed' ? toOrderErrorMessage(state.error) : undefined;
  const change = (value: number | undefined) => ({
    value: formatChange(value),
    valueTone: changeTrend(value),
  });
  // One reason shows at a time: maintenance first, then a failed order, then a thin book. Only
  // maintenance disables the button; a thin book is a warning. On confirmation, the position's own
  // result is replaced by the one less slippage, so that the amount expected back rests on the
  // same figures as the row above.
  return (
    <BottomSheet isScreensPanel scrollable title={t('FUTURES.CLOSE.TITLE', { asset })}>
      <Layout
        gap={4}
        spacingBottom={4}
        spacingHorizontal={BOTTOM_SHEET_SPACING}
        testID="FuturesClosePositionSheet"
      >
        <Layout>
          <Row label={t('FUTURES.REVIEW.STAKE')} value={format(margin)} />
          <Row label={t('FUTURES.CLOSE.RESULT')} {...change(netUSD)} />
          {unrealizedFunding !== 0 && (
            <Row
              label={
                <TextTooltip
                  onPress={() =>
                    navigation.navigate('FuturesFundingInfoSheet', {
                      type: unrealizedFunding < 0 ? 'fee' : 'credit',
                    })
                  }
                  tone="neutral"
                  type="body2"
                >
                  {t('FUTURES.CLOSE.FUNDING')}
                </TextTooltip>
              }
              {...change(unrealizedFunding)}
            />
          )}
          <Row
            label={
              <TextTooltip
                onPress={() => navigation.navigate('FeeExplanationSheet', { variant: 'close' })}
                tone="neutral"
                type="body2"
              >
                {t('FUTURES.AMOUNT_INPUT.FEE')}
              </TextTooltip>
            }
            loading={loading}
            value={formatFee(isUnknown ? undefined : feeEstimate)}
          />
          <Row
            label={t('FUTURES.CLOSE.YOU_GET')}
            loading={loading}
            value={returned === undefined ? DEFAULT_FALLBACK : `≈${formatReturn(returned)}`}
          />
        </Layout>
        <Text tone="neutral" type="body3">
          {t(hasFewOffers ? 'FUTURES.CLOSE.FEW_OFFERS' : 'FUTURES.CLOSE.BODY')}
        </Text>
      </Layout>
      <Actions>
        <ErrorNotice
          text={
            isDisabled
              ? t('FUTURES.REVIEW.REASON.MAINTENANCE')
              : (failure && t(toClosingReasonKey(failure))) ||
                (isThin ? t('FUTURES.CLOSE.THIN_BOOK') : undefined)
          }
        />
        <MainAction
          disabled={isDisabled}
          loading={isClosing}
          onPress={() => void closing.close({ ...position, netUSD }, feeEstimate)}
          testID="ConfirmClosePosition"
          text={t('FUTURES.CLOSE.CONFIRM')}
        />
      </Actions>
    </BottomSheet>
  );
}
