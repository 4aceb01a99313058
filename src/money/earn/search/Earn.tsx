/*
 * Shows the search screen for earning, either to allocate holdings or to buy something that earns.
 * Assets come from useEarnSearchAssets, pass through useEarnSearch, which filters them and adds
 * section markers, and end up in one flat list of strings and assets. A string is drawn as a
 * section title, an asset as a row. Whether an asset carries a held part decides what its row
 * shows and what a press does.
 */
import { FailureMessage, StateMessage, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter, useQuoteAssetFormatter } from '@frontend/formatting-core';
import { useMemo } from 'react';
import type { useRootNavigation } from '../../../base/navigation';
import {
  NoResultsInAnyTabHeader,
  SearchHeader,
  SearchList,
  SearchListTitleItem,
  SearchScreen,
} from '../../../markets/search';

import { useAssetHandling } from '../gates/useAssetHandling';
import { useOpenAllocation } from '../gates/useOpenAllocation';
import { EarnListItem } from '../home/EarnListItem';
import { AssetRewardsAPRBadgeOptimized } from '../home/rewardsTags';
import { useAllAssetRewardsBadges } from '../home/useAllAssetRewardsBadges';
import { useTranslation } from './texts';
import { type EarnSearchMarker, type EarnSearchType, useEarnSearch } from './useEarnSearch';
import { type EarnSearchAsset, useEarnSearchAssets } from './useEarnSearchAssets';

export function useScreenContent(type: EarnSearchType) {
  const { t } = useTranslation();
  // Both prefixes need a HOME.TITLE and a SEARCH.SUBTITLE among the texts, since the keys are put
  // together here.
  const name = type === 'buy-and-earn' ? 'AUTOEARN' : 'BONDED_EARN';
  return { title: t(`${name}.HOME.TITLE`), subtitle: t(`${name}.SEARCH.SUBTITLE`) };
}

interface EarnProps {
  type: EarnSearchType;
  navigation: ReturnType<typeof useRootNavigation>;
}

interface RowProps extends Pick<EarnProps, 'navigation'> {
  item: EarnSearchAsset;
  tag: React.ReactNode;
}

/**
 * A held asset shows its value and balance and opens the allocation; one without holdings goes
 * through handleAssetSelect.
 */
function Row({ item, navigation, tag }: RowProps) {
  const { held } = item;
  // Hooks have to run on each render, so this one is also called for an asset that isn't held,
  // with an empty list of strategies.
  const openAllocation = useOpenAllocation(item.asset, held?.strategies ?? []);
  const { handleAssetSelect } = useAssetHandling(navigation);
  const formatValue = useQuoteAssetFormatter({ isOwn: true });
  const formatBalance = useAssetFormatter(item.asset, { isOwn: true });
  return held ? (
    <EarnListItem
      amounts={[formatValue(held.quoteAvailableBalance), formatBalance(held.availableBalance)]}
      asset={item}
      onPress={openAllocation}
      spacingHorizontal={0}
      tag={tag}
      type="allocate"
    />
  ) : (
    <EarnListItem
      asset={item}
      onPress={() => handleAssetSelect(item)}
      spacingHorizontal={0}
      tag={tag}
      type="buy"
    />
  );
}

/** Finds what can be allocated, or bought to earn. */
export function Earn({ type, navigation }: EarnProps) {
  const { t } = useTranslation();
  const { title, subtitle } = useScreenContent(type);
  const { available, eligible, isLoading, isError, refetch } = useEarnSearchAssets(type);
  const { controls, searchTerm, dataList } = useEarnSearch({
    portfolioAssetsAvailableToAllocate: available,
    eligibleEarnAssets: eligible,
    type,
  });
  // Built from the lists before the search filters them, so typing a term doesn't change which
  // badges are asked for.
  const tickers = useMemo(
    () => [...available, ...eligible].map(({ asset }) => asset),
    [available, eligible],
  );
  const { getBadgeData } = useAllAssetRewardsBadges({
    assetTickers: tickers,
    allocatableOnly: true,
    autoEarnOnly: type === 'buy-and-earn',
  });

  // Says why the list is empty when nothing failed: no match for the term, or nothing to offer at
  // all. An error takes precedence over both.
  const whyEmpty = searchTerm ? (
    <NoResultsInAnyTabHeader searchTerm={searchTerm} />
  ) : (
    <StateMessage body={t('EARN.SEARCH.EMPTY')} />
  );
  // One asset can stand in both sections, so its key carries the section: "held BTC" and "offered
  // BTC" stay distinct where the ticker alone would clash. Markers are their own keys.
  return (
    <SearchScreen header={<SearchHeader {...controls} title={title} />}>
      <SearchList<EarnSearchAsset | EarnSearchMarker>
        data={dataList}
        emptyComponent={isError ? <FailureMessage onRetry={refetch} size="screen" /> : whyEmpty}
        getItemType={(item) => (typeof item === 'string' ? 'marker' : 'asset')}
        header={
          <Text spacingTop={3} tone="neutral" type="body2">
            {subtitle}
          </Text>
        }
        isLoading={isLoading}
        keyExtractor={(item) =>
          typeof item === 'string' ? item : `${item.held ? 'held' : 'offered'} ${item.asset}`
        }
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <SearchListTitleItem title={t(`EARN.SEARCH.SECTION.${item}`)} />
          ) : (
            <Row
              item={item}
              navigation={navigation}
              tag={<AssetRewardsAPRBadgeOptimized badgeData={getBadgeData(item.asset)} />}
            />
          )
        }
        searchKey={searchTerm}
      />
    </SearchScreen>
  );
}
