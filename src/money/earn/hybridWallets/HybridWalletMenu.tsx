/*
 * Shows the actions for the wallet whose address the route carries. The wallet's state and
 * remaining time decide which item ids apply, and the actions record maps each id to what a tap
 * does. Both key items open the same screen, which chooses its wording from the wallet's state.
 */
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Layout,
  ListItem,
  Text,
  useCopyToClipboard,
} from '@frontend/design-system-ui-kit-mobile';
import { useHasPassed } from '@frontend/hooks';
import { openUrlIfPossible } from '@frontend/linking';
import { openRoute, useCloseThen, useRouteParams } from '../../../base/navigation';
import { useTranslation } from './texts';
import { useHybridWallets } from './useHybridWallets';
import {
  getDisplayEnd,
  getExplorerUrl,
  getWalletMenuItems,
  truncateAddress,
  useIsKeyEjectionEnabled,
  type WalletMenuItemId,
} from './walletMenu';

/** What can be done with one wallet. */
export function HybridWalletMenu() {
  const { t } = useTranslation();
  const closeThen = useCloseThen();
  const { address } = useRouteParams<'HybridWalletMenu'>();
  const { copyToClipboard } = useCopyToClipboard({ showToast: true });
  const isKeyEjectionEnabled = useIsKeyEjectionEnabled();
  const { data = [] } = useHybridWallets();
  const entry = data.find(({ wallet }) => wallet.address === address);
  // Without an entry there is no end to compare, and the result goes unused because the item list
  // is then empty.
  const hasTimeLeft = !useHasPassed(entry && getDisplayEnd(entry));
  const title = truncateAddress(address);

  const openKey = () => openRoute('HybridWalletKey', { address });
  // Being a full Record, it stops compiling when an item id is added without an action.
  const actions: Record<WalletMenuItemId, () => void> = {
    copyAddress: () => void copyToClipboard(address),
    viewInExplorer: () => void (entry && openUrlIfPossible(getExplorerUrl(entry))),
    viewPrivateKey: openKey,
    unlinkAndExport: openKey,
  };
  // With the flag off, the destructive items drop out, leaving copy and explorer. Until the wallet
  // is found, the sheet has only its title.
  const items = entry
    ? getWalletMenuItems({ state: entry.wallet.state, t, hasTimeLeft }).filter(
        ({ destructive }) => isKeyEjectionEnabled || !destructive,
      )
    : [];
  return (
    <BottomSheet isScreensPanel title={title}>
      <Layout spacingHorizontal={BOTTOM_SHEET_SPACING} testID="HybridWalletMenu">
        {items.map(({ id, label, destructive }) => (
          <ListItem key={id} onPress={() => closeThen(actions[id])}>
            <ListItem.Left>
              <Text tone={destructive ? 'negative' : 'primary'} type="label1">
                {label}
              </Text>
            </ListItem.Left>
          </ListItem>
        ))}
      </Layout>
    </BottomSheet>
  );
}
