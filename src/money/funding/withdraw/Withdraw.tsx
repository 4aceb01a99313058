/*
 * Lets the customer pick what to withdraw and then starts the funding flow with it.
 * `useWithdrawableAssets` joins the funding assets with the portfolio to decide what is listed,
 * what is locked and whether there is anything at all. `AssetPicker` turns that into sections, or
 * makes way for the no-balance screen. Assets that aren't held can still be listed if the currency
 * they are paid from is.
 */
import { Layout, ListItem, StateMessage, Text } from '@frontend/design-system-ui-kit-mobile';
import { useOneFundingExternal } from '@frontend/funding-mobile';
import {
  FundingMode,
  getBig,
  getFxBaseCurrency,
  useFundingSDKAssetsMapByParams,
  useStablecoinFlags,
  WithdrawalHoldNotice,
} from '@frontend/funding-sdk';
import { isAskedAnew, keepFailure } from '@frontend/hooks';
import { usePortfolioDetailMap } from '@frontend/portfolio-sdk';
import { type AssetEntry, normalizeAssetInfoData } from '@frontend/trade-foundation';
import { StackActions } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { useRootNavigation } from '../../../base/navigation';
import { AssetRow, BalanceListItem } from '../../../markets/markets';
import {
  type AppVariantProps,
  SearchFields,
  SearchResults,
  SearchScreen,
  useSearchControls,
} from '../../../markets/search';

import { FundingCMSMessages } from '../FundingCMSMessages';
import { FundingNavBar } from '../FundingNavBar';
import { InitOneFunding } from '../oneFunding/InitOneFunding';
import { VerificationGate } from '../oneFunding/VerificationGate';
import { useAssetSections } from '../useAssetSections';
import { NDVCanadaInfoBanner } from './NDVCanadaInfoBanner';
import { useTranslation } from './texts';

function ListHeader({ title }: { title: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Layout align="center" gap={4} horizontal justify="between" spacingBottom={2} spacingTop={5}>
      <Text accessibilityRole="header" tone="primary" type="label1">
        {title}
      </Text>
      <Text tone="neutral" type="body2">
        {t('SEARCH.AVAILABLE_BALANCE')}
      </Text>
    </Layout>
  );
}

/**
 * What the customer holds and has a way to withdraw, and the currencies that it can be sent as. What
 * is all staked, in bundles or in orders can't leave before it is free.
 */
function useWithdrawableAssets(listed: readonly AssetEntry[]) {
  const { data, isLoading, isError, refetch } = useFundingSDKAssetsMapByParams({
    mode: FundingMode.Withdraw,
  });
  const flags = useStablecoinFlags();
  const holdings = usePortfolioDetailMap();
  const { portfolioDetailMap } = holdings.data;
  // Then nobody is kept from their money: all that can be withdrawn is listed.
  const areHoldingsMissing = keepFailure({ ...holdings, data: portfolioDetailMap }).isError;
  const all = [...(data?.values() ?? [])];
  // An unknown balance counts as not held, unless the holdings as a whole are missing, in which
  // case everything counts as held.
  const isHeld = (asset: string | undefined) =>
    asset !== undefined &&
    (areHoldingsMissing || Boolean(getBig(data?.get(asset)?.totalBalance)?.gt(0)));
  // Only a known amount of zero or less locks an asset. If `avail_trade` is missing, the
  // comparison gives undefined and the asset stays free.
  const isFree = (asset: string) => !getBig(portfolioDetailMap?.[asset]?.avail_trade)?.lte(0);
  // Undefined for what is held, as that is paid from its own balance. Otherwise it names the base
  // currency, so with dollars held, an unheld asset based on USD is listed as paid from USD.
  const sourceOf = (asset: string) => (isHeld(asset) ? undefined : getFxBaseCurrency(asset, flags));
  // Takes the entry of the search list where there is one, and builds it from the funding data
  // otherwise, so no withdrawable asset is lost because the list lacks it.
  const assets = all
    .filter(({ asset }) => isHeld(asset) || isHeld(sourceOf(asset)))
    .map(
      ({ asset, assetInfo }) =>
        listed.find((each) => each.asset === asset) ??
        normalizeAssetInfoData(assetInfo.models.assetInfo),
    );
  // For an asset paid from another currency, it is that currency's free amount that counts. The
  // entry is still stored under the asset's own code, which the rows look up.
  const lockedAssetsMap = Object.fromEntries(
    assets.flatMap((entry) =>
      isFree(sourceOf(entry.asset) ?? entry.asset) ? [] : [[entry.asset, entry]],
    ),
  );
  // An empty list alone proves nothing. At least one balance must be known and the holdings must
  // not be in the middle of another request, or a slow answer would send the customer to the
  // no-balance screen.
  const hasNothing =
    assets.length === 0 &&
    !isAskedAnew(holdings) &&
    all.some((each) => each.totalBalance !== undefined);
  // Offline, nothing is on its way, and nothing is known either.
  const isUnknown = assets.length === 0 && !hasNothing && data?.size !== 0 && !isError.ANY;
  // Asks for every part again, not just the one that failed.
  function retry() {
    for (const again of Object.values(refetch)) again();
  }
  return {
    assets,
    lockedAssetsMap,
    sourceOf,
    hasNothing,
    isLoading: isLoading.ANY || isUnknown,
    // Whatever else has failed takes no asset away.
    retry: (data ? isError.fundingAssets : isError.ANY) ? retry : undefined,
  };
}

