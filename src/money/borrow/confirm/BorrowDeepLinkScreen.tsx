import { useVisibleEffect } from '@frontend/hooks';
import { useCloseThen, useRootNavigation } from '../../../base/navigation';
import { DeferredRouteLoader } from '../../../components/DeferredRouteLoader';
import { useLoanCentreData } from '../LoanCentre/useLoanCentreData';

/** Gives way to where the customer can go on: to a further loan, or to the loans that there are. */
export function BorrowDeepLinkScreen() {
  const navigation = useRootNavigation();
  const closeThen = useCloseThen();
  const { state, canBorrowMore } = useLoanCentreData();
  useVisibleEffect(() => {
    if (state === 'loading') return;
    const target = state === 'active' && canBorrowMore ? 'BorrowFlow' : 'LoanCentre';
    closeThen(() => navigation.navigate(target));
  }, [state, canBorrowMore]);
  return <DeferredRouteLoader />;
}
