/*
 * Shows a whole crypto address as selectable text in a sheet, with a button that copies it. Asset
 * and network are optional and only add wording around the address.
 */
import { Warning } from '@frontend/design-system-icons';
import {
  InfoSheet,
  Notification,
  Text,
  useCopyToClipboard,
} from '@frontend/design-system-ui-kit-mobile';
import { useRouteParams } from '../../../navigation';
import { useTranslation } from '../texts';

export function CryptoFullAddressPanel() {
  const { t } = useTranslation();
  const { address, asset, network } = useRouteParams<'CryptoFullAddressPanel'>();
  const { copyToClipboard } = useCopyToClipboard();
  const copy = () => void copyToClipboard(address, t('COMMON.COPIED_ADDRESS'));
  // Copying keeps the sheet open, so the address can still be compared. Without a network there is
  // no subtitle; without an asset the title gets no "ofAsset" context and the warning is left out.
  return (
    <InfoSheet
      actions={[{ text: t('FUNDING.COPY_ADDRESS'), onPress: copy, keepsOpen: true }]}
      body={network && t('DEPOSITS.FULL_ADDRESS.SUBTITLE', { network })}
      closeText={t('COMMON.GOT_IT')}
      title={t('DEPOSITS.FULL_ADDRESS.TITLE', { context: asset && 'ofAsset', asset })}
    >
      <Text selectable textAlign="center" type="labelMono1">
        {address}
      </Text>
      {asset ? (
        <Notification
          icon={Warning}
          size="sm"
          text={t('DEPOSITS.CRYPTO.V2.WARNING', { asset })}
          tone="warning"
        />
      ) : null}
    </InfoSheet>
  );
}
