/*
 * Warns that the loans are poorly secured and offers two ways out, repaying or adding money. The
 * parent supplies both actions, and each passes through useMarginWarning under its own name before
 * it becomes a button's handler.
 */
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { useMarginWarning } from '../useMarginWarning';
import { useTranslation } from './texts';

interface MarginCallCardProps {
  onRepay: () => void;
  onAddMoney: () => void;
  borrowAsset: string;
  loanTermDays?: number;
}

/** Stands above the loans for as long as they are not secured well. */
export function MarginCallCard({ onRepay, onAddMoney, ...loan }: MarginCallCardProps) {
  const { t } = useTranslation();
  // `loan` is whatever props remain once the callbacks are taken out, so a prop added to the
  // interface reaches this hook unless it is destructured too.
  const act = useMarginWarning(loan);
  return (
    <Notification
      buttonPropsList={[
        {
          text: t('LOAN_CENTRE.MARGIN_CALL.REPAY_LOAN'),
          emphasis: 'high',
          onPress: act('repay_loan', onRepay),
        },
        {
          text: t('LOAN_CENTRE.MARGIN_CALL.ADD_MONEY'),
          emphasis: 'medium',
          onPress: act('deposit_funds', onAddMoney),
        },
      ]}
      text={t('LOAN_CENTRE.MARGIN_CALL.BODY')}
      title={t('LOAN_CENTRE.MARGIN_CALL.TITLE')}
      tone="negative"
    />
  );
}
