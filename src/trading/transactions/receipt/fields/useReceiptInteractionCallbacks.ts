/*
 * Gives the on-chain rows of a receipt their press handlers, which open a panel, open the explorer
 * or copy the transaction id. useOnChainData builds some of the names from the direction, so the
 * deposit and withdrawal handlers must keep matching names.
 */
import { useCopyToClipboard } from '@frontend/design-system-ui-kit-mobile';
import { openUrlIfPossible } from '@frontend/linking';
import { useRootNavigation } from '../../../../base/navigation';
import { t } from '../texts';

export function useReceiptInteractionCallbacks() {
  const navigation = useRootNavigation();
  const { copyToClipboard } = useCopyToClipboard();
  const showAddress = (address: string) =>
    navigation.navigate('CryptoFullAddressPanel', { address });
  const explain = () => navigation.navigate('BlockchainIdInfoPanel');
  return {
    onWithdrawalAddressPress: showAddress,
    onWithdrawalAddressLabelPress: explain,
    onDepositAddressPress: showAddress,
    onDepositAddressLabelPress: explain,
    // The void drops the promise, so the press handler itself returns nothing.
    onViewOnBlockchainExplorerPress: (url: string) => void openUrlIfPossible(url),
    onCryptoTransactionIdLabelPress: explain,
    onCryptoTransactionIdPress: (id: string) =>
      void copyToClipboard(id, t('TRANSACTION_DETAILS.COPIED_TRANSACTION_ID')),
  };
}
