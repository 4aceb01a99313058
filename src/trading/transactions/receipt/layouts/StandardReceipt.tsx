/*
 * Lays out the general receipt from top to bottom: header, failure notice, the two cards, notes,
 * notices, actions and footer. It hands the transaction and the receipt down and leaves most
 * decisions on what to show to those parts. It decides by itself about the note on a running ACATS
 * transfer and about the stock info trigger.
 */
import { InfoCircle } from '@frontend/design-system-icons';
import { Layout, Notification } from '@frontend/design-system-ui-kit-mobile';
import { HoldexInfoTrigger, TraditionalStocksInfoTrigger } from '../../../trade';
import { FailedTransferNotice } from '../../failure/FailedTransferNotice';
import { ActionBlock, AmountsAndFeesButton } from '../actions/buttons';
import { TransactionAddressVerificationNotification } from '../actions/TransactionAddressVerificationNotification';
import { TransactionReceiptPaylinkActions } from '../actions/TransactionReceiptPaylinkActions';
import type { ReceiptProps } from '../fields/useReceiptFields';
import { hasTransactionAssetClass, isEquityTrade } from '../receiptRules';
import { TransactionReceiptNotes } from '../rows/fieldRows';
import { TransactionReceiptScreen } from '../TransactionReceiptScreen';
import { useTranslation } from '../texts';
import { AmountsCard } from './AmountsCard';
import { FactsCard } from './FactsCard';
import { TransactionReceiptFooter } from './TransactionReceiptFooter';
import { TransactionReceiptHeader } from './TransactionReceiptHeader';

/**
 * The tokenized class is tested first, so a transaction that matches both classes gets only the
 * Holdex trigger. Other classes get none.
 */
function StockInfoTrigger({ transaction }: Pick<ReceiptProps, 'transaction'>) {
  if (hasTransactionAssetClass(transaction, 'tokenized_asset')) return <HoldexInfoTrigger />;
  return hasTransactionAssetClass(transaction, 'equity') ? <TraditionalStocksInfoTrigger /> : null;
}

/**
 * hideManageRecurring is split off here, so that what remains is just the transaction and the
 * receipt. The cards and the action block take that by spreading, and the flag goes to the footer
 * alone.
 */
export function StandardReceipt({
  hideManageRecurring,
  ...props
}: ReceiptProps & { hideManageRecurring?: boolean }) {
  const { t } = useTranslation();
  const { transaction, receipt } = props;
  // The ACATS note needs both transfer details and a consolidated status of 'in_progress', so it
  // goes away once the transfer has ended. The growing Layout takes up the spare height and aligns
  // its content to the end, which keeps the actions low on a short receipt.
  return (
    <TransactionReceiptScreen title={t('TRANSACTION_DETAILS.TITLE')}>
      <TransactionReceiptHeader transaction={transaction} />
      <FailedTransferNotice transaction={transaction} />
      <AmountsCard {...props} />
      <FactsCard {...props} />
      <TransactionReceiptNotes receipt={receipt} />
      {receipt.acats && transaction.consolidatedStatus === 'in_progress' && (
        <Notification icon={InfoCircle} size="sm" text={receipt.acats.transferNote} tone="info" />
      )}
      <StockInfoTrigger transaction={transaction} />
      <AmountsAndFeesButton transaction={transaction} />
      <Layout gap={3} grow justify="end">
        <ActionBlock {...props} />
        <TransactionAddressVerificationNotification
          asset={transaction.total.asset}
          network={receipt.onChainData.network?.network ?? ''}
          verification={receipt.addressVerification}
        />
        <TransactionReceiptPaylinkActions transaction={transaction} />
      </Layout>
      <TransactionReceiptFooter
        hideManageRecurring={hideManageRecurring}
        isEquityTrade={isEquityTrade(transaction)}
        transaction={transaction}
      />
    </TransactionReceiptScreen>
  );
}
