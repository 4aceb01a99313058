import { navigationRef, openRoute, useRootNavigation } from '../../../base/navigation';
import type { EarnSuccessParams } from '../../../trading/trade';

/** Until the earn screen has come back into view. */
const RETURN_MS = 350;

/** What led to the flow, such as the choice of a strategy, must not wait behind the earn screen. */
export function useReturnToEarn() {
  const navigation = useRootNavigation();
  return () => {
    const { routes = [] } = navigationRef.current?.getRootState() ?? {};
    const isBelow = routes.some(({ name }) => name === 'EarnView');
    navigation.popTo(isBelow ? 'EarnView' : 'HomeTabs');
    openRoute('EarnView', { initialTab: 'bondedEarn' });
  };
}

/** Goes back to the earn screen, and tells there how the flow has ended. */
export function useLeaveEarnFlow() {
  const returnToEarn = useReturnToEarn();
  return (params: EarnSuccessParams) => {
    returnToEarn();
    setTimeout(() => openRoute('SuccessSheet', { flow: 'Earn', ...params }), RETURN_MS);
  };
}
