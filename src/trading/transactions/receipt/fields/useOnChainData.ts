import type { ExtendedConsolidatedTransaction } from '@frontend/portfolio-sdk';
import type { OnChainRows } from '../rows/onChainRows';
import { useTranslation } from '../texts';
import { useReceiptInteractionCallbacks } from './useReceiptInteractionCallbacks';

interface OnChainData extends OnChainRows {
  explorerUrl?: { buttonText: string; onPress: () => void };
}

const ifAny = <Row>(value: string | undefined, toRow: (value: string) => Row) =>
  value ? toRow(value) : undefined;

export function useOnChainData(transaction: ExtendedConsolidatedTransaction): OnChainData {
  const { t } = useTranslation();
  const on = useReceiptInteractionCallbacks();
  const { type, total, networkInfo, cryptoTransactionId, transactionHash } = transaction;
  const side = type === 'deposit' ? 'Deposit' : 'Withdrawal';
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
    cryptoAddress: ifAny(transaction.address, (address) => ({
      label: t(`TRANSACTION_DETAILS.${side === 'Deposit' ? 'DEPOSIT' : 'WITHDRAWAL'}_ADDRESS`),
      address,
      onLabelPress: on[`on${side}AddressLabelPress`],
      onAddressPress: () => on[`on${side}AddressPress`](address),
    })),
  };
}
