/*
 * Tells when an order runs, in one of three ways that depend on its trigger and on the market. A
 * time trigger gives two rows, the interval and a date. Without a trigger, an unavailable market
 * gives one row that says the order is queued or waits for the opening. Otherwise nothing is
 * shown.
 */
import { type PtlQuote, useEquityMarketStatus } from '@frontend/cts-core';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useRootNavigation } from '../../../../base/navigation';
import { intervalTextKey } from '../../define/schedule/params';
import { defineViewTexts } from '../../define/texts';
import { useTranslation } from '../texts';
import type { ReviewedOrder } from '../useReviewedOrder';
import { TextRow } from './SimpleTableRow';

/** When the order runs, unless that is now or at a target price. */
export function TimingRows({ order, quote }: { order: ReviewedOrder; quote: PtlQuote }) {
  const { t } = useTranslation();
  const define = defineViewTexts.useTranslation();
  const navigation = useRootNavigation();
  const formatDate = useDateTimeFormatter('medium', 'date');
  const { trigger, isMarketUnavailable, params } = order;
  // The hook has to be called before the early returns, but it asks for the status only if the
  // market is unavailable.
  const { data: market } = useEquityMarketStatus({ enabled: isMarketUnavailable });
  // `start_time` is in seconds, whereas `Date` takes milliseconds, hence the factor of 1000 below.
  if (trigger?.type === 'time') {
    return (
      <>
        <TextRow
          label={t('PTL.CONFIRM.INFO.REPEATS')}
          value={define.t(intervalTextKey(trigger.interval))}
        />
        <TextRow
          label={t(
            params.editingScheduledOrderSession
              ? 'PTL.CONFIRM.INFO.NEXT'
              : 'PTL.CONFIRM.INFO.STARTS',
          )}
          value={formatDate(new Date(trigger.start_time * 1000))}
        />
      </>
    );
  }
  if (trigger?.type === 'price' || !isMarketUnavailable) return null;
  // Until the market's status is known, the text is the one for a run at the opening.
  return (
    <TextRow
      label={t('PTL.CONFIRM.INFO.RUNS')}
      onExplain={() =>
        navigation.navigate('QueuedOrderInfoPanel', {
          amount: quote.spend.amount,
          asset: params.spendAsset,
        })
      }
      value={t(
        market?.isMarketOpen ? 'PTL.CONFIRM.INFO.RUNS_QUEUED' : 'PTL.CONFIRM.INFO.RUNS_AT_OPEN',
      )}
    />
  );
}
