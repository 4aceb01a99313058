import { getCommonAssetName } from '@frontend/formatting-core';
import type { OneFundingScreenProps } from '../../../core/kit';
import { getDepositAddressMemoOrTag } from '../../../core/utils';
import {
  useFundingSDKPrivateStore,
  useFundingSDKTranslation,
  useIsFocused,
  useOneFundingDepComponents,
} from '../../data/context';
import { InfoContentLayout, useOneFundingScreenCommonCallbacks } from '../shared';
import { useTranslation } from './texts';

export function useCryptoDepositAddressScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const sdkTexts = useFundingSDKTranslation();
  const { CryptoFullAddress, Notification, QRCode, ShareButton, Spinner, Text } =
    useOneFundingDepComponents();
  const store = useFundingSDKPrivateStore(undefined, useIsFocused());
  const { selectedSDKMethod: method, sdkAddressesOfMethod: addresses } = store;
  const address = store.selectedSDKAddress ?? addresses?.[0];
  const memo = getDepositAddressMemoOrTag(address, method, sdkTexts.t, sdkTexts.exists);
  const asset = getCommonAssetName(store.basePublicStore.asset ?? '');
  const network = method?.crypto?.networkName;
  return {
    ...useOneFundingScreenCommonCallbacks(),
    title: t('OneFunding.CryptoDeposit.Title', { asset }),
    bodyTopContent: network && (
      <Notification
        text={t('OneFunding.CryptoDeposit.OnlyThisNetwork', { asset, network })}
        tone="warning"
      />
    ),
    bodyMiddleContent: (
      <InfoContentLayout>
        {address && <QRCode value={address.copyValue} />}
        {address && <CryptoFullAddress address={address.copyValue} justify="center" />}
        {memo && (
          <Text type="label2">
            {t('OneFunding.CryptoDeposit.MemoNeeded', {
              label: memo.uiMappedFieldLabel,
              value: memo.fieldValue,
            })}
          </Text>
        )}
        {!address && addresses && <Text>{t('OneFunding.CryptoDeposit.NoAddress')}</Text>}
        {!address && !addresses && <Spinner size="lg" />}
      </InfoContentLayout>
    ),
    bodyBottomContent: address && <ShareButton value={address.copyValue} />,
  };
}
