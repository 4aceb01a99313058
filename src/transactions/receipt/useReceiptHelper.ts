import { closeThen } from '@frontend/hooks';
import { type AppParamList, useOptionalRoute, useRootNavigation } from '../../navigation';

export function useReceiptHelper() {
  const navigation = useRootNavigation();
  const openReceipt = useOptionalRoute('Receipt');
  return {
    canOpenReceipt: openReceipt !== undefined,
    /** With `popStack`, the calling screen closes first. */
    navigateToReceipt({ popStack, ...receipt }: AppParamList['Receipt'] & { popStack?: boolean }) {
      const open = () => openReceipt?.(receipt);
      if (popStack) closeThen(navigation, open);
      else open();
    },
  };
}
