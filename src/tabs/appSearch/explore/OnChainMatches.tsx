/*
 * Finds on-chain tokens for the search term and shows the first few under a title. The hook and
 * the component are separate so that Explore can tell whether there are matches before it places
 * them.
 */
import { Layout } from '@frontend/design-system-ui-kit-mobile';
import { type DexToken, useDexSearch } from '@frontend/dex-trading';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useSelector } from 'react-redux';
import { useDexQuoteAsset } from '../../../markets/balances';
import { useIsDexEnabled } from '../../../markets/markets';
import { type SearchControls, SearchListTitleItem, searchTexts } from '../../../markets/search';
import { DexTokenRow } from '../../../trading/dex';

const { useTranslation } = searchTexts;

const SHOWN = 3;
/**
 * One shared array, so that renders without matches get the same reference each time.
 */
const NONE: readonly DexToken[] = [];

/** The catalogue knows nothing of on-chain tokens, so what matches of them stands above its finds. */
export function useOnChainMatches({ searchTerm, activeTab }: SearchControls): readonly DexToken[] {
  const isOffered = useIsDexEnabled();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const isCoinTab = activeTab === 'all' || activeTab === 'crypto';
  const enabled = isOffered && isAuthenticated && isCoinTab;
  const { data } = useDexSearch(searchTerm, { quoteAsset: useDexQuoteAsset(), enabled });
  // The conditions are checked again here, so tokens that the query may still hold don't show on
  // another tab or after the term is cleared. A term of spaces counts as empty. Of five tokens
  // found, the first three are returned.
  return enabled && searchTerm.trim() ? (data?.tokens.slice(0, SHOWN) ?? NONE) : NONE;
}

export function OnChainMatches({ tokens }: { tokens: readonly DexToken[] }) {
  const { t } = useTranslation();
  return (
    <Layout testID="OnChainMatches">
      <SearchListTitleItem title={t('SEARCH.HEADER.ON_CHAIN')} />
      {tokens.map((token) => (
        <DexTokenRow key={token.tokenId} inset={0} sparkline={false} token={token} />
      ))}
    </Layout>
  );
}
