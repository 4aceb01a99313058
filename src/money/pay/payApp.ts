/*
 * Decides how the customer gets into the pay app: through the explaining panel, straight through a
 * link, or by way of the store. useOpenBixo combines the install check with a mark kept in MMKV
 * storage, and MigrateToPayApp sets that mark when it appears. Both the panel's button and the
 * direct path end in openBixoApp.
 */
import { useListenAppActiveState } from '@frontend/hooks';
import { AppSchemes, BIXO_SHORT_LINK, openStore, openUrlIfPossible } from '@frontend/linking';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useCallback, useEffect, useState } from 'react';
import { createMMKV, useMMKVBoolean } from 'react-native-mmkv';
import { useRootNavigation } from '../../base/navigation';
import { canOpenLink } from '../../base/platform';

export const PAY_SCHEME = AppSchemes['vorlan-pay'].urlScheme;

const storage = createMMKV({ id: 'PAY_APP_MIGRATION_PANEL_STORAGE_ID' });
const PANEL_SHOWN = 'WAS_PAY_APP_REDIRECT_PANEL_SHOWN';

export const useIsPayAppMigrationEnabled = () => useBooleanFlag('enablePayAppMigration');

export async function openBixoApp(link: string | undefined): Promise<void> {
  // Without a link the short link is opened unchecked; a link that the device cannot open leads to
  // the store instead.
  if (!link || (await canOpenLink(link))) await openUrlIfPossible(link || BIXO_SHORT_LINK);
  else await openStore('vorlan-pay');
}

/** Nothing until the device has answered. The customer may install it while this app is away. */
export function useHasBixoAppInstalled(): boolean | undefined {
  const [isInstalled, setIsInstalled] = useState<boolean>();
  // The stable identity makes the effect ask once on mount and not after each render.
  const ask = useCallback(() => void canOpenLink(PAY_SCHEME).then(setIsInstalled), []);
  useEffect(ask, [ask]);
  useListenAppActiveState(ask);
  return isInstalled;
}

export const setPayAppRedirectPanelShown = (wasShown: boolean): void =>
  storage.set(PANEL_SHOWN, wasShown);

export function useShowPayAppMigrationPanel() {
  const isInstalled = useHasBixoAppInstalled();
  const [wasShown] = useMMKVBoolean(PANEL_SHOWN, storage);
  // The panel is skipped only when both are true. While the device has not answered, !(undefined
  // && true) is true, so the panel still shows.
  return {
    shouldShowPayAppMigrationPanel: !(isInstalled && wasShown),
    setPayAppRedirectPanelShown,
  };
}

/** Opens the pay app, after explaining it to those who lack it or have not been told. */
export function useOpenBixo() {
  const navigation = useRootNavigation();
  const { shouldShowPayAppMigrationPanel } = useShowPayAppMigrationPanel();
  return async (link: string | undefined) => {
    if (shouldShowPayAppMigrationPanel) navigation.navigate('MigrateToPayApp', { link });
    else await openBixoApp(link);
  };
}
