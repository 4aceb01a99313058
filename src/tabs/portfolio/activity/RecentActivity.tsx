import { Container, Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { useRereadWhileShown } from '@frontend/hooks';
import type { TransactionListItem } from '@frontend/portfolio-sdk';
import { useRootNavigation } from '../../../base/navigation';
import { ContainerHeader } from '../../../components/ContainerHeader';
import { TransactionItem } from '../../../trading/transactions/row/TransactionItem';
import { useOpenReceipt } from '../../../trading/transactions/row/useOpenReceipt';
import { useRecentTransactions } from '../../../trading/transactions/row/useRecentTransactions';
import { useTranslation } from './texts';
import { useRelativeTime } from './useRelativeTime';

const ROWS = 3;

const ActivityRow = ({ transaction }: { transaction: TransactionListItem }) => (
  <TransactionItem
    openReceipt={useOpenReceipt()}
    testID="RecentActivityItem"
    timeText={useRelativeTime(transaction.time)}
    transaction={transaction}
  />
);

/** The last movements. A wait or a failure is the history's to tell, which the header leads to. */
export function RecentActivity() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { data: transactions = [], refetch } = useRecentTransactions(undefined, ROWS);
  useRereadWhileShown(() => refetch({ cancelRefetch: false }));
  if (transactions.length === 0) return null;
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
        <Layout spacingVertical={2}>
          {transactions.map((transaction) => (
            <ActivityRow
              key={`${transaction.refId} ${transaction.time}`}
              transaction={transaction}
            />
          ))}
        </Layout>
      </Container>
    </>
  );
}
