/*
 * Draws the trade buttons that float at the foot of an asset page. The outer component waits for
 * the balance and for the first frame behind two skeleton buttons, then mounts the content. The
 * content gathers facts from hooks, lets `getFooterActions` turn them into an ordered list of
 * actions, and maps each action to a text and a press handler. What is offered is therefore
 * decided in `getFooterActions`, and what a press does is decided here.
 */
import { Button, ButtonGroup } from '@frontend/design-system-ui-kit-mobile';
import { useIsIncrementalRenderLoading } from '@frontend/hooks';
import { equitiesTraderOnboardingFlowSelector } from '@frontend/onboarding-mobile';
import { type ReactNode, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useOptionalRoute, useRootNavigation } from '../../../base/navigation';
import { useAssetUses } from '../../../markets/markets';
import { type TradeEntryAsset, useTradeCallbacks } from '../../trade';

import { useAssetPageCtaExperiment } from '../experiments';
import { useTranslation } from '../texts';
import { type FooterAction, type FooterVariant, getFooterActions } from './footerActions';
import {
  useBundleToSellFrom,
  usePortfolioAssetHasCashBalance,
} from './usePortfolioAssetHasCashBalance';

interface FooterProps {
  asset: TradeEntryAsset;
  /** On a bundle's page: the same asset with its allocations, which the checks of a trade read. */
  bundle?: TradeEntryAsset;
  variant: FooterVariant;
}

function useIsEquitiesApplicationPending() {
  const status = useSelector(equitiesTraderOnboardingFlowSelector)?.status;
  return status === 'pending' || status === 'processing';
}

function useTransferInOut() {
  // `open` can be undefined, and then so is `transferIn`: the content reads this as "cannot
  // transfer in" and the action is not offered.
  const open = useOptionalRoute('EquitiesTransfer');
  return { transferIn: open && (() => open(undefined)) };
}

export const FooterButtons = ({ buttons }: { buttons: ReactNode[] }) => (
  <ButtonGroup
    alignment="inline"
    buttons={buttons}
    itemFlex
    spacingHorizontal={5}
    spacingVertical={5}
  />
);

function FloatingButtonsFooterContent(props: FooterProps & { hasSpotBalance?: boolean }) {
  const { asset, bundle, variant } = props;
  const { t } = useTranslation();
  // Only the trade callbacks get the bundle with its allocations; the facts below are still read
  // from `asset`.
  const { buy, sell } = useTradeCallbacks(bundle ?? asset);
  const { transferIn } = useTransferInOut();
  const navigation = useRootNavigation();
  const bundleId = useBundleToSellFrom({ ...asset, enabled: variant === 'dynamic' });
  const { isEnabled, startExperimentTracking } = useAssetPageCtaExperiment();
  // Tracking depends on this and not on `isEnabled`, so users who don't get the target price
  // button are tracked too.
  const isInExperiment = variant === 'dynamic' && asset.asset_class === 'currency';
  useEffect(() => {
    if (isInExperiment) startExperimentTracking();
  }, [isInExperiment, startExperimentTracking]);

  const { canBuy, canSell, canDeposit } = useAssetUses(asset);
  // The balance is compared with `true` because it can be undefined for an asset the portfolio
  // does not list, which counts as not held. For a held currency outside a bundle that can be
  // bought and sold, with the experiment on, the result is BUY, TARGET_PRICE, SELL.
  const actions = getFooterActions({
    variant,
    isHeld: props.hasSpotBalance === true,
    isInBundle: bundleId !== undefined,
    isStock: asset.asset_class === 'equity',
    isApplicationPending: useIsEquitiesApplicationPending(),
    canTransferIn: canDeposit && transferIn !== undefined,
    offersTargetPrice: isInExperiment && isEnabled,
    canBuy,
    canSell,
  });
  // The Record type forces an entry for each action. An undefined entry gives a disabled button,
  // as for APPLICATION_PENDING.
  const presses: Record<FooterAction, (() => unknown) | undefined> = {
    // The arrow keeps the press event from reaching `buy` as its options.
    BUY: () => buy(),
    SELL: () => sell(),
    OPEN_BUNDLE: () =>
      bundleId && navigation.push('Asset', { assetName: bundleId, assetClass: 'bundle' }),
    TARGET_PRICE: () => buy({ preselectCustomOrder: true }),
    TRANSFER_IN: transferIn,
    APPLICATION_PENDING: undefined,
  };
  const buttons = actions.map((action, place) => (
    <Button
      key={action}
      disabled={!presses[action]}
      emphasis={place === 0 ? 'high' : 'medium'}
      size="xxl"
      text={t(`ASSET_DETAIL.FOOTER.${action}`)}
      tone="brand"
      onPress={presses[action]}
    />
  ));
  return buttons.length > 0 && <FooterButtons buttons={buttons} />;
}

export function FloatingButtonsFooter({
  isLoading = false,
  ...props
}: FooterProps & { isLoading?: boolean }) {
  const { asset, asset_class } = props.asset;
  const enabled = props.variant === 'dynamic';
  const spot = usePortfolioAssetHasCashBalance({ asset, asset_class, enabled });
  const isFirstFrame = useIsIncrementalRenderLoading();
  // Mounting the content only now also holds back its hooks, so experiment tracking does not start
  // behind the skeleton.
  if (!isLoading && !spot.isLoading && !isFirstFrame) {
    return <FloatingButtonsFooterContent {...props} hasSpotBalance={spot.data} />;
  }
  return (
    <FooterButtons
      buttons={[
        <Button key="main" emphasis="high" size="xxl" skeleton text="" tone="brand" />,
        <Button key="other" emphasis="medium" proHasBlurBackground size="xxl" skeleton text="" />,
      ]}
    />
  );
}
