/*
 * Takes one failed transaction from the route parameters and shows it as a screen of plain facts.
 * The same description that titles a list row titles the navigation bar, the failure reason
 * becomes the message, and the raw record gives the amount. Nothing is fetched here, so the screen
 * is as current as the object passed to it. The footer leads on to the scheduled orders or to a
 * support form.
 */
import { Warning } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  Container,
  Layout,
  Screen,
  StateMessage,
  TableRow,
  Touchable,
  useCopyToClipboard,
  useDateTimeFormatter,
} from '@frontend/design-system-ui-kit-mobile';
import { openSupportService } from '@frontend/linking';
import { absDecimalText } from '@frontend/portfolio-sdk';
import { useRootNavigation, useRouteParams } from '../../navigation';
import { useAmountText } from '../../trade/review/rows/SimpleTableRow';
import { describeTransaction } from '../row/describeTransaction';
import { getFailureMessage, getOrderType } from './messages';
import { useTranslation } from './texts';

/** Why a recurring or custom order could not run. */
export function RecurringTransactionErrorView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { transaction } = useRouteParams<'RecurringTransactionError'>();
  const { failureReason, scheduledAction, refId, time, raw, primary } = transaction;
  const { copyToClipboard } = useCopyToClipboard({ showToast: true });
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  const { titleKey, titleValues } = describeTransaction(transaction);
  // The total of the spend wins over its bare amount, and the primary figure stands in when the
  // record has no spend. With a total of 101 and an amount of 100, the row shows 101.
  const paid = raw.spend?.total ?? raw.spend?.amount ?? primary;
  const amount = useAmountText({
    amount: absDecimalText(paid.amount),
    asset: { asset: paid.asset, asset_class: paid.class },
  });
  // A transaction may come without a scheduled action. Both arguments are then undefined, and a
  // falsy result leaves out the order type row below.
  const orderType = getOrderType(t, scheduledAction?.trigger_type, scheduledAction?.interval);
  // A reason without a message leaves an empty entry, which `filter(Boolean)` drops before the
  // join, so the second sentence then stands alone without a leading space.
  const body = [
    getFailureMessage({ t, failureReason }),
    t('TRANSACTIONS.FAILED_ORDER.NOTHING_TRADED'),
  ];

  return (
    <Screen
      footer={
        <Layout gap={3} spacing={5}>
          <Button
            onPress={() => navigation.navigate('ScheduledOrders')}
            size="xl"
            text={t('TRANSACTIONS.FAILED_ORDER.MANAGE')}
          />
          <Button
            emphasis="none"
            onPress={() => void openSupportService.openForm()}
            size="xl"
            text={t('COMMON.CONTACT_SUPPORT')}
          />
        </Layout>
      }
      header={<Screen.NavBar onBack={navigation.goBack} title={t(titleKey, titleValues)} />}
      scrollable
      testID="RecurringTransactionError"
    >
      <Screen.ScrollView>
        <StateMessage
          body={body.filter(Boolean).join(' ')}
          illustration={Warning}
          size="screen"
          spacingVertical={5}
          title={t('TRANSACTIONS.FAILED_ORDER.TITLE')}
        />
        <Container spacingHorizontal={5}>
          <TableRow.Fact label={t('TRANSACTIONS.FAILED_ORDER.AMOUNT')} value={amount} />
          {orderType && (
            <TableRow.Fact label={t('TRANSACTIONS.FAILED_ORDER.ORDER_TYPE')} value={orderType} />
          )}
          <TableRow.Fact
            label={t('TRANSACTIONS.FAILED_ORDER.DATE')}
            value={formatTime(new Date(time))}
          />
          <Touchable onPress={() => void copyToClipboard(refId)}>
            <TableRow.Fact label={t('TRANSACTIONS.FAILED_ORDER.REFERENCE')} value={refId} />
          </Touchable>
        </Container>
      </Screen.ScrollView>
    </Screen>
  );
}
