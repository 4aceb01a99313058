import { Clock } from '@frontend/design-system-icons';
import { useFundingStakingDisclaimer } from '@frontend/earn-sdk';
import { getCommonAssetName } from '@frontend/formatting-core';
import { AmountFormatPreset } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { getFundingNetworkStatusNotificationTexts } from '../../../core/utils';
import {
  useFundingSDKFormatAmountFn,
  useFundingSDKTranslation,
  useOneFundingDepComponents,
} from '../../context';
import { useTranslation } from './texts';
import { useArrivingDeposits } from './useArrivingDeposits';

/** Above a deposit's details: what is on its way, delays, and the editors' warnings. */
export function DepositNotices({ method }: { method: FundingSDKMethod }) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  const translateFn = useFundingSDKTranslation().t;
  const delay = getFundingNetworkStatusNotificationTexts({ sdkMethod: method, translateFn });
  const format = AmountFormatPreset['$1,500 | 0.2002002 ETH'];
  const isStakedByItself = useFundingStakingDisclaimer({
    countryCode: method.models.readSettings?.country,
    assetSymbol: method.asset,
  });
  return (
    <>
      {useArrivingDeposits(method).map(({ id, amount }) => (
        <Notification
          key={id}
          icon={Clock}
          text={t('OneFunding.Deposit.Pending.Text')}
          title={t('OneFunding.Deposit.Pending.Title', {
            amount: formatAmountFn(amount, method.asset, format, 'formattedAmountWithAsset'),
          })}
          tone="info"
        />
      ))}
      {isStakedByItself && (
        <Notification
          text={t('OneFunding.Deposit.Staked.Text')}
          title={t('OneFunding.Deposit.Staked.Title', { asset: getCommonAssetName(method.asset) })}
          tone="info"
        />
      )}
      {delay && <Notification text={delay.body} title={delay.title} tone="warning" />}
      {method.networkWarnings?.map((warning) => (
        <Notification key={warning} text={warning} tone="warning" />
      ))}
    </>
  );
}
