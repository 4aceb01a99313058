/*
 * Maps the route names declared in the feature to their components, behind its dynamic import.
 */
import { HybridWalletKeyScreen } from './HybridWalletKeyScreen';
import { HybridWalletMenu } from './HybridWalletMenu';
import { HybridWalletsScreen } from './HybridWalletsScreen';

export const screens = {
  HybridWallets: HybridWalletsScreen,
  HybridWalletMenu,
  HybridWalletKey: HybridWalletKeyScreen,
};
