import { Warning } from '@frontend/design-system-icons';
import { useGetBorvikV1Loans } from '@frontend/zweb-internal-handlers';
import { FundingMode } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { requestOptions } from '../../../requestOptions';
import { useOneFundingDepComponents } from '../../context';
import { useTranslation } from './texts';

export function useLoanWithdrawalGuard(sdkMethod: FundingSDKMethod | undefined) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const isWithdrawal = sdkMethod?.mode === FundingMode.Withdraw;
  const { data } = useGetBorvikV1Loans({
    params: { query: { status: 'active', limit: 1 }, options: requestOptions },
    options: { enabled: isWithdrawal },
  });
  return {
    warningContent:
      isWithdrawal && data?.loans?.length ? (
        <Notification tone="warning" icon={Warning} text={t('OneFunding.LoanWarning')} />
      ) : undefined,
  };
}
