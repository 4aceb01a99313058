/*
 * Leads one deposit request from the wait for its details to its payment or expiry. The request is
 * made by the caller; the method and the payments that arrive come from the deposit hooks. The
 * first state that applies is returned: refused, failed, waiting, paid, expired but not yet
 * certain, expired, and otherwise the details to pay. The order matters, because a payment that
 * has been found must win over an expiry, which would offer new details for money already sent.
 */
import { Clock, Warning, WarningCircle } from '@frontend/design-system-icons';
import { useHasPassed } from '@frontend/hooks';
import type { LatamDepositDetails } from '@frontend/zweb-internal-handlers';
import type { ReactNode } from 'react';
import { FundingSDKTransactionStatus as Status } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKInfoItem } from '../../../core/types';
import { commonFormatter } from '../../../core/utils';
import { useOneFundingDepComponents, useOneFundingDepHooks } from '../../context';
import {
  ArrivalNotices,
  useArrivalWriter,
  useArrivingDeposits,
  useDepositFrame,
} from '../deposits';
import { AssetIconWithAmount, Body, InfoMessage } from '../shared';
import { useTranslation } from './texts';
import type { useCreateLatamDepositRequestOnLoad } from './useCreateLatamDepositRequestOnLoad';

/**
 * The same two names pick the texts under OneFunding.Deposit, so the icon and the words stay in
 * step.
 */
const LOOKS = {
  Pending: { vdsIcon: Clock, tone: 'brand' },
  Failed: { vdsIcon: WarningCircle, tone: 'negative' },
} as const;

interface LatamDepositScreen {
  /**
   * Handed in and not made here: another call of that hook would draw its own id and ask for a
   * second deposit.
   */
  request: ReturnType<typeof useCreateLatamDepositRequestOnLoad>;
  /** While the details are on their way. */
  waiting: OneFundingScreenProps;
  content: ReactNode;
  /**
   * Called only in the last state, when the details are there and can still be paid.
   */
  bottomContent?: (details: LatamDepositDetails) => ReactNode;
}

/** Where to send one amount, what it becomes, and for how long that holds. */
export function useLatamDepositScreen({
  request: { requestId, details, hasFailed, refusal, retry, renew },
  waiting,
  content,
  bottomContent,
}: LatamDepositScreen): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, SDKGroupedInfoItems, Text } = useOneFundingDepComponents();
  const { store, method, frame, failure } = useDepositFrame();
  // In milliseconds, so that it can be compared with the time of the last reading below. Without
  // an expiry time it is undefined, and no countdown is shown.
  const expiresAt = details?.expire_time ? Date.parse(details.expire_time) : undefined;
  const hasExpired = useHasPassed(expiresAt);
  const arrivals = useArrivingDeposits(method);
  const write = useArrivalWriter(method);
  const navigateToExitPoint = useOneFundingDepHooks().useNavigateToExitPoint();

  // Builds the centred screen that a refusal and an expiry share; they differ in icon, texts and
  // button.
  const message = (
    vdsIcon: typeof Clock,
    title: string,
    text: string,
    button: { text: string; onPress?: () => void },
  ) => ({
    ...frame,
    variant: 'centered-info' as const,
    bodyMiddleContent: (
      <InfoMessage
        icon={{ type: 'VDSIcon', vdsIcon, tone: 'warning', circle: true }}
        text={text}
        title={title}
      />
    ),
    bodyBottomContent: <Body.BottomButton {...button} />,
  });
  // A refusal is an error as well, so it must be tested before the general failure. That one
  // offers a retry, which would send the same amount and details again; the only way on from here
  // is back.
  if (refusal)
    return message(
      Warning,
      t('OneFunding.PayAmigo.Deposit.Refused.Title'),
      t(`OneFunding.PayAmigo.Deposit.Refused.${refusal}`),
      { text: t('OneFunding.PayAmigo.Deposit.Refused.Button'), onPress: frame.onBack },
    );
  if (hasFailed) return failure(() => void retry());
  if (!method || !details) return waiting;
  // Whoever has paid must not be asked to pay again, nor to get new details.
  const payment = arrivals.findFor(requestId);
  // Found by the request id, so another deposit with the same method does not end this screen.
  if (payment) {
    // Every status but Failure is worded as pending. The name hides the request's own hasFailed,
    // which is false by this point.
    const hasFailed = payment.status === Status.Failure;
    const viewReceipt = {
      emphasis: 'none' as const,
      text: t('OneFunding.Deposit.Failed.Receipt'),
      onPress: () => navigateToExitPoint({ type: 'transactions', transactionId: payment.id }),
    };
    return {
      ...frame,
      variant: 'centered-info',
      bodyMiddleContent: (
        <InfoMessage
          icon={{ type: 'VDSIcon', circle: true, ...LOOKS[hasFailed ? 'Failed' : 'Pending'] }}
          text={t(`OneFunding.Deposit.${hasFailed ? 'Failed' : 'Pending'}.Text`)}
          title={t(`OneFunding.Deposit.${hasFailed ? 'Failed' : 'Pending'}.Title`, {
            amount: write(payment),
          })}
        />
      ),
      bodyBottomContent: (
        <Body.BottomButtonsGroup
          buttons={[
            { text: t('OneFunding.PayAmigo.Deposit.Paid.Button'), onPress: () => frame.onClose() },
            ...(hasFailed ? [viewReceipt] : []),
          ]}
        />
      ),
    };
  }
  // A payment made in time may not have been heard of yet.
  if (expiresAt && hasExpired && arrivals.readAt < expiresAt)
    return arrivals.hasFailedToRead ? failure(() => void arrivals.readAgain()) : waiting;
  // Reached once the payments have been read at or after the expiry and none was found. With an
  // expiry at 12:00:00 and a last reading at 11:59:50, the branch above still waits, or offers to
  // read again if reading failed; a reading at 12:00:05 without a payment comes here, where renew
  // starts a request with a new id.
  if (hasExpired)
    return message(
      Clock,
      t('OneFunding.PayAmigo.Deposit.Expired.Title'),
      t('OneFunding.PayAmigo.Deposit.Expired.Text'),
      { text: t('OneFunding.PayAmigo.Deposit.Expired.Button'), onPress: renew },
    );

  const { credited } = details;
  // Holds none, one or two terms, as the credited amount and the expiry time may each be missing
  // from the details.
  const terms: FundingSDKInfoItem[] = [];
  if (credited)
    terms.push({
      label: t('OneFunding.PayAmigo.Deposit.Credited'),
      value: store.formatAmountFn(
        credited.amount,
        credited.asset,
        commonFormatter,
        'formattedAmountWithAsset',
      ),
    });
  if (expiresAt)
    terms.push({
      label: t('OneFunding.PayAmigo.Deposit.ExpiresIn'),
      value: { countdownTill: new Date(expiresAt), format: 'mm:ss' },
    });
  // The large amount is the one the customer entered, in the currency of the method; the credited
  // amount in the terms is what it becomes.
  return {
    ...frame,
    bodyMiddleContent: (
      <Layout gap={4}>
        <ArrivalNotices arrivals={arrivals} method={method} />
        <AssetIconWithAmount
          amount={store.basePublicStore.inputAmount}
          asset={method.asset}
          assetClass={method.assetClass}
        />
        <SDKGroupedInfoItems sdkGroupedInfoItems={[{ groupTitle: '', items: terms }]} />
        {content}
        <Text textAlign="center" tone="neutral" type="body3">
          {t('OneFunding.PayAmigo.Deposit.ExactAmount')}
        </Text>
      </Layout>
    ),
    bodyBottomContent: bottomContent?.(details),
  };
}
