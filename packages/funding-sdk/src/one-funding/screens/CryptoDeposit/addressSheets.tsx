/*
 * Provides three sheets around a customer's deposit addresses: an enlarged QR code, the address in
 * full, and the list to choose from. They read the deposit frame's store and report taps as
 * events, leaving the choice of the next screen to whoever receives them. The two views of a
 * single address share their title, subtitle and back action through one hook. Picking a listed
 * address and creating a new one end in the same selection event.
 */
import { Plus } from '@frontend/design-system-icons';
import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKListItem } from '../../../core/types';
import { getDepositAddressMemoOrTag, maskAddress } from '../../../core/utils';
import {
  useFundingSDKTranslation,
  useOneFundingDepComponents,
  useOneFundingDepHooks,
} from '../../context';
import { CopyButton, useDepositFrame } from '../deposits';
import { Body, useOneFundingSend } from '../shared';
import { useNewDepositAddress } from './depositAddress';
import { useTranslation } from './texts';

/**
 * Collects what both single-address sheets need. Each reads the address selected in the store, so
 * an address has to be selected before they open.
 */
function useAddressSheet() {
  const { t } = useTranslation();
  const { store, method, asset, frame } = useDepositFrame();
  const network = method?.crypto?.networkName;
  const sdkTexts = useFundingSDKTranslation();
  // Missing where the method needs no memo or tag; the subtitle then names the network instead.
  const memo = getDepositAddressMemoOrTag(
    store.selectedSDKAddress,
    method,
    sdkTexts.t,
    sdkTexts.exists,
  );
  return {
    address: store.selectedSDKAddress?.copyValue ?? '',
    warning: t('OneFunding.CryptoDeposit.OnlyThisNetwork', { asset, network }),
    sheet: {
      onBack: frame.onBack,
      title: t('OneFunding.CryptoDeposit.YourAddress', { asset }),
      // Neither the code nor the address holds the memo.
      subtitle: memo
        ? t('OneFunding.CryptoDeposit.MemoBeside', {
            label: memo.uiMappedFieldLabel,
            value: memo.fieldValue,
          })
        : network,
    },
  };
}

/**
 * Shows the code by itself at a large size; the button leads on to the address as text.
 */
export function useCryptoDepositAddressQRCodeViewScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, QRCode } = useOneFundingDepComponents();
  const send = useOneFundingSend();
  const { address, sheet } = useAddressSheet();
  return {
    ...sheet,
    bodyMiddleContent: (
      <Layout align="center" spacingVertical={5}>
        <QRCode size="lg" value={address} />
      </Layout>
    ),
    bodyBottomContent: (
      <Body.BottomButton
        emphasis="medium"
        onPress={() => send({ type: 'SHOW_FULL_ADDRESS' })}
        text={t('OneFunding.CryptoDeposit.FullAddress')}
      />
    ),
  };
}

/**
 * The warning about the network stands next to the address here, since this is where it is read
 * and copied. The subtitle keeps a memo in sight, as the copy button copies the address alone.
 */
export function useCryptoDepositAddressFullViewScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { CryptoFullAddress, Layout, Notification } = useOneFundingDepComponents();
  const { address, warning, sheet } = useAddressSheet();
  return {
    ...sheet,
    bodyMiddleContent: (
      <Layout gap={5}>
        <CryptoFullAddress address={address} />
        <Notification text={warning} tone="warning" />
      </Layout>
    ),
    bodyBottomContent: (
      <CopyButton text={t('OneFunding.CryptoDeposit.CopyAddress')} value={address} />
    ),
  };
}

/**
 * Lists the addresses of the method, marks the selected one, and offers a new one until the
 * network's limit is reached.
 */
export function useCryptoDepositAddressSelectionScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const sdkTexts = useFundingSDKTranslation();
  const { SDKGroupedListItems, Text } = useOneFundingDepComponents();
  const notify = useOneFundingDepHooks().useNotification();
  const send = useOneFundingSend();
  const { store, method, frame } = useDepositFrame();
  const { createAddress, isCreating } = useNewDepositAddress(method);
  // Without this information no new address is offered, and the limit text falls back to the
  // number listed: with 3 addresses and no known limit it says 3.
  const { canGenerateNewAddress, addressesLimit } =
    method?.flowSpecificInfo.StandardCryptoDeposit ?? {};

  // A list that has not loaded counts as empty. Without a method there are no rows, since each row
  // has to carry one.
  const items = (store.sdkAddressesOfMethod ?? []).flatMap((sdkAddress): FundingSDKListItem[] => {
    if (!method) return [];
    // Address models come in several shapes and not each has is_new, hence the check for the key
    // before it is read for the tag.
    const model = sdkAddress.models.address;
    const memo = getDepositAddressMemoOrTag(sdkAddress, method, sdkTexts.t, sdkTexts.exists);
    return [
      {
        type: 'Address',
        data: { sdkMethod: method, sdkAddress },
        itemTitle: maskAddress(sdkAddress.copyValue) ?? '',
        itemDescription: memo && `${memo.uiMappedFieldLabel} ${memo.fieldValue}`,
        itemTags: 'is_new' in model && model.is_new ? [t('OneFunding.CryptoDeposit.Unused')] : [],
        selected: sdkAddress.uid === store.selectedSDKAddress?.uid,
      },
    ];
  });

  async function addAddress() {
    // There are three results: a model is selected at once, null brings the failure notice, and
    // undefined, from a tap while another creation runs, does nothing.
    const addressModel = await createAddress();
    if (addressModel) send({ type: 'SELECT_ADDRESS_BY_MODEL', addressModel });
    if (addressModel === null) {
      notify({ tone: 'negative', text: t('OneFunding.CryptoDeposit.NewAddressFailed') });
    }
  }

  return {
    onBack: frame.onBack,
    title: t('OneFunding.CryptoDeposit.Addresses'),
    bodyMiddleContent: (
      <SDKGroupedListItems
        onItemPress={(item) => {
          // The list component handles other kinds of item too; this check narrows the type so
          // that the address can be read.
          if (item.type !== 'Address') return;
          send({
            type: 'SELECT_ADDRESS_BY_MODEL',
            addressModel: item.data.sdkAddress.models.address,
          });
        }}
        sdkGroupedListItems={[{ groupTitle: '', items }]}
      />
    ),
    bodyBottomContent: canGenerateNewAddress ? (
      <Body.BottomButton
        emphasis="medium"
        iconStart={Plus}
        loading={isCreating}
        onPress={addAddress}
        text={t('OneFunding.CryptoDeposit.NewAddress')}
      />
    ) : (
      <Text textAlign="center" tone="neutral" type="body3">
        {t('OneFunding.CryptoDeposit.AddressLimit', { count: addressesLimit ?? items.length })}
      </Text>
    ),
  };
}
