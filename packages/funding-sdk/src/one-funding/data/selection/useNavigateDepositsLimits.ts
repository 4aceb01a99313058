/*
 * Gives a callback that opens the information on deposit limits, sending one of two screen events
 * according to the experiment for limits in context.
 */
import { useLatestCallback } from '@frontend/hooks';
import { useOneFundingSend } from '../../screens/shared/screenActions';
import { useEnableContextDepositLimits } from '../experiments/useFundingExperiment';

export function useNavigateDepositsLimits(): () => void {
  const send = useOneFundingSend();
  const isInContext = useEnableContextDepositLimits();
  return useLatestCallback(() =>
    send({ type: isInContext ? 'SHOW_DEPOSIT_LIMITS_INFO_NEW' : 'SHOW_DEPOSIT_LIMITS_INFO' }),
  );
}
