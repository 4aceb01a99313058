/*
 * Shows a deposit address in full, with a button that copies it. Asset and network are optional,
 * and the title, subtitle and warning adapt to what is known.
 */
import { Copy, Warning } from '@frontend/design-system-icons';
import { InfoSheet, Notification, useCopyToClipboard } from '@frontend/design-system-ui-kit-mobile';
import { CryptoFullAddress } from '@frontend/funding-mobile/panels';
import { useRouteParams } from '../../../base/navigation';
import { useTranslation } from './texts';

export function CryptoFullAddressView() {
  const { t } = useTranslation();
  const { address, asset, network } = useRouteParams<'CryptoFullAddressPanel'>();
  const { copyToClipboard } = useCopyToClipboard();
  // The context picks the variant of the text: with 'USDC' it reads 'Full USDC address', without
  // an asset 'Full address'. The sheet is always labelled with it, but shows it as a title only
  // when there is an asset.
  const name = t('DEPOSITS.FULL_ADDRESS.TITLE', { context: asset && 'ofAsset', asset });
  // The sheet stays open after copying, so the address can still be compared.
  const copy = () => void copyToClipboard(address, t('COMMON.COPIED_ADDRESS'));
  return (
    <InfoSheet
      accessibilityLabel={name}
      actions={[
        { text: t('FUNDING.COPY_ADDRESS'), iconStart: Copy, onPress: copy, keepsOpen: true },
      ]}
      body={network && t('DEPOSITS.FULL_ADDRESS.SUBTITLE', { network })}
      closeText={t('COMMON.GOT_IT')}
      title={asset && name}
    >
      <CryptoFullAddress address={address} justify="start" tone="neutral" type="mono" />
      {asset ? (
        <Notification
          icon={Warning}
          size="sm"
          text={t('DEPOSITS.CRYPTO.V2.WARNING', {
            context: network && 'onNetwork',
            asset,
            network,
          })}
          tone="warning"
        />
      ) : null}
    </InfoSheet>
  );
}
