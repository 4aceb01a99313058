/*
 * Presents the BTC vault in a sheet whose one action leads to the vault's intro screen.
 */
import { SparklesFilled } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../base/navigation';
import { useTranslation } from './texts';

export function BtcVaultUpsellSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <InfoSheet
      actions={[
        {
          text: t('BTC_VAULT_UPSELL.LEARN_MORE'),
          // The asset is fixed, since the sheet reads no route parameters and its texts are for
          // the BTC vault alone.
          onPress: () => navigation.navigate('VaultIntroScreen', { asset: 'BTC' }),
        },
      ]}
      body={t('BTC_VAULT_UPSELL.BODY')}
      icon={SparklesFilled}
      testID="BtcVaultUpsellSheet"
      title={t('BTC_VAULT_UPSELL.TITLE')}
      tone="brand"
    />
  );
}
