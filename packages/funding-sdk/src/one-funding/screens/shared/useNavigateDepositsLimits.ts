/*
 * Returns a callback that opens the deposit limits, choosing between two machine events by an
 * experiment that is read on each render.
 */
import { useLatestCallback } from '@frontend/hooks';
import { useEnableContextDepositLimits } from '../../data/experiments/useFundingExperiment';
import { useOneFundingSend } from './screenActions';

export function useNavigateDepositsLimits(): () => void {
  const send = useOneFundingSend();
  const isInContext = useEnableContextDepositLimits();
  return useLatestCallback(() =>
    send({ type: isInContext ? 'SHOW_DEPOSIT_LIMITS_INFO_NEW' : 'SHOW_DEPOSIT_LIMITS_INFO' }),
  );
}
