/*
 * Shows the created Lightning request as a QR code with its amount, a countdown and a copy button,
 * and looks out for the payment meanwhile. The expiry comes from decoding the request itself, not
 * from a time stored beside it. Once it has passed, the screen first makes sure that deposits were
 * read after that moment, and only then says that the request has expired.
 */
import { Clock } from '@frontend/design-system-icons';
import { useHasPassed } from '@frontend/hooks';
import type { OneFundingScreenProps } from '../../../core/kit';
import { maskAddress } from '../../../core/utils';
import { decodeLightningRequest } from '../../../core/utils/lightningRequest';
import { useOneFundingDepComponents } from '../../context';
import { LightningAmount } from '../../info';
import { ArrivalNotices, CopyButton, useArrivingDeposits, useDepositFrame } from '../deposits';
import { Body, InfoMessage } from '../shared';
import { useTranslation } from './texts';
import { useWorthInDisplayCurrency } from './useWorthInDisplayCurrency';

export function useCryptoDepositBtcLightningRequestScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Card, Layout, QRCode, SDKGroupedInfoItems, Text } = useOneFundingDepComponents();
  const { store, method, frame, loading, failure } = useDepositFrame();
  const arrivals = useArrivingDeposits(method);
  const { inputAmount, flowSpecific } = store.basePublicStore;
  const request = flowSpecific?.BitcoinLightningDeposit?.request;
  // Hooks below depend on this, so it runs even without a request, with an empty text in its
  // place.
  const decoded = decodeLightningRequest(request ?? '');
  // From seconds to milliseconds, to compare with `readAt` and to build the `Date`. Undefined if
  // the request can't be decoded.
  const expiresAt = decoded && decoded.expiry * 1000;
  const hasExpired = useHasPassed(expiresAt);
  const worth = useWorthInDisplayCurrency(inputAmount);
  // Covers a missing method, request or amount as well as a request that can't be decoded; beyond
  // this line all four are known.
  if (!method || !request || !inputAmount || !expiresAt) return loading;

  // A payment made in time may not have been heard of yet.
  if (hasExpired && arrivals.readAt < expiresAt)
    return arrivals.hasFailedToRead ? failure(() => void arrivals.readAgain()) : loading;
  // Reached only when the deposits were read at or after the expiry. With `expiresAt` at 1000000,
  // a reading at 999000 still gives the loading or failure screen, and one at 1000500 leads here.
  // Renewing goes back through `frame.onBack`, as this screen can't create a request.
  if (hasExpired) {
    return {
      ...frame,
      variant: 'centered-info',
      bodyMiddleContent: (
        <InfoMessage
          icon={{ type: 'VDSIcon', vdsIcon: Clock, tone: 'warning', circle: true }}
          text={t('OneFunding.LightningDeposit.Expired.Text')}
          title={t('OneFunding.LightningDeposit.Expired.Title')}
        />
      ),
      bodyBottomContent: (
        <Body.BottomButton
          onPress={frame.onBack}
          text={t('OneFunding.LightningDeposit.Expired.Renew')}
        />
      ),
    };
  }

  // The masked request is only for reading; the QR code and the copy button below carry the full
  // one.
  const items = [
    { label: t('OneFunding.LightningDeposit.Request'), value: maskAddress(request) },
    {
      label: t('OneFunding.LightningDeposit.ExpiresIn'),
      value: { countdownTill: new Date(expiresAt), format: 'mm:ss' as const },
    },
  ];
  return {
    ...frame,
    bodyMiddleContent: (
      <Layout gap={4}>
        <ArrivalNotices arrivals={arrivals} method={method} />
        <Card>
          <Layout align="center" gap={4}>
            <LightningAmount {...worth} amount={inputAmount} asset={method.asset} />
            <QRCode size="lg" testID="DepositQRCode" value={request} />
            <Text textAlign="center" tone="neutral" type="body3">
              {t('OneFunding.LightningDeposit.Hint')}
            </Text>
          </Layout>
        </Card>
        <SDKGroupedInfoItems sdkGroupedInfoItems={[{ groupTitle: '', items }]} />
      </Layout>
    ),
    bodyBottomContent: <CopyButton text={t('OneFunding.LightningDeposit.Copy')} value={request} />,
  };
}
