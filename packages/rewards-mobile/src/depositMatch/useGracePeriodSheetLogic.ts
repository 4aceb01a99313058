import type { NoticeRequest } from './getPlansRequiringNotification';
import { useDepositMatchStorage } from './useDepositMatchStorage';

/** Of the notices that are needed, those that may be shown now. */
export function useGracePeriodSheetLogic(requests: readonly NoticeRequest[]) {
  const { canShowGracePeriod, canShowClawback, markGracePeriodShown, markClawbackShown } =
    useDepositMatchStorage();
  const plansToShow = requests.filter(({ type, incentiveDetails: { name } }) =>
    type === 'gracePeriod' ? canShowGracePeriod(name) : canShowClawback(name),
  );
  return { plansToShow, markGracePeriodShown, markClawbackShown };
}
