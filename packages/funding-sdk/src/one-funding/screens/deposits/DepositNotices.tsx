/*
 * Stacks the notices that accompany a deposit's details. `DepositNotices` runs
 * `useArrivingDeposits` itself, while `ArrivalNotices` takes the result as a prop, so a screen
 * that already runs that hook doesn't start a second watch with its own polling and SUCCESS event.
 * Titles of arriving and failed deposits get their amount from `useArrivalWriter`.
 */
import { Clock } from '@frontend/design-system-icons';
import { useFundingStakingDisclaimer } from '@frontend/earn-sdk';
import { getCommonAssetName } from '@frontend/formatting-core';
import type { FundingStatusEntry } from '@frontend/zweb-internal-handlers';
import { AmountFormatPreset } from '../../../core/constants';
import type { FundingSDKMethod } from '../../../core/types';
import { getFundingNetworkStatusNotificationTexts } from '../../../core/utils';
import {
  useFundingSDKFormatAmountFn,
  useFundingSDKTranslation,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
} from '../../context';
import { useTranslation } from './texts';
import { useArrivingDeposits } from './useArrivingDeposits';

/**
 * Both components need a chosen method, although `useArrivingDeposits` and `useArrivalWriter` also
 * accept undefined.
 */
interface Props {
  method: FundingSDKMethod;
}

/** "250 XRP", or "XRP" while nobody tells how much. */
export function useArrivalWriter(method: FundingSDKMethod | undefined) {
  const formatAmountFn = useFundingSDKFormatAmountFn();
  // Without a method the asset is an empty string, so the hook can run before one is chosen.
  const { asset = '' } = method ?? {};
  const format = AmountFormatPreset['$1,500 | 0.2002002 ETH'];
  // Only undefined counts as unknown: an amount of zero still goes to the formatter.
  return ({ amount }: Pick<FundingStatusEntry, 'amount'>) =>
    amount === undefined
      ? getCommonAssetName(asset)
      : formatAmountFn(amount, asset, format, 'formattedAmountWithAsset');
}

/** Above a deposit's details: whether it can be seen, what is on its way, what has failed, delays, and warnings. */
export const DepositNotices = ({ method }: Props) => (
  <ArrivalNotices arrivals={useArrivingDeposits(method)} method={method} />
);

/** The same, for a screen that follows the deposits itself. */
export function ArrivalNotices({
  method,
  arrivals: { underWay, failed, hasFailedToRead, readAgain },
}: Props & { arrivals: ReturnType<typeof useArrivingDeposits> }) {
  const { t } = useTranslation();
  const { Notification } = useOneFundingDepComponents();
  const write = useArrivalWriter(method);
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();
  const translateFn = useFundingSDKTranslation().t;
  // Takes the SDK's general translator rather than the deposit texts' `t`; a falsy result hides
  // the delay notice.
  const delay = getFundingNetworkStatusNotificationTexts({ sdkMethod: method, translateFn });
  const isStakedByItself = useFundingStakingDisclaimer({
    countryCode: method.models.readSettings?.country,
    assetSymbol: method.asset,
  });
  // The blocks don't exclude each other, so several can show at once, with a failed read first.
  // Deposits are keyed by id, but network warnings by their own text, which therefore has to
  // differ within one method.
  return (
    <>
      {hasFailedToRead && (
        <Notification
          buttonPropsList={[
            { text: t('OneFunding.Deposit.TryAgain'), onPress: () => void readAgain() },
          ]}
          direction="stacked"
          text={t('OneFunding.Deposit.NotSeen.Text')}
          title={t('OneFunding.Deposit.NotSeen.Title')}
          tone="warning"
        />
      )}
      {failed.map((deposit) => (
        <Notification
          key={deposit.id}
          buttonPropsList={[
            {
              text: t('OneFunding.Deposit.Failed.Receipt'),
              // The deposit's id doubles as the transaction id, so each failure opens its own
              // receipt.
              onPress: () =>
                navigateToExitPoint({ type: 'transactions', transactionId: deposit.id }),
            },
          ]}
          text={t('OneFunding.Deposit.Failed.Text')}
          title={t('OneFunding.Deposit.Failed.Title', { amount: write(deposit) })}
          tone="negative"
        />
      ))}
      {underWay.map((deposit) => (
        <Notification
          key={deposit.id}
          icon={Clock}
          text={t('OneFunding.Deposit.Pending.Text')}
          title={t('OneFunding.Deposit.Pending.Title', { amount: write(deposit) })}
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
