/*
 * Loads the transaction that the route refers to and hands it to the receipt. Until there is one,
 * the plain receipt screen shows a skeleton or a failure in its place. While the transaction is in
 * progress it is read again at a fixed interval, so the receipt follows it to its end.
 */
import { quoteSelector } from '@frontend/app-core';
import { Container, Layout, QueryState, Text } from '@frontend/design-system-ui-kit-mobile';
import { useVisibleInterval } from '@frontend/hooks';
import { useExtendedTransactionV2Data } from '@frontend/portfolio-sdk';
import { isNotFound } from '@frontend/zweb-request';
import { useSelector } from 'react-redux';
import { useRouteParams } from '../../../base/navigation';
import { ConfirmTableSkeleton } from '../../trade';

import { TransactionReceipt } from './TransactionReceipt';
import { TransactionReceiptScreen } from './TransactionReceiptScreen';
import { useTranslation } from './texts';

const REREAD_MS = 5000;

/**
 * Depends on no props or state, so one element made at load serves every render.
 */
const skeleton = (
  <Layout gap={7} spacingTop={9}>
    <Layout align="center" gap={2}>
      <Text skeleton skeletonWidth={120} type="heading6" />
      <Text skeleton skeletonWidth={220} type="editorial3" />
    </Layout>
    <Container horizontalPaddingSize="md" verticalPaddingSize="sm">
      <ConfirmTableSkeleton />
    </Container>
  </Layout>
);

export function ReceiptRoute() {
  const { t } = useTranslation();
  // `hideManageRecurring` concerns the layout alone and is kept out of the query's parameters; the
  // rest of the route goes into them.
  const { hideManageRecurring, ...reference } = useRouteParams<'TransactionReceipt'>();
  const quote = useSelector(quoteSelector);
  const query = useExtendedTransactionV2Data({ params: { ...reference, quote } });
  const { data: transaction, error, isError, isSuccess, refetch } = query;
  const isMissing = isNotFound(error);
  // A null delay stops the rereading, as soon as the status is no longer "in_progress" or when
  // there is no transaction. A reread that takes longer than the interval is not cancelled by the
  // next one.
  useVisibleInterval(
    () => void refetch({ cancelRefetch: false }),
    transaction?.status === 'in_progress' ? REREAD_MS : null,
  );

  // Data is tested before any error, so a failed reread leaves the receipt standing.
  if (transaction) {
    return (
      <TransactionReceipt hideManageRecurring={hideManageRecurring} transaction={transaction} />
    );
  }
  return (
    <TransactionReceiptScreen title={t('TRANSACTION_DETAILS.TITLE')}>
      <QueryState
        failure={{
          title: t('TRANSACTION_DETAILS.LOAD_FAILED'),
          body: isMissing ? t('TRANSACTION_DETAILS.NOT_FOUND') : undefined,
        }}
        name="Receipt"
        // A record in which nothing moved gives no receipt, and waiting would not help.
        query={{ ...query, isError: isError || isSuccess }}
        size="screen"
        skeleton={skeleton}
      >
        {() => null}
      </QueryState>
    </TransactionReceiptScreen>
  );
}
