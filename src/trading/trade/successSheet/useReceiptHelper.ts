/*
 * Opens a transaction's receipt, either straight away or once the calling screen has closed.
 */
import { type AppParamList, useCloseThen, useRootNavigation } from '../../../base/navigation';

export function useReceiptHelper() {
  const closeThen = useCloseThen();
  const navigation = useRootNavigation();
  return {
    /** With `popStack`, the calling screen closes first. */
    navigateToReceipt({
      popStack,
      ...receipt
    }: AppParamList['TransactionReceipt'] & { popStack?: boolean }) {
      // popStack was split off above, so it doesn't end up among the route's params.
      const open = () => navigation.navigate('TransactionReceipt', receipt);
      if (popStack) closeThen(open);
      else open();
    },
  };
}
