/*
 * Warns about one withdrawal problem, with the text whose key ends in that problem's name; a
 * restricted account alone adds a button to support, which is where its text sends the customer.
 */
import { useOneFundingDepComponents } from '../../context';
import { useOneFundingScreenCommonCallbacks } from '../shared';
import { useTranslation } from './texts';
import type { WithdrawalProblem } from './withdrawalOrder';

export function WithdrawalProblemNotice({ problem }: { problem: WithdrawalProblem }) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const { onHelp } = useOneFundingScreenCommonCallbacks();
  const support = { text: t('COMMON.CONTACT_SUPPORT'), onPress: onHelp };
  return (
    <Notification
      buttonPropsList={problem === 'accountRestricted' ? [support] : undefined}
      text={t(`OneFunding.Withdrawal.Problem.${problem}`)}
      tone="warning"
    />
  );
}
