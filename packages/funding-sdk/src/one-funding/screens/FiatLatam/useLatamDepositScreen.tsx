import { Clock, Warning } from '@frontend/design-system-icons';
import { useHasPassed } from '@frontend/hooks';
import type { LatamDepositDetails } from '@frontend/zweb-internal-handlers';
import type { ReactNode } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { commonFormatter } from '../../../core/utils';
import { useOneFundingDepComponents } from '../../context';
import { ArrivalNotices, useArrivingDeposits, useDepositFrame } from '../deposits';
import { AssetIconWithAmount, Body, InfoMessage } from '../shared';
import { useTranslation } from './texts';
import type { useCreateLatamDepositRequestOnLoad } from './useCreateLatamDepositRequestOnLoad';

interface LatamDepositScreen {
  request: ReturnType<typeof useCreateLatamDepositRequestOnLoad>;
  /** While the details are on their way. */
  waiting: OneFundingScreenProps;
  content: ReactNode;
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
  const expiresAt = details && Date.parse(details.expire_time);
  const hasExpired = useHasPassed(expiresAt);
  const arrivals = useArrivingDeposits(method);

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
  if (refusal)
    return message(
      Warning,
      t('OneFunding.PayAmigo.Deposit.Refused.Title'),
      t(`OneFunding.PayAmigo.Deposit.Refused.${refusal}`),
      { text: t('OneFunding.PayAmigo.Deposit.Refused.Button'), onPress: frame.onBack },
    );
  if (hasFailed) return failure(() => void retry());
  if (!method || !details || !expiresAt) return waiting;
  // Whoever has paid must not be asked to pay again, nor to get new details.
  if (arrivals.hasComeFor(requestId))
    return {
      ...frame,
      bodyMiddleContent: (
        <Layout gap={4}>
          <ArrivalNotices arrivals={arrivals} method={method} />
        </Layout>
      ),
      bodyBottomContent: (
        <Body.BottomButton
          onPress={() => frame.onClose()}
          text={t('OneFunding.PayAmigo.Deposit.Paid.Button')}
        />
      ),
    };
  // A payment made in time may not have been heard of yet.
  if (hasExpired && arrivals.readAt < expiresAt)
    return arrivals.hasFailedToRead ? failure(() => void arrivals.readAgain()) : waiting;
  if (hasExpired)
    return message(
      Clock,
      t('OneFunding.PayAmigo.Deposit.Expired.Title'),
      t('OneFunding.PayAmigo.Deposit.Expired.Text'),
      { text: t('OneFunding.PayAmigo.Deposit.Expired.Button'), onPress: renew },
    );

  const { asset, amount } = details.credited;
  const terms = [
    {
      label: t('OneFunding.PayAmigo.Deposit.Credited'),
      value: store.formatAmountFn(amount, asset, commonFormatter, 'formattedAmountWithAsset'),
    },
    {
      label: t('OneFunding.PayAmigo.Deposit.ExpiresIn'),
      value: { countdownTill: new Date(expiresAt), format: 'mm:ss' as const },
    },
  ];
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
