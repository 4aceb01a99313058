import { Warning } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { accountProfileCountrySelector } from '@frontend/monorepo-user-account-legacy';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { useLocalizedFunding } from '../funding/useLocalizedFunding';
import { useOptionalRoute } from '../navigation';
import { bucketPortfolioValue } from './loanHealth';
import { useTranslation } from './texts';
import { useActiveLoans } from './useActiveLoans';

export function MarginCallSheet() {
  const { t } = useTranslation();
  const { loans, asset, summary } = useActiveLoans();
  const openLoanCentre = useOptionalRoute('LoanCentre');
  const { startLocalizedFunding } = useLocalizedFunding();
  const globals = {
    openLoanCount: loans.length,
    portfolioValueBucket: bucketPortfolioValue(Number.parseFloat(summary?.portfolio_value ?? '')),
    geo: useSelector(accountProfileCountrySelector),
  };

  const trackShown = useEffectEvent(() => {
    void trackingPlan.loansMarginWarningShown({ ...globals, warningType: 'margin_call' });
  });
  useEffect(() => trackShown(), []);

  const tracked = (action: 'repay_loan' | 'deposit_funds', open: () => void) => () => {
    void trackingPlan.loansMarginWarningActioned({
      ...globals,
      action,
      borrowCurrency: asset ?? '',
      loanTermDays: loans[0]?.period_days,
    });
    open();
  };
  return (
    <InfoSheet
      actions={[
        {
          text: t('LOAN_CENTRE.MARGIN_CALL.REPAY_LOAN'),
          onPress: openLoanCentre && tracked('repay_loan', () => openLoanCentre(undefined)),
        },
        {
          text: t('LOAN_CENTRE.MARGIN_CALL.ADD_MONEY'),
          onPress: startLocalizedFunding && tracked('deposit_funds', startLocalizedFunding),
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
