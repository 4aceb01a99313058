/*
 * Tells the customer how an order ended whose outcome was not seen. The route's `kind` picks the
 * matching action, and `UnsettledSheet` gets it together with the texts and a check that reads the
 * stored orders anew on each call.
 */
import {
  findStrayPayment,
  flows,
  toTradeOutcome,
  useExecuteBulkQuote,
  useSaveScheduledOrder,
} from '@frontend/cts-core';
import { callbackOf, openOrderHistory, useRouteParams } from '../../../../base/navigation';

import { UnsettledSheet } from '../../../../components/UnsettledSheet';
import { useTranslation } from '../texts';
import { findUnsettledOrder } from './unsettledOrders';

const TOPICS = { checking: 'CHECKING', succeeded: 'SUCCEEDED', failed: 'FAILED' } as const;

const PAYMENTS = { deposited: 'DEPOSITED', unclear: 'UNCLEAR' } as const;

type Topic = (typeof TOPICS)[keyof typeof TOPICS] | (typeof PAYMENTS)[keyof typeof PAYMENTS];

/**
 * The raw error is first read as a failed trade. Only if it still counts as failed is there an
 * error to search for a stray payment.
 */
function findPayment(error: unknown) {
  const told = toTradeOutcome({ status: 'failed', error });
  return told.status === 'failed' ? findStrayPayment(told.error) : undefined;
}

export function UnsettledOrderSheet() {
  const { t } = useTranslation();
  const { kind, onClosed } = useRouteParams<'UnsettledOrderSheet'>();
  // All three hooks run whatever the kind is, as hooks can't be called under a condition.
  const instant = flows.instant.executeQuote.useExecuteQuote();
  const bulk = useExecuteBulkQuote();
  const scheduled = useSaveScheduledOrder();
  const tell = (topic: Topic) => ({
    title: t(`PTL.UNSETTLED.${topic}.TITLE`),
    body: t(`PTL.UNSETTLED.${topic}.BODY`),
  });
  return (
    <UnsettledSheet<unknown>
      action={{ instant, bulk, scheduled }[kind]}
      historyText={t('PTL.UNSETTLED.HISTORY')}
      isUnsettled={() => findUnsettledOrder() !== undefined}
      onClosed={callbackOf(onClosed)}
      openHistory={() => openOrderHistory({ isScheduled: kind === 'scheduled' })}
      tell={(topic) => tell(TOPICS[topic])}
      tellHalfway={(error) => {
        // Without a stray payment this gives undefined rather than a text.
        const payment = findPayment(error);
        return payment && tell(PAYMENTS[payment]);
      }}
    />
  );
}
