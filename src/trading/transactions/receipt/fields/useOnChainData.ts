/*
 * Builds the on-chain part of a receipt: explorer link, network, transaction id, address tag and
 * address. An entry is left undefined when the value behind it is missing, so the layouts can hand
 * it on without testing it first. When the total is in fiat, the address becomes a plain account
 * row instead of a pressable crypto address. The press handlers come from
 * useReceiptInteractionCallbacks.
 */
import { isFiat } from '@frontend/formatting-core';
import type { ExtendedConsolidatedTransaction, ReceiptRow } from '@frontend/portfolio-sdk';
import { toReference } from '../receiptRules';
import type { OnChainRows } from '../rows/onChainRows';
import { useTranslation } from '../texts';
import { useReceiptInteractionCallbacks } from './useReceiptInteractionCallbacks';

interface OnChainData extends OnChainRows {
  explorerUrl?: { buttonText: string; onPress: () => void };
  account?: ReceiptRow;
  addressTag?: ReceiptRow;
}

/**
 * An empty string counts as missing too, so toRow only runs with text to show.
 */
const ifAny = <Row>(value: string | undefined, toRow: (value: string) => Row) =>
  value ? toRow(value) : undefined;

export function useOnChainData(transaction: ExtendedConsolidatedTransaction): OnChainData {
  const { t } = useTranslation();
  const on = useReceiptInteractionCallbacks();
  const { type, total, networkInfo, cryptoTransactionId, transactionHash } = transaction;
  // The capital letter matters, because the word is spliced into the handler names below:
  // 'Deposit' picks onDepositAddressPress. A type without 'deposit' in it takes the withdrawal
  // wording.
  const side = type.includes('deposit') ? 'Deposit' : 'Withdrawal';
  // The account row and the crypto address both read transaction.address. This flag leaves one of
  // them undefined, so the same address does not show twice.
  const isAccount = isFiat(toReference(total));
  return {
    explorerUrl: ifAny(networkInfo?.explorer, (url) => ({
      buttonText: t('TRANSACTION_DETAILS.VIEW_ON_EXPLORER'),
      onPress: () => on.onViewOnBlockchainExplorerPress(url),
    })),
    network: ifAny(networkInfo?.network, (network) => ({
      label: t('TRANSACTION_DETAILS.NETWORK'),
      network,
      assetIcon: total.asset,
    })),
    transactionId: ifAny(cryptoTransactionId ?? transactionHash, (transactionId) => ({
      label: t('TRANSACTION_DETAILS.ONCHAIN_TRANSACTION_ID'),
      transactionId,
      onLabelPress: on.onCryptoTransactionIdLabelPress,
      onTransactionIdPress: () => on.onCryptoTransactionIdPress(transactionId),
    })),
    /** Where cash came from or went to. */
    account: ifAny(isAccount ? transaction.address : undefined, (value) => ({
      label: t(`TRANSACTION_DETAILS.${side === 'Deposit' ? 'FROM' : 'TO'}`),
      value,
    })),
    addressTag: ifAny(transaction.addressTag, (value) => ({
      label: t('TRANSACTION_DETAILS.ADDRESS_TAG'),
      value,
    })),
    cryptoAddress: ifAny(isAccount ? undefined : transaction.address, (address) => ({
      label: t(`TRANSACTION_DETAILS.${side === 'Deposit' ? 'DEPOSIT' : 'WITHDRAWAL'}_ADDRESS`),
      address,
      onLabelPress: on[`on${side}AddressLabelPress`],
      onAddressPress: () => on[`on${side}AddressPress`](address),
    })),
  };
}
