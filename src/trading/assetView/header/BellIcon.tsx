/*
 * Shows a bell in the header that leads either to creating a price alert or to managing existing
 * ones. `AlertsButton` supplies the navigation and the display currency as quote; `BellIcon` picks
 * the bell. It appears only for a currency that has a price and is not the display currency
 * itself.
 */
import { useFlow, useTap } from '@frontend/app-core';
import { BellFilled, BellPlus } from '@frontend/design-system-icons';
import { getCommonPairName, isCurrency } from '@frontend/formatting-core';
import { useGetMarketAlertTriggers } from '@frontend/zweb-internal-handlers';
import { useRootNavigation } from '../../../base/navigation';
import { pricesStore$, useDisplayCurrency } from '../../../markets/markets';

import type { PageAsset } from '../params';
import { useTranslation } from '../texts';
import { HeaderButton } from './HeaderButton';

/** Renders its caller when the first price arrives, and for no later one. */
export function useCanCreatePriceAlerts({ asset }: { asset: PageAsset | undefined }): boolean {
  const displayCurrency = useDisplayCurrency();
  const code = isCurrency(asset) && asset.asset !== displayCurrency ? asset.asset : undefined;
  // The comparison runs inside the flow, so the component sees a boolean and not the price. A
  // missing price or 0 gives false, 1.2 gives true, and a move to 1.3 is still true.
  return useTap(useFlow(() => Boolean(code && (pricesStore$(code).get()?.price ?? 0) > 0), [code]));
}

interface BellIconProps {
  asset: PageAsset;
  quote: string;
  handleAddAlert: () => void;
  handleManageAlerts: () => void;
}

export function BellIcon({ asset, quote, handleAddAlert, handleManageAlerts }: BellIconProps) {
  const { t } = useTranslation();
  const canCreate = useCanCreatePriceAlerts({ asset });
  const pair = getCommonPairName(`${asset.asset}/${quote}`);
  // One item is enough, as only the existence of an alert matters. Until the data arrives, the
  // bell for adding is shown.
  const { data } = useGetMarketAlertTriggers({
    params: { query: { alert_type: 'consumer', market_pair_name: pair, limit: 1 } },
  });
  if (!canCreate) return null;
  return data?.items.length ? (
    <HeaderButton
      accessibilityLabel={t('ASSET_DETAIL.ALERTS.MANAGE')}
      icon={BellFilled}
      onPress={handleManageAlerts}
    />
  ) : (
    <HeaderButton
      accessibilityLabel={t('ASSET_DETAIL.ALERTS.ADD')}
      icon={BellPlus}
      onPress={handleAddAlert}
    />
  );
}

export function AlertsButton({ asset }: { asset: PageAsset }) {
  const navigation = useRootNavigation();
  const quote = useDisplayCurrency();
  return (
    <BellIcon
      asset={asset}
      handleAddAlert={() =>
        navigation.navigate('PriceAlertCreation', { asset: asset.asset, quote })
      }
      handleManageAlerts={() => navigation.navigate('ManageAlerts')}
      quote={quote}
    />
  );
}
