import { openRoute, useRootNavigation } from '../../../base/navigation';
import type { EarnSuccessParams } from '../../../trading/trade';

/** Until the earn screen has come back into view. */
const RETURN_MS = 350;

/** Goes back to the earn screen, and tells there how the flow has ended. */
export function useLeaveEarnFlow() {
  const navigation = useRootNavigation();
  return (params: EarnSuccessParams) => {
    navigation.popTo('EarnView', { initialTab: 'bondedEarn' });
    setTimeout(() => openRoute('SuccessSheet', { flow: 'Earn', ...params }), RETURN_MS);
  };
}
