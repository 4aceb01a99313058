/*
 * Shows the margin call as a sheet, with the same words as the card in the loan centre but with
 * actions of its own. Repaying leads to the loan centre, where a loan can be picked, as the sheet
 * itself stands for no single loan.
 */
import { Warning } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../base/navigation';
import { useLocalizedFunding } from '../funding';

import { useTranslation } from './texts';
import { useActiveLoans } from './useActiveLoans';
import { useMarginWarning } from './useMarginWarning';

export function MarginCallSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { loans, asset = '' } = useActiveLoans();
  // Funding can be missing, and then the second action has no press handler.
  const { startLocalizedFunding } = useLocalizedFunding();
  // The term is that of the first active loan, or undefined when there is none.
  const act = useMarginWarning({ borrowAsset: asset, loanTermDays: loans[0]?.period_days });
  return (
    <InfoSheet
      actions={[
        {
          text: t('LOAN_CENTRE.MARGIN_CALL.REPAY_LOAN'),
          onPress: act('repay_loan', () => navigation.navigate('LoanCentre')),
        },
        {
          text: t('LOAN_CENTRE.MARGIN_CALL.ADD_MONEY'),
          onPress: startLocalizedFunding && act('deposit_funds', startLocalizedFunding),
        },
      ]}
      body={t('LOAN_CENTRE.MARGIN_CALL.BODY')}
      icon={Warning}
      testID="MarginCallSheet"
      title={t('LOAN_CENTRE.MARGIN_CALL.TITLE')}
      tone="negative"
    />
  );
}
