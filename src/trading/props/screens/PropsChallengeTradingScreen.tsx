/*
 * Draws one account as a single virtualised list: the account's hero on top, then rows for
 * positions, filters and markets. Positions are read again at an interval, turned into holdings,
 * and fed both to the list items and to the context that surrounds the screen. The symbols of
 * holdings and listed markets together decide which live prices are subscribed to. Search state
 * lives in shared atoms outside the component, so the search bar, the list and the back press act
 * on the same values.
 */
import { useTap } from '@frontend/app-core';
import {
  FailureMessage,
  KeyboardAwareScreen,
  Layout,
  Screen,
  SearchInput,
  StateMessage,
} from '@frontend/design-system-ui-kit-mobile';
import { keepFailure, useBackPress, useStableResults, useVisibleInterval } from '@frontend/hooks';
import {
  deriveAccountState,
  toHoldings,
  useGetPropPositionsOverview,
  usePropsSubscribeLivePerformance,
} from '@frontend/props-trading';
import type { PropAccount } from '@frontend/zweb-internal-handlers';
import { useMemo } from 'react';
import { PropsAccountContext } from '../accounts/PropsAccountContext';
import { expandedAsset$, searchEnabled$, searchTerm$ } from '../markets/listState';
import { PropBalanceRow } from '../markets/PropBalanceRow';
import { PropMarketFilters } from '../markets/PropMarketFilters';
import { PropMarketListItem } from '../markets/PropMarketListItem';
import {
  getItemType,
  isPropBalanceHeadingItem,
  isPropBalanceListItem,
  isPropListAssetItem,
  isPropListAssetSkeletonItem,
  isPropMarketFilterItem,
  keyExtractor,
  type PropListItem,
} from '../markets/propListItems';
import { PropSectionHeader, PropSkeletonMarketListItem } from '../markets/rows';
import { useTranslation } from '../markets/texts';
import { usePropListItems } from '../markets/usePropListItems';
import { AccountHero } from './AccountHero';
import { type BackNavigation, PropsNavBar } from './PropsNavBar';

/**
 * In milliseconds, so positions are read again every ten seconds while the interval runs.
 */
const REREAD_MS = 10_000;
/** The account above the list comes later than the rows, and must not push them out of sight. */
const FREE_POSITION = { disabled: true };

/**
 * Each guard narrows the item's type, so the order leads to the last case: what is left is a
 * heading. The positions heading takes its title from the texts here, and other headings bring
 * their own.
 */
function Row({ item }: { item: PropListItem }) {
  const { t } = useTranslation();
  if (isPropListAssetItem(item)) return <PropMarketListItem market={item.market} />;
  if (isPropBalanceListItem(item)) return <PropBalanceRow holding={item.holding} />;
  if (isPropMarketFilterItem(item)) return <PropMarketFilters />;
  if (isPropListAssetSkeletonItem(item)) return <PropSkeletonMarketListItem />;
  const title = isPropBalanceHeadingItem(item) ? t('PROPS.POSITIONS.TITLE') : item.title;
  return (
    <Layout spacingTop={6}>
      <PropSectionHeader title={title} />
    </Layout>
  );
}

/**
 * Clears the term as well as the flag, or the next search would open with the old text. It serves
 * both the bar's back button and the system's back press; for the latter, true is React Native's
 * sign that the press was handled and should go no further.
 */
function leaveSearch() {
  searchEnabled$.set(false);
  searchTerm$.set('');
  return true;
}

/**
 * Mounted just while searching, so its back press handler exists no longer than the search does.
 */
function SearchBar() {
  const { t } = useTranslation();
  const term = useTap(searchTerm$);
  useBackPress(leaveSearch);
  return (
    <Screen.NavBar onBack={leaveSearch} title={t('PROPS.MARKETS.TITLE')}>
      <Layout spacingBottom={3} spacingHorizontal={5} spacingTop={2}>
        <SearchInput
          autoFocus
          onChange={searchTerm$.set}
          placeholder={t('PROPS.MARKETS.SEARCH')}
          value={term}
        />
      </Layout>
    </Screen.NavBar>
  );
}

