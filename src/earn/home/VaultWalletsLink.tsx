import { Layout, TextLink } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../navigation';
import { useHybridWallets } from '../hybridWallets/useHybridWallets';
import { useTranslation } from './texts';

/** To the wallets that hold the vaults, also for those who have Auto Earn off. */
export function VaultWalletsLink() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { data: wallets = [] } = useHybridWallets();
  if (wallets.length === 0) return null;
  return (
    <Layout spacingHorizontal={5}>
      <TextLink
        onPress={() => navigation.navigate('HybridWallets')}
        text={t('EARN.HOME.VAULT_WALLETS')}
      />
    </Layout>
  );
}
