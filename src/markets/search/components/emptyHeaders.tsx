/*
 * Words the messages for a search without results in the active tab. One family says that nothing
 * was found anywhere and can offer suggestions as buttons; the other says what the tab lacks and
 * counts the matches elsewhere. `wording` chooses the phrases in both, and anything but 'trade',
 * undefined included, counts as the app's own. These are headers only: the matching assets are
 * passed in for counting, and the caller lists them.
 */
import { Button, Layout, Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import type { AssetTab } from '@frontend/explore-content';
import type { AssetEntry } from '@frontend/trade-foundation';
import { getAssetKey } from '@frontend/trading-utils';
import type { ReactNode } from 'react';
import { filterAssetsByTab } from '../filterAssets';
import { assetTabToTranslatedLabel, Trans, useTranslation } from '../texts';

const MAX_SUGGESTIONS = 3;
/**
 * From this number on the count is no longer exact: 29 is shown as 29, but 30 and 45 both as
 * "30+".
 */
const MAX_COUNT = 30;

export interface Suggestion {
  asset: AssetEntry;
  name: string;
}

/** A trade's messages name the tab; those of the app's own search name the term. */
export type Wording = 'trade' | 'app';

const Message = ({ children }: { children: ReactNode }) => (
  <Layout gap={3} role="status" spacingBottom={5} spacingTop={7}>
    {children}
  </Layout>
);
/**
 * The caller's props come last here and in `Line`, so they win over the defaults.
 */
const Title = (props: TextProps) => <Text textAlign="center" type="label1" {...props} />;
const Line = (props: TextProps) => (
  <Text textAlign="center" tone="neutral" type="body2" {...props} />
);
/**
 * Has no text of its own: `Trans` wraps it around the marked part of a translation, under the name
 * 'Primary' or 'TextHighlight'.
 */
const highlight = <Text tone="primary" type="label2" />;

interface SuggestionsProps {
  assetSuggestions: readonly Suggestion[];
  onAssetClicked?: (asset: AssetEntry) => void;
  searchTerm: string;
  wording?: Wording;
}

/**
 * Shows at most three buttons, however many suggestions come in. Without `onAssetClicked` a press
 * does nothing.
 */
export function AssetSuggestions({
  assetSuggestions,
  onAssetClicked,
  searchTerm,
  wording,
}: SuggestionsProps) {
  const { t } = useTranslation();
  // Returns before the introducing line, which would otherwise announce an empty row.
  if (assetSuggestions.length === 0) return null;
  return (
    <Layout gap={5}>
      <Line>
        {wording === 'trade'
          ? t('SEARCH.ALL_SEARCH_SUGGESTIONS', { searchTerm })
          : t('SEARCH.NO_RESULTS_POPULAR_ASSETS')}
      </Line>
      <Layout gap={3} horizontal justify="center" wrap>
        {assetSuggestions.slice(0, MAX_SUGGESTIONS).map(({ asset, name }) => (
          <Button
            key={getAssetKey(asset)}
            emphasis="medium"
            onPress={() => onAssetClicked?.(asset)}
            size="sm"
            text={name}
            tone="neutral"
          />
        ))}
      </Layout>
    </Layout>
  );
}

interface HeaderProps {
  searchTerm: string;
  activeTab: AssetTab;
  wording?: Wording;
}

/**
 * The app's wording names the term whatever the tab. The trade wording names the term only under
 * 'all', and elsewhere the tab's label.
 */
function NoResultsTitle({ searchTerm, activeTab, wording }: HeaderProps) {
  const { t } = useTranslation();
  if (wording !== 'trade') {
    return (
      <Title tone="neutral">
        <Trans
          components={{ SearchTerm: <Text tone="primary" type="label1" /> }}
          i18nKey="SEARCH.NO_RESULTS_FOR"
          values={{ searchTerm }}
        />
      </Title>
    );
  }
  const assetType = assetTabToTranslatedLabel(t, activeTab);
  return (
    <Title>
      {activeTab === 'all'
        ? t('SEARCH.ALL_SEARCH_NO_RESULTS', { searchTerm })
        : t('SEARCH.TAB_SEARCH_NO_RESULTS.TITLE', { assetType })}
    </Title>
  );
}

interface NoResultsProps extends Omit<HeaderProps, 'activeTab'> {
  activeTab?: AssetTab;
  assetSuggestions?: readonly Suggestion[];
  onRowClick?: (asset: AssetEntry) => void;
}

/**
 * The defaults let a caller pass a term alone, as `SearchResults` does: it then gets just the
 * title, for all tabs and without suggestions.
 */
export const NoResultsInAnyTabHeader = ({
  assetSuggestions = [],
  onRowClick,
  activeTab = 'all',
  ...words
}: NoResultsProps) => (
  <Message>
    <NoResultsTitle {...words} activeTab={activeTab} />
    <AssetSuggestions {...words} assetSuggestions={assetSuggestions} onAssetClicked={onRowClick} />
  </Message>
);

/**
 * `satisfies` makes the compiler demand an entry for each `AssetTab`, so a new tab can't be added
 * without its text, while `as const` keeps the exact strings as types.
 */
const NO_RESULTS_KEYS = {
  all: 'SEARCH.OTHER_RESULTS.NO_RESULTS_ALL',
  crypto: 'SEARCH.OTHER_RESULTS.NO_RESULTS_CRYPTO',
  stock: 'SEARCH.OTHER_RESULTS.NO_RESULTS_STOCK',
  etf: 'SEARCH.OTHER_RESULTS.NO_RESULTS_ETF',
  bundle: 'SEARCH.OTHER_RESULTS.NO_RESULTS_BUNDLE',
  forex: 'SEARCH.OTHER_RESULTS.NO_RESULTS_FOREX',
  tokenized_assets: 'SEARCH.OTHER_RESULTS.NO_RESULTS_TOKENIZED_ASSETS',
  perps: 'SEARCH.OTHER_RESULTS.NO_RESULTS_PERPS',
} as const satisfies Record<AssetTab, string>;

function NothingInTab({ tab }: { tab: AssetTab }) {
  const { t } = useTranslation();
  const key = NO_RESULTS_KEYS[tab];
  // The types rule this out, but a tab that arrives unchecked at run time would otherwise give a
  // title without a key.
  if (!key) throw new Error(`Unknown AssetTab: ${tab}`);
  return <Title>{t(key)}</Title>;
}

/** What the tab lacks, and how much the others have. The rows follow as the items of a list. */
export function OtherResults({
  assets,
  searchTerm,
  tab,
}: {
  assets: readonly AssetEntry[];
  searchTerm: string;
  tab: AssetTab;
}) {
  const count = assets.length;
  // A mistyped term leads to the tab's own assets too: "No crypto found" can't stand above Bitcoin.
  const hasOwn = filterAssetsByTab(assets, tab).length > 0;
  // When the tab's own assets are among the matches, the title falls back to the one for 'all'.
  // The key depends on the real count, not on the capped text: 1 takes HEADER_SHORT, while 2 and
  // "30+" take HEADER_SHORT_PLURAL.
  return (
    <Message>
      <NothingInTab tab={hasOwn ? 'all' : tab} />
      <Line>
        <Trans
          components={{ Primary: highlight }}
          i18nKey={`SEARCH.OTHER_RESULTS.HEADER_SHORT${count > 1 ? '_PLURAL' : ''}`}
          values={{ count: count >= MAX_COUNT ? `${MAX_COUNT}+` : count, searchTerm }}
        />
      </Line>
    </Message>
  );
}

/**
 * Missing assets, as after a failed search, count as none: the message then tells of this tab only
 * and claims nothing about the others.
 */
export function SomeResultsInAnotherTabHeader({
  assets = [],
  searchTerm,
  activeTab,
  wording,
}: HeaderProps & { assets?: readonly AssetEntry[] }) {
  const { t } = useTranslation();
  const count = assets.length;
  if (wording !== 'trade') {
    return count > 0 ? (
      <OtherResults assets={assets} searchTerm={searchTerm} tab={activeTab} />
    ) : (
      <Message>
        <NothingInTab tab={activeTab} />
      </Message>
    );
  }
  const assetType = assetTabToTranslatedLabel(t, activeTab);
  // The trade wording gives the exact count, without the cap of `OtherResults`. The comparison
  // with 0 matters: a bare `count &&` would hand the number 0 to React Native to render outside a
  // text.
  return (
    <Message>
      <Title>{t('SEARCH.TAB_SEARCH_NO_RESULTS.TITLE', { assetType })}</Title>
      {count > 0 && (
        <Line>
          <Trans
            components={{ TextHighlight: highlight }}
            i18nKey="SEARCH.TAB_SEARCH_NO_RESULTS.FOUND"
            values={{ count, searchTerm, assetType: t('SEARCH.TAB.ALL') }}
          />
        </Line>
      )}
    </Message>
  );
}
