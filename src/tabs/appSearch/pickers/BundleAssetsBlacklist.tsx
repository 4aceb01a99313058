/*
 * Lets the user choose which coins to exclude from bundles. The screen has two modes: all coins
 * with a switch each, or only the excluded ones with a button that takes them off the list. Both
 * modes change the list through the same `toggle`, and a search narrows whichever is shown.
 */
import { Trash } from '@frontend/design-system-icons';
import {
  IconButton,
  ListItem,
  StateMessage,
  Text,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { failureText } from '@frontend/monorepo-intl-legacy';
import type { AssetEntry } from '@frontend/trade-foundation';
import { useState } from 'react';
import { useGetUserAssetBlacklist } from '../../../base/operations';
import { AssetRow, ListItemAssetTicker } from '../../../markets/markets';
import {
  type AppVariantProps,
  HeaderAction,
  SearchHeader,
  SearchResults,
  SearchScreen,
  searchTexts,
  toResults,
  useCoinResults,
  useSearchControls,
} from '../../../markets/search';
import { useSetUserAssetBlacklist } from '../../../trading/bundles';

const { useTranslation } = searchTexts;

/** A change shows at once, and is taken back if it can't be saved. */
function useBlacklist() {
  const { t } = useTranslation();
  const saved = useGetUserAssetBlacklist();
  const { mutate, unsaved } = useSetUserAssetBlacklist();
  // A change that isn't saved yet wins over the stored list. Undefined means that the list isn't
  // known, which is not the same as an empty list.
  const codes = unsaved ?? saved.data?.assets;

  function toggle(code: string) {
    // Without the current list, a toggle would save a list of just this one code and lose the
    // others.
    if (!codes) return;
    // The whole new list is sent, not the difference. With BTC and ETH on it, toggling ETH sends
    // BTC alone, and toggling SOL sends all three.
    mutate(codes.includes(code) ? codes.filter((other) => other !== code) : [...codes, code], {
      onError: (error) =>
        ToastService.show({
          tone: 'negative',
          text: failureText(error, t('SEARCH.BLACKLIST.SAVE_FAILED')),
        }),
    });
  }
  // `retry` is set only after a failed load.
  return {
    codes,
    toggle,
    isLoading: saved.isPending,
    retry: saved.isError ? saved.refetch : undefined,
  };
}

export function BundleAssetsBlacklist(data: AppVariantProps) {
  const { t } = useTranslation();
  const controls = useSearchControls();
  const [showsExcluded, setShowsExcluded] = useState(false);
  const { codes, toggle, ...state } = useBlacklist();
  const isBlacklisted = ({ asset }: AssetEntry) => codes?.includes(asset) ?? false;
  // Filtered before the search, so a term looks only among the excluded coins in that mode. A coin
  // taken off the list leaves this view at once, since `codes` includes unsaved changes.
  const assets = showsExcluded ? data.assets.filter(isBlacklisted) : data.assets;
  const coins = useCoinResults({ ...data, assets }, controls.searchTerm);

  // A switch that is on means excluded. In the other mode each row is on the list already, so
  // `toggle` can only remove it.
  const controlOf = (entry: AssetEntry) =>
    showsExcluded ? (
      <IconButton
        accessibilityLabel={t('SEARCH.BLACKLIST.INCLUDE', { asset: entry.asset })}
        icon={Trash}
        onPress={() => toggle(entry.asset)}
        tone="neutral"
      />
    ) : (
      <ListItem.Switch
        accessibilityLabel={entry.asset}
        onChange={() => toggle(entry.asset)}
        selected={isBlacklisted(entry)}
      />
    );
  const modeSwitch = (
    <HeaderAction
      onPress={() => setShowsExcluded(!showsExcluded)}
      text={t(showsExcluded ? 'SEARCH.DONE' : 'SEARCH.BLACKLIST.EXCLUDED')}
    />
  );

  // Until the codes are known, an empty result carries the loading and retry state instead of the
  // coins. Otherwise the switches would all appear off, whatever is stored.
  return (
    <SearchScreen
      header={
        <SearchHeader {...controls} headerRight={modeSwitch} title={t('SEARCH.BLACKLIST.TITLE')} />
      }
    >
      <SearchResults
        controls={controls}
        empty={<StateMessage body={t('SEARCH.BLACKLIST.EMPTY')} />}
        hasSkeletonRows={false}
        header={
          <Text spacingBottom={2} tone="neutral" type="body2">
            {t('SEARCH.BLACKLIST.BODY')}
          </Text>
        }
        renderAsset={(asset) => (
          <AssetRow
            asset={asset}
            right={controlOf(asset)}
            subtitle={<ListItemAssetTicker asset={asset} disableEarnInfo={!showsExcluded} />}
          />
        )}
        results={codes ? coins : toResults({ ...state, assets: [] })}
      />
    </SearchScreen>
  );
}
