import {
  flows,
  toTradeOutcome,
  useExecuteBulkQuote,
  useSaveScheduledOrder,
} from '@frontend/cts-core';
import { callbackOf, openOrderHistory, useRouteParams } from '../../../../base/navigation';

import { UnsettledSheet } from '../../../../components/UnsettledSheet';
import { isLateDeposit } from '../failures';
import { useTranslation } from '../texts';
import { findUnsettledOrder } from './unsettledOrders';

const TOPICS = { checking: 'CHECKING', succeeded: 'SUCCEEDED', failed: 'FAILED' } as const;

function isOnlyDeposited(error: unknown): boolean {
  const told = toTradeOutcome({ status: 'failed', error });
  return told.status === 'failed' && isLateDeposit(told.error);
}

export function UnsettledOrderSheet() {
  const { t } = useTranslation();
  const { kind, onClosed } = useRouteParams<'UnsettledOrderSheet'>();
  const instant = flows.instant.executeQuote.useExecuteQuote();
  const bulk = useExecuteBulkQuote();
  const scheduled = useSaveScheduledOrder();
  const tell = (topic: (typeof TOPICS)[keyof typeof TOPICS] | 'DEPOSITED') => ({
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
      tellHalfway={(error) => (isOnlyDeposited(error) ? tell('DEPOSITED') : undefined)}
    />
  );
}
