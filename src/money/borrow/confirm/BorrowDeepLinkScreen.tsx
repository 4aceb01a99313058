import { useVisibleEffect } from '@frontend/hooks';
import { useRootNavigation } from '../../../base/navigation';
import { DeferredRouteLoader } from '../../../components/DeferredRouteLoader';
import { useLoanCentreData } from '../LoanCentre/useLoanCentreData';

/** Gives way to where the customer can go on: to a further loan, or to the loans that there are. */
export function BorrowDeepLinkScreen() {
  const navigation = useRootNavigation();
  const { state, canBorrowMore } = useLoanCentreData();
  useVisibleEffect(() => {
    if (state === 'loading') return;
    navigation.popTo(state === 'active' && canBorrowMore ? 'BorrowFlow' : 'LoanCentre');
  }, [state, canBorrowMore]);
  return <DeferredRouteLoader />;
}
