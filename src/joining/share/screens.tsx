/*
 * Connects the share routes to one ShareSheet. Each component here reads its route's parameters,
 * settles which cards can be swiped through, and hands these on with the text and the subject that
 * describe what is shared. Bundles have a fixed card, while assets and the portfolio get theirs
 * from hooks that look at what the customer holds.
 */
import { useRouteParams } from '../../base/navigation';
import { BundleShareCard } from './cards/BundleShareCard';
import { FuturesSharePNLSheet } from './FuturesSharePNLSheet';
import { ShareSheet } from './ShareSheet';
import { useAssetShareCards, usePortfolioShareCards } from './useShareCards';

function ShareAssetSheet() {
  // The rest keeps shareType, which is needed twice: to choose the cards, and in the sheet, which
  // gets it through the spread.
  const { asset, companyName, ...params } = useRouteParams<'ShareAssetSheet'>();
  const cards = useAssetShareCards(asset, params.shareType);
  return (
    <ShareSheet
      {...params}
      cards={cards}
      shareContent={asset.asset}
      subject={{ asset, companyName }}
    />
  );
}

/**
 * Stands outside the component so that each render passes the same array.
 */
const BUNDLE_CARDS = [{ id: 'bundle', component: BundleShareCard }];

function ShareBundleSheet() {
  const { bundleSymbol, shareSource } = useRouteParams<'ShareBundleSheet'>();
  return (
    <ShareSheet
      cards={BUNDLE_CARDS}
      shareContent={bundleSymbol}
      shareSource={shareSource}
      shareType="bundle"
      subject={{ bundleSymbol }}
    />
  );
}

function SharePortfolioSheet() {
  const { shareSource } = useRouteParams<'SharePortfolioSheet'>();
  return (
    <ShareSheet
      cards={usePortfolioShareCards()}
      shareContent="portfolio"
      shareSource={shareSource}
      shareType="portfolio"
      subject={{}}
    />
  );
}

export const screens = {
  FuturesSharePNLSheet,
  ShareAssetSheet,
  ShareBundleSheet,
  SharePortfolioSheet,
};
