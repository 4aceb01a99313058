/*
 * Builds the overview tab of an asset page as a table of named sections, each switched on by the
 * kind of asset, by whether the customer is signed in, or by hideChart. The table is then rendered
 * in order, with an error boundary around each section, so that one that fails to render does not
 * take the others with it.
 */
import { ErrorBoundary, StateMessage } from '@frontend/design-system-ui-kit-mobile';
import { isUnifiedAssetClass, underlyingAsset } from '@frontend/trade-foundation';
import { BorrowAgainstAsset } from '../../money/borrow';
import {
  AboutAsset,
  assetViewTexts,
  TabFrame,
  type TabProps,
  useHideAssetInfo,
} from '../../trading/assetView';
import { StockLendingEntry } from '../../trading/equities';
import { FuturesInfo } from '../../trading/futures';
import { AirdropEntry } from '../airdrops';

import { BalanceSection } from './balance/BalanceSection';
import { TransferButtons } from './balance/TransferButtons';
import { EarnSection } from './earn/EarnSection';
import { CorporateActions } from './notices/CorporateActions';
import { ShareDisclaimers } from './notices/disclaimers';
import { CurrencyStats, EquityStats } from './stats/Stats';
import { TradingActivitySection } from './stats/TradingActivitySection';

const { useTranslation } = assetViewTexts;

export function OverviewTab({ asset, isAuthenticated, onLayout }: TabProps) {
  const { t } = useTranslation();
  const { hideChart } = useHideAssetInfo(asset.asset, asset.asset_class);
  const isShare = isUnifiedAssetClass(asset.asset_class);
  // Three kinds come out of this: shares, coins, and fiat, which is neither. Fiat still gets the
  // futures, earn and currency sections, but no borrowing, airdrop, trading activity or
  // description.
  const isCoin = !isShare && asset.subclass !== 'fiat';
  // The order of the keys is the order on the screen, and each key is also the React key and the
  // boundary's name, so it must be unique. The conditions and props are worked out here, outside
  // the boundaries: an error in them fails the whole tab.
  const sections = {
    Balance: isAuthenticated && <BalanceSection asset={asset} />,
    Transfers: isAuthenticated && <TransferButtons asset={asset} />,
    Visitor: !isAuthenticated && hideChart && (
      <StateMessage body={t('ASSET_DETAIL.DISPLAY_CURRENCY', { asset: asset.asset })} />
    ),
    Futures: !isShare && <FuturesInfo asset={asset} />,
    Earn: isAuthenticated && !isShare && <EarnSection asset={asset} />,
    Borrow: isAuthenticated && isCoin && <BorrowAgainstAsset asset={asset} />,
    Airdrop: isAuthenticated && isCoin && <AirdropEntry asset={asset.asset} />,
    'Stock lending': isAuthenticated && asset.asset_class === 'equity' && (
      <StockLendingEntry asset={asset.asset} />
    ),
    'Corporate actions': isShare && <CorporateActions symbol={underlyingAsset(asset)} />,
    'Share stats': isShare && <EquityStats assetClass={asset.asset_class} symbol={asset.asset} />,
    'Currency stats': !isShare && !hideChart && <CurrencyStats asset={asset} />,
    'Trading activity': isCoin && <TradingActivitySection asset={asset} />,
    Description: (isShare || isCoin) && <AboutAsset asset={asset} />,
    Disclaimers: isShare && <ShareDisclaimers asset={asset} />,
  };
  // A section that is switched off is false, so its boundary renders nothing.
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
