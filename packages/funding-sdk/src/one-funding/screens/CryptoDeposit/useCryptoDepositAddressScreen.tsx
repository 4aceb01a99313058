/*
 * Shows the address to which a crypto deposit must be sent, as a QR code and as text, with its
 * network, its expiry and further facts below. The method comes from the deposit frame and the
 * address from a hook that may still be selecting or creating it; until both exist, a loading or
 * failure screen takes its place. A memo or tag gets its own row and warning, and is shared along
 * with the address. Taps for a larger code or the address list go out as events.
 */
import { useIsDense } from '@frontend/design-system-core';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKInfoItem } from '../../../core/types';
import { getDepositAddressExpiry, getDepositAddressMemoOrTag } from '../../../core/utils';
import {
  useFundingSDKTranslation,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
} from '../../context';
import { CopyButton, DepositNotices, useDepositFrame } from '../deposits';
import { Body, useOneFundingSend } from '../shared';
import { useDepositAddress } from './depositAddress';
import { useTranslation } from './texts';

export function useCryptoDepositAddressScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const sdkTexts = useFundingSDKTranslation();
  const {
    Button,
    Card,
    CryptoFullAddress,
    Layout,
    Notification,
    QRCode,
    SDKGroupedInfoItems,
    Text,
  } = useOneFundingDepComponents();
  const share = useOneFundingDepHooks().useShareAddress();
  const formatTime = useDateTimeFormatter('medium', 'datetime');
  const send = useOneFundingSend();
  // With it, a warning of a tag is in sight in a low window.
  const gap = useIsDense() ? 3 : 4;
  const { store, method, asset, frame, loading, failure } = useDepositFrame();
  const { address, retry } = useDepositAddress(method);
  // Stands below the hooks, which have to run in the same order on each render. A retry means that
  // something can be tried again, so the failure screen offers it; otherwise the wait goes on.
  if (!method || !address) return retry ? failure(retry) : loading;

  const memo = getDepositAddressMemoOrTag(address, method, sdkTexts.t, sdkTexts.exists);
  // The name of the method stands in where no network name is known, so the warning under the
  // address still names something.
  const network = method.crypto?.networkName ?? method.texts.displayName;
  // Undefined without a memo, which leaves out both the row and its warning. The value is visible
  // as the secondary label, and copying yields the bare value without its label.
  const memoRow: FundingSDKInfoItem | undefined = memo && {
    label: memo.uiMappedFieldLabel,
    secondaryLabel: memo.fieldValue,
    value: { text: '', copyText: memo.fieldValue, required: true },
  };
  // Where an address has no expiry, the row for it is left out.
  const unixTimestamp = getDepositAddressExpiry(address);
  // The groups from the store are flattened, so their items follow the network and the expiry in
  // one untitled list.
  const facts = [
    { label: t('OneFunding.CryptoDeposit.Network'), value: network },
    ...(unixTimestamp
      ? [{ label: t('OneFunding.CryptoDeposit.ValidUntil'), value: formatTime({ unixTimestamp }) }]
      : []),
    ...store.getSDKGroupedInfoItems('DepositDetails').flatMap(({ items }) => items),
  ];
  // Shared by the two text buttons under the address; as const keeps the literal types that the
  // button's props expect.
  const link = { emphasis: 'none', size: 'sm', tone: 'brand' } as const;
  // The frame comes first and the two body parts replace its own, if it has them.
  return {
    ...frame,
    bodyMiddleContent: (
      <Layout gap={gap}>
        <DepositNotices method={method} />
        <Card>
          <Layout align="center" gap={gap}>
            <QRCode size="md" testID="DepositQRCode" value={address.copyValue} />
            <CryptoFullAddress address={address.copyValue} />
            <Text textAlign="center" tone="neutral" type="body3">
              {t('OneFunding.CryptoDeposit.OnlyThisNetwork', { asset, network })}
            </Text>
            <Layout gap={3} horizontal justify="center" wrap>
              <Button
                {...link}
                onPress={() => send({ type: 'SHOW_QR_CODE' })}
                text={t('OneFunding.CryptoDeposit.EnlargeCode')}
              />
              <Button
                {...link}
                onPress={() => send({ type: 'LIST_ADDRESSES' })}
                text={t('OneFunding.CryptoDeposit.Addresses')}
              />
            </Layout>
          </Layout>
        </Card>
        {memoRow && (
          <>
            <SDKGroupedInfoItems sdkGroupedInfoItems={[{ groupTitle: '', items: [memoRow] }]} />
            <Notification
              text={t('OneFunding.CryptoDeposit.MemoNeeded', {
                label: memoRow.label,
              })}
              tone="warning"
            />
          </>
        )}
        <SDKGroupedInfoItems sdkGroupedInfoItems={[{ groupTitle: '', items: facts }]} />
      </Layout>
    ),
    bodyBottomContent: (
      <Layout gap={3} horizontal>
        <Body.BottomButton
          text={t('OneFunding.Deposit.Share')}
          emphasis="medium"
          onPress={() =>
            void share(method.models.assetInfo, {
              address: address.copyValue,
              memo: memo?.fieldValue,
            })
          }
        />
        <Layout flex>
          <CopyButton
            accessibilityLabel={t('OneFunding.CryptoDeposit.CopyAddress')}
            text={t('OneFunding.CryptoDeposit.Copy')}
            value={address.copyValue}
          />
        </Layout>
      </Layout>
    ),
  };
}
