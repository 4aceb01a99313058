/*
 * Opens the vault introduction, or runs the action directly where this device has stored its
 * dismissal. The gate belongs to the module, so the hook that holds the action and the exported
 * functions that run it or store the dismissal share one pending slot.
 */
import { useRootNavigation } from '../../../base/navigation';
import { createIntroGate } from './createIntroGate';
import type { VaultIntroParams } from './params';

interface VaultCase {
  asset: string;
  hasConvertingAssets: boolean;
}

const gate = createIntroGate<VaultCase>({
  keyFor({ asset, hasConvertingAssets }) {
    if (asset === 'BTC') return 'btc_vault_intro_dismissed';
    if (asset !== 'USDC') return `vault_intro_dismissed_${asset.toLowerCase()}`;
    // Only USDC has two keys, so dismissing the plain introduction does not hide the one with
    // convertible assets. SOL gives 'vault_intro_dismissed_sol' in both cases.
    return hasConvertingAssets ? 'vault_intro_converting_dismissed' : 'vault_intro_dismissed';
  },
});

export const executeOnConfirmCallback = gate.confirm;
export const saveVaultIntroDismissalPreference = gate.dismiss;

interface VaultIntroOptions extends Omit<VaultIntroParams, 'fromDeepLink'> {
  onConfirm: () => void;
  shouldReplace?: boolean;
}

/** Explains a vault before the first allocation to it. */
export function useVaultIntroScreen() {
  const navigation = useRootNavigation();
  function openVaultIntroScreen({
    onConfirm,
    shouldReplace = false,
    ...params
  }: VaultIntroOptions) {
    const hasConvertingAssets = Boolean(params.convertAssets?.length);
    if (gate.isDismissed({ asset: params.asset, hasConvertingAssets })) return onConfirm();
    // The route gets only the remaining params, so the action is held before navigating; a later
    // opening overwrites it.
    gate.hold(onConfirm);
    if (shouldReplace) navigation.replace('VaultIntroScreen', params);
    else navigation.navigate('VaultIntroScreen', params);
  }
  return { openVaultIntroScreen };
}
