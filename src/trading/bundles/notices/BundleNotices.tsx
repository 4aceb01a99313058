/*
 * Shows three notices about a bundle: a failed load, a change of its assets under way, and a part
 * that is delisted. The first two keep no state and draw what they are given, with reloading and,
 * for the second, the margins left to the caller. The third decides for itself whether to appear,
 * from the delisting hook, the balance and whether it was closed, and then leads to the view where
 * the bundle is taken apart.
 */
import type { SpacingProps } from '@frontend/design-system-core';
import { Balance, BundlesFilled, Warning } from '@frontend/design-system-icons';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import type { UserBundle } from '@frontend/zweb-internal-handlers';
import { useState } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { useAssetName } from '../../../markets/markets';

import { useTranslation } from '../texts';
import { useBundleHasDelistedAssets } from './useBundleHasDelistedAssets';

/**
 * Shared by the loading error and the delisting notice. The notice of a pending upgrade takes its
 * margins from its caller instead.
 */
const MARGINS = { spacingBottom: 5, spacingHorizontal: 5 } as const;

export function BundleLoadingErrorNotification({ onReload }: { onReload: () => void }) {
  const { t } = useTranslation();
  return (
    <Notification
      {...MARGINS}
      buttonPropsList={[
        {
          emphasis: 'medium',
          text: t('BUNDLES_V2.DETAILS.BUNDLE_LOADING_ERROR_RELOAD'),
          onPress: onReload,
        },
      ]}
      direction="inline"
      icon={Warning}
      size="sm"
      text={t('BUNDLES_V2.DETAILS.BUNDLE_LOADING_ERROR')}
      tone="warning"
    />
  );
}

/** Its assets are being changed, and meanwhile it can't be traded. */
export function BundleUpgradePendingNotification(margins: SpacingProps) {
  const { t } = useTranslation();
  return (
    <Notification
      {...margins}
      direction="inline"
      icon={BundlesFilled}
      size="sm"
      text={t('BUNDLES.TRANSACTION.VERSION_UPGRADE_PENDING.DESCRIPTION')}
      title={t('BUNDLES.TRANSACTION.VERSION_UPGRADE_PENDING.TITLE')}
      tone="neutral"
    />
  );
}

/**
 * Both may be undefined while the caller has no holding to pass; the notice then stays hidden.
 */
interface DelistedProps {
  userBundle: Pick<UserBundle, 'asset'> | undefined;
  balance: number | undefined;
}

/** For a holder, who can't trade such an asset by itself before the bundle is taken apart. */
export function BundleHasDelistedAssetsNotification({ userBundle, balance }: DelistedProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // Kept in this component only, so a notice that was closed comes back once the component is
  // mounted anew.
  const [isClosed, setIsClosed] = useState(false);
  const symbol = userBundle?.asset;
  // Falls back to the symbol while there is no name, so a bundle "DEFI" without a known name gives
  // the button "Take DEFI apart".
  const bundleName =
    useAssetName(symbol ? { asset: symbol, asset_class: 'bundle' } : undefined) ?? symbol;
  const { data } = useBundleHasDelistedAssets({ symbol });
  // Comes after the hooks, which React needs in the same order on each render. An undefined
  // hasDelistedAssets, meaning not known yet, hides the notice just as false does, and so does a
  // balance of 0 or undefined.
  if (isClosed || !data.hasDelistedAssets || !balance) return null;
  // The whole balance goes along as the amount. The check of userBundle narrows its type, since
  // the prop may be undefined.
  const unbundle = () =>
    userBundle && navigation.navigate('UnbundleView', { userBundle, amount: balance });
  return (
    <Notification
      {...MARGINS}
      buttonPropsList={[
        { text: t('BUNDLES_V2.DELISTED_NOTIFICATION.BUTTON', { bundleName }), onPress: unbundle },
      ]}
      icon={Balance}
      onClose={() => setIsClosed(true)}
      text={t('BUNDLES_V2.DELISTED_NOTIFICATION.DESCRIPTION')}
      title={t('BUNDLES_V2.DELISTED_NOTIFICATION.TITLE', { bundleName })}
      tone="neutral"
    />
  );
}
