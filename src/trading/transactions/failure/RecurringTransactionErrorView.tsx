/*
 * Renders a full screen for a recurring or price-triggered order that failed: the reason on top, a
 * small receipt below, and buttons to the scheduled orders and to support. The transaction arrives
 * whole in the route params, and the component issues no query of its own. Wording comes from the
 * helpers in messages.ts, while the navigation bar's title comes from describeTransaction.
 */
import { Warning } from '@frontend/design-system-mobile-illustrations';
import { Button, Layout, Screen, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { openSupportService } from '@frontend/linking';
import { getTransactionRefId } from '@frontend/portfolio-sdk';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import { AmountRow, FieldRow, ReceiptCard, ReferenceRow } from '../receipt/rows/fieldRows';
import { describeTransaction } from '../row/describeTransaction';
import { getFailureMessage, getOrderType } from './messages';
import { useTranslation } from './texts';

/** Why a recurring or custom order could not run. */
export function RecurringTransactionErrorView() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { transaction } = useRouteParams<'RecurringTransactionError'>();
  const { failureReason, scheduledAction, time, raw, primary } = transaction;
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  // This title names the transaction in the navigation bar; the failure itself is announced by the
  // StateMessage title further down.
  const { titleKey, titleValues } = describeTransaction(transaction);
  // Takes the first figure present: the spend total, then the spend amount, then the primary
  // amount. The ?? operator passes over null and undefined only.
  const paid = raw.spend?.total ?? raw.spend?.amount ?? primary;
  // Undefined when the trigger is not a price and the interval is unknown; the row's value is then
  // undefined too.
  const orderType = getOrderType(t, scheduledAction?.trigger_type, scheduledAction?.interval);
  // The second sentence is there for each failure, so the body still says something when
  // failureReason is missing and the first entry is filtered out.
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
        <Layout spacingHorizontal={5}>
          <ReceiptCard>
            <AmountRow amount={paid} label={t('TRANSACTION_DETAILS.AMOUNT')} />
            <FieldRow label={t('TRANSACTION_DETAILS.ORDER_TYPE.LABEL')} value={orderType} />
            <FieldRow label={t('TRANSACTION_DETAILS.DATE')} value={formatTime(new Date(time))} />
            <ReferenceRow
              label={t('TRANSACTION_DETAILS.REFERENCE_ID')}
              value={getTransactionRefId(transaction)}
            />
          </ReceiptCard>
        </Layout>
      </Screen.ScrollView>
    </Screen>
  );
}
