/*
 * Lays out the overview of an asset's page as a set of named sections. The asset's class, the
 * sign-in and hideChart decide which of them hold an element and which are false. Each one is
 * drawn in an error boundary of its own, so a section that throws leaves the others in place.
 */
import { ErrorBoundary, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { getKey, isUnifiedAssetClass, underlyingAsset } from '@frontend/trade-foundation';
import { Slot } from '../../../base/router';
import { AboutAsset } from '../description/About';
import { CorporateActions } from '../notices/CorporateActions';
import { ShareDisclaimers } from '../notices/disclaimers';
import { BalanceSection } from '../sections/balance/BalanceSection';
import { TransferButtons } from '../sections/balance/TransferButtons';
import { CurrencyStats, EquityStats } from '../sections/stats/Stats';
import { TradingActivitySection } from '../sections/TradingActivitySection';
import { assetViewTexts } from '../texts';
import { useHideAssetInfo } from '../useHideAssetInfo';
import { TabFrame, type TabProps } from './TabFrame';

const { useTranslation } = assetViewTexts;

export function OverviewTab({ asset, isAuthenticated, onLayout }: TabProps) {
  const { t } = useTranslation();
  const { hideChart } = useHideAssetInfo(asset.asset, asset.asset_class);
  const isShare = isUnifiedAssetClass(asset.asset_class);
  // A fiat currency is neither share nor coin, so it has no trading activity or description,
  // though it can still have currency stats.
  const isCoin = !isShare && asset.subclass !== 'fiat';
  // The order here is the order on screen, as objects keep string keys in the order they were
  // added. The names are also the React keys and the boundaries' names, so they must differ. The
  // Slot is keyed by asset, which mounts it afresh, without its old state, when the page turns to
  // another one.
  const sections = {
    Balance: isAuthenticated && <BalanceSection asset={asset} />,
    Transfers: isAuthenticated && <TransferButtons asset={asset} />,
    Visitor: !isAuthenticated && hideChart && (
      <StateMessage body={t('ASSET_DETAIL.DISPLAY_CURRENCY', { asset: asset.asset })} />
    ),
    'Other features': (
      <Slot
        key={getKey(asset)}
        name="AssetOverview"
        {...{ asset, isAuthenticated, isShare, isCoin }}
      />
    ),
    'Corporate actions': isShare && <CorporateActions symbol={underlyingAsset(asset)} />,
    'Share stats': isShare && <EquityStats assetClass={asset.asset_class} symbol={asset.asset} />,
    'Currency stats': !isShare && !hideChart && <CurrencyStats asset={asset} />,
    'Trading activity': isCoin && <TradingActivitySection asset={asset} />,
    Description: (isShare || isCoin) && <AboutAsset asset={asset} />,
    Disclaimers: isShare && <ShareDisclaimers asset={asset} />,
  };
  // Handing the asset over as resetKey ties a boundary's reset to a change of asset, so an error
  // needn't outlast the asset it arose on.
  return (
    <TabFrame id="overview" onLayout={onLayout}>
      {Object.entries(sections).map(([name, section]) => (
        <ErrorBoundary key={name} name={name} resetKey={asset}>
          {section}
        </ErrorBoundary>
      ))}
    </TabFrame>
  );
}