function AssetPicker({
  assets: listed,
  unavailableAssetsMap,
  comingSoonAssetsMap,
}: AppVariantProps) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { startOneFunding } = useOneFundingExternal();
  const controls = useSearchControls();
  // What remains in `state` is `isLoading` and `retry`, which go on to the results.
  const { assets, lockedAssetsMap, sourceOf, hasNothing, ...state } = useWithdrawableAssets(listed);
  // Locked assets are added to the unavailable ones, so they are sorted with them and not among
  // those that can be picked.
  const sections = useAssetSections({
    assets,
    searchTerm: controls.searchTerm,
    unavailableAssetsMap: { ...unavailableAssetsMap, ...lockedAssetsMap },
    comingSoonAssetsMap,
  });

  // Replaces the picker instead of opening on top of it, so that going back doesn't return to an
  // empty list. It waits for an effect because navigating is no part of rendering.
  useEffect(() => {
    if (hasNothing) navigation.dispatch(StackActions.replace('WithdrawalNoBalance'));
  }, [hasNothing, navigation]);

  /** The picker makes way, so that a finished withdrawal doesn't end on it. */
  function pick(asset: string) {
    // A second tap while the picker is closing finds it out of focus and is dropped, so only one
    // withdrawal starts and only one screen is closed.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    startOneFunding({ type: 'withdraw', payload: { asset } });
  }

  return (
    <SearchScreen
      header={
        <FundingNavBar hideBack onClose={navigation.goBack} title={t('WITHDRAWALS.HEADING')}>
          <SearchFields {...controls} />
        </FundingNavBar>
      }
    >
      <SearchResults
        controls={controls}
        empty={<StateMessage body={t('WITHDRAWALS.NO_BALANCE.TEXT')} />}
        header={
          <Layout gap={3}>
            <WithdrawalHoldNotice />
            <FundingCMSMessages cmsKey="funding-withdraw" />
            <NDVCanadaInfoBanner />
          </Layout>
        }
        renderAsset={({ asset, asset_class }) => {
          const row = {
            asset: { asset, asset_class },
            disabled: asset in lockedAssetsMap,
            onPress: () => pick(asset),
          };
          // A row with a source names the currency it is paid from, since it has no balance of its
          // own to show. The others show what is available and the total.
          const source = sourceOf(asset);
          return source ? (
            <AssetRow
              {...row}
              right={
                <ListItem.Right>
                  <ListItem.SecondaryLabel>
                    {t('WITHDRAWALS.FROM_BALANCE', { asset: source })}
                  </ListItem.SecondaryLabel>
                </ListItem.Right>
              }
            />
          ) : (
            <BalanceListItem {...row} showAvailable showTotalFirst />
          );
        }}
        renderHeader={({ header }) => <ListHeader title={header} />}
        results={{ ...state, ...sections }}
      />
    </SearchScreen>
  );
}

/**
 * The hook stands inside a prop but is still called on every render and under no condition, as
 * React requires.
 */
export const Withdraw = (props: AppVariantProps) => (
  <VerificationGate entry="withdraw" onLeave={useRootNavigation().goBack}>
    <InitOneFunding>
      <AssetPicker {...props} />
    </InitOneFunding>
  </VerificationGate>
);
