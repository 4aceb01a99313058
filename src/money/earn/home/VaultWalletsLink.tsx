import { Layout, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';

/** To the wallets that hold the vaults, also for those who have Auto Earn off. */
export function VaultWalletsLink() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return (
    <Layout spacingHorizontal={5}>
      <TextLink
        onPress={() => navigation.navigate('HybridWallets')}
        text={t('EARN.HOME.VAULT_WALLETS')}
      />
    </Layout>
  );
}
