import { Warning } from '@frontend/design-system-icons';
import { useGetBorvikV1Loans } from '@frontend/zweb-internal-handlers';
import { FundingMode } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { requestOptions } from '../../../requestOptions';
import { useOneFundingDepComponents } from '../context';
import { useKycAttributes } from '../limits/accountFacts';
import { useTranslation } from './texts';

/** Only a customer who is cleared for loans can have one. */
export function useLoanWithdrawalGuard(sdkMethod: FundingSDKMethod | undefined) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const isWithdrawal = sdkMethod?.mode === FundingMode.Withdraw;
  const mayBorrow = Boolean(useKycAttributes({ options: { enabled: isWithdrawal } }).data?.['trade-borvik']);
  const { data } = useGetBorvikV1Loans({
    params: { query: { status: 'active', limit: 1 }, options: requestOptions },
    options: { enabled: isWithdrawal && mayBorrow },
  });
  return {
    warningContent: isWithdrawal && data?.loans?.length ? <Notification tone="warning" icon={Warning} text={t('OneFunding.LoanWarning')} /> : undefined,
  };
}
