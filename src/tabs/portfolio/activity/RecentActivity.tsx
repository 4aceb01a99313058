/*
 * Shows the latest transactions on the portfolio, with a link to the full history. The query
 * decides whether the block appears at all, and QueryState then draws its rows or its failure.
 * Each row turns its time into a text that keeps itself current.
 */
import {
  Container,
  isRetrying,
  Layout,
  QueryState,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { useRereadWhileShown } from '@frontend/hooks';
import type { TransactionListItem } from '@frontend/portfolio-sdk';
import { useRootNavigation } from '../../../base/navigation';
import { ContainerHeader } from '../../../components/ContainerHeader';
import {
  TransactionItem,
  useOpenReceipt,
  useRecentTransactions,
} from '../../../trading/transactions';

import { useTranslation } from './texts';
import { useRelativeTime } from './useRelativeTime';

const ROWS = 3;

/**
 * A component of its own because hooks cannot be called inside the loop over rows. A change of the
 * relative time also renders just the row it belongs to.
 */
const ActivityRow = ({ transaction }: { transaction: TransactionListItem }) => (
  <TransactionItem
    openReceipt={useOpenReceipt()}
    testID="RecentActivityItem"
    timeText={useRelativeTime(transaction.time)}
    transaction={transaction}
  />
);

/** The last movements. Nothing while they load for the first time, since there may be none. */
export function RecentActivity() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const query = useRecentTransactions(undefined, ROWS);
  const { data: transactions = [], isDenied, refetch } = query;
  // When access is denied this stops at true and asks for nothing. Otherwise it rereads, joining a
  // request that is already running.
  useRereadWhileShown(() => isDenied || refetch({ cancelRefetch: false }));
  // Only a first load can fail visibly: once there is data, a failed reread leaves the rows in
  // place. Retrying counts as failed, so the block does not vanish during a new attempt.
  const hasFailed = !query.data && !isDenied && (query.isError || isRetrying(query));
  if (transactions.length === 0 && !hasFailed) return null;
  // Rows are keyed by refId and time together, so entries that share one but not the other stay
  // distinct.
  return (
    <>
      <ContainerHeader
        rightCta={
          <Touchable hitSlop={12} onPress={() => navigation.navigate('TransactionsHistory')}>
            <Text tone="brand" type="label2">
              {t('PORTFOLIO.RECENT_ACTIVITY.SEE_ALL')}
            </Text>
          </Touchable>
        }
        spacingTop={7}
        text={t('PORTFOLIO.RECENT_ACTIVITY.TITLE')}
      />
      <Container paddingSize="none" spacingHorizontal={5} spacingTop={4}>
        <QueryState name="recent-activity" query={query}>
          {(rows) => (
            <Layout spacingVertical={2}>
              {rows.map((transaction) => (
                <ActivityRow
                  key={`${transaction.refId} ${transaction.time}`}
                  transaction={transaction}
                />
              ))}
            </Layout>
          )}
        </QueryState>
      </Container>
    </>
  );
}
