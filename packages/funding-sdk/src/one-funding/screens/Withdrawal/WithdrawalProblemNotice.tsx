import { useOneFundingDepComponents } from '../../context';
import { useTranslation } from './texts';
import type { WithdrawalProblem } from './withdrawalOrder';

export function WithdrawalProblemNotice({ problem }: { problem: WithdrawalProblem }) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  return <Notification text={t(`OneFunding.Withdrawal.Problem.${problem}`)} tone="warning" />;
}
