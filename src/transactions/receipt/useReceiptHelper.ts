/*
 * Lets a screen open a receipt, either on top of itself or after it has closed, and tells whether
 * the receipt route exists.
 */
import { type AppParamList, useCloseThen, useOptionalRoute } from '../../navigation';

export function useReceiptHelper() {
  const closeThen = useCloseThen();
  const openReceipt = useOptionalRoute('TransactionReceipt');
  return {
    canOpenReceipt: openReceipt !== undefined,
    /** With `popStack`, the calling screen closes first. */
    navigateToReceipt({
      popStack,
      ...receipt
    }: AppParamList['TransactionReceipt'] & { popStack?: boolean }) {
      // Without the route this does nothing, yet `popStack` still closes the caller; check
      // `canOpenReceipt` first.
      const open = () => openReceipt?.(receipt);
      if (popStack) closeThen(open);
      else open();
    },
  };
}