interface PropsTradingScreenProps {
  navigation: BackNavigation;
  account: PropAccount;
}

/** An account at live prices, with its positions and the markets that it can trade. */
export function PropsChallengeTradingScreen({ navigation, account }: PropsTradingScreenProps) {
  const { t } = useTranslation();
  const positions = keepFailure(useGetPropPositionsOverview({ accountId: account.account_id }));
  useVisibleInterval(() => void positions.refetch(), REREAD_MS);
  // Stays undefined until positions have loaded, which keeps "not known yet" apart from an empty
  // list of holdings. The memo gives the same array back until new data arrives.
  const holdings = useMemo(() => positions.data && toHoldings(positions.data), [positions.data]);
  const list = usePropListItems(holdings);
  const { query, markets, items, isEmpty, isSearching, term, filter } = list;
  const held = holdings?.map(({ pair }) => pair) ?? [];
  // A held pair may be missing from the listed markets, for instance when a search narrows them,
  // yet its value still needs a live price. The set drops doubles: holdings in A and B with
  // markets B and C give three symbols.
  const symbols = new Set([...held, ...markets.map(({ symbol }) => symbol)]);
  // Sorting makes the result independent of list order, so markets that merely change places yield
  // an equal array and give no reason to subscribe anew.
  usePropsSubscribeLivePerformance(useStableResults([...symbols].toSorted()));
  // Held while the screen is open, whichever rows the list happens to draw.
  useTap(expandedAsset$);
  // A context value with a new identity renders its consumers again, so the object is rebuilt only
  // when the account or the holdings change.
  const traded = useMemo(() => ({ account, holdings }), [account, holdings]);
  const isFunded = deriveAccountState(account) === 'funded';
  // The term is quoted back in a search; otherwise the text depends on the chosen filter, so each
  // filter value needs its own PROPS.MARKETS.NONE key.
  const none = isSearching
    ? t('PROPS.MARKETS.NOT_FOUND', { term })
    : t(`PROPS.MARKETS.NONE.${filter}`);

  // The two failures are kept apart. Failed markets replace the footer only if there is no earlier
  // data to go on showing, while failed positions are told under the hero and leave the markets
  // usable. Searching hides the hero and that message along with it.
  return (
    <PropsAccountContext value={traded}>
      <KeyboardAwareScreen
        header={
          isSearching ? (
            <SearchBar />
          ) : (
            <PropsNavBar
              account={account}
              navigation={navigation}
              title={t(isFunded ? 'PROPS.ACCOUNT.FUNDED' : 'PROPS.ACCOUNT.CHALLENGE')}
            />
          )
        }
        scrollable
        testID="PropsTradingScreen"
      >
        <Screen.FlashList
          data={items}
          getItemType={getItemType}
          keyboardShouldPersistTaps="handled"
          keyExtractor={keyExtractor}
          ListFooterComponent={
            query.isError && !query.data ? (
              <FailureMessage onRetry={() => void query.refetch()} />
            ) : isEmpty ? (
              <StateMessage body={none} />
            ) : null
          }
          maintainVisibleContentPosition={FREE_POSITION}
          ListHeaderComponent={
            isSearching ? null : (
              <>
                <AccountHero />
                {positions.isError && (
                  <FailureMessage
                    body={t('PROPS.POSITIONS.FAILED')}
                    onRetry={() => void positions.refetch()}
                  />
                )}
              </>
            )
          }
          renderItem={({ item }) => (
            <Layout spacingHorizontal={5}>
              <Row item={item} />
            </Layout>
          )}
        />
      </KeyboardAwareScreen>
    </PropsAccountContext>
  );
}

/** A funded account is traded like a challenge. */
export const PropsFundedTradingScreen = PropsChallengeTradingScreen;
