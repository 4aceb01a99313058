/*
 * Renders the card that tells when a transaction happened, how it stands and what identifies it.
 * Its rows come from three places: ready-made rows in the receipt, facts that ownFactsOf reads
 * from the raw transaction, and the on-chain rows. Nothing is filtered here, so absent rows and
 * missing values are passed on to the row components as they are.
 */
import type { ReceiptProps } from '../fields/useReceiptFields';
import { FieldRow, ReceiptCard, ReferenceRow, TransactionReceiptStatus } from '../rows/fieldRows';
import {
  TransactionOnChainNetworkName,
  TransactionOnChainTransactionId,
  TransactionWithdrawalOrDepositAddress,
} from '../rows/onChainRows';
import { useTranslation } from '../texts';
import { VaultRow } from './VaultRow';

/** Each kind of transaction has a few of these. */
function ownFactsOf({ transaction, receipt: { acats, canadian } }: ReceiptProps) {
  const { last_4_digits: lastDigits, city, country_code: country } = transaction;
  // Pairs of a text key and a value. The key also serves as the React key, so no two pairs may
  // share one. The place leaves out what is missing: 'Paris' and 'FR' give 'Paris, FR', and 'FR'
  // alone gives 'FR'. The const assertion keeps the names as literals, so that the text key built
  // from them stays a known one.
  return [
    ['TO', transaction.recipient],
    ['FROM', transaction.sender],
    ['PROVIDER', transaction.thirdPartyName],
    // Without a provider's name, it is what an agent hands out the cash against.
    [
      transaction.thirdPartyName ? 'PROVIDER_REFERENCE' : 'PICKUP_REFERENCE',
      transaction.fundingReference,
    ],
    ['CARD.NUMBER', lastDigits && `•••• ${lastDigits}`],
    ['CARD.CATEGORY', transaction.category],
    ['CARD.PLACE', [city, country].filter(Boolean).join(', ')],
    ['ACATS.BROKER_NUMBER', acats?.brokerNumber],
    ['ACCOUNT_ID', canadian?.publicAccountId],
  ] as const;
}

/** When it happened, how it stands, and what identifies it. */
export function FactsCard({ transaction, receipt }: ReceiptProps) {
  const { t } = useTranslation();
  const { acats, onChainData } = receipt;
  // Spreading undefined into JSX adds no props, which is why optional rows can be written without
  // a test. The order here is the order on the screen, with the reference last.
  return (
    <ReceiptCard>
      <TransactionReceiptStatus status={receipt.status} />
      <FieldRow {...receipt.date} />
      <FieldRow {...receipt.orderType} />
      <FieldRow {...receipt.paymentMethod} />
      <FieldRow {...receipt.counterparty} />
      <FieldRow {...receipt.canadian?.principleOrAgent} />
      <FieldRow {...receipt.dividendType} />
      <FieldRow {...acats?.transfer} />
      <FieldRow {...acats?.customerFullName} />
      <FieldRow {...acats?.accountNumber} />
      <FieldRow {...acats?.brokerName} />
      {ownFactsOf({ transaction, receipt }).map(([name, value]) => (
        <FieldRow key={name} label={t(`TRANSACTION_DETAILS.${name}`)} value={value} />
      ))}
      <FieldRow {...acats?.feeReimbursement} />
      <VaultRow {...transaction} />
      <FieldRow {...onChainData.account} />
      <TransactionOnChainNetworkName network={onChainData.network} />
      <TransactionWithdrawalOrDepositAddress cryptoAddress={onChainData.cryptoAddress} />
      <FieldRow {...onChainData.addressTag} />
      <TransactionOnChainTransactionId transactionId={onChainData.transactionId} />
      <ReferenceRow {...receipt.refId} />
    </ReceiptCard>
  );
}
