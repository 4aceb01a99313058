/*
 * Sets up WatchlistComponent with the collapsing header, the crypto tab and a subtitle of its own,
 * and closes by going back in the root navigation.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useSearchViewData } from '../../../markets/search';

import { useTranslation } from './texts';
import { WatchlistComponent } from './WatchlistComponent';

/** For somebody who makes their first watchlist. */
export function Watchlist() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The search data is spread first, so the props named after it win over fields of the same name.
  return (
    <WatchlistComponent
      {...useSearchViewData({ variant: 'watchlist' })}
      headerSubtitleComponent={
        <Text textAlign="center" tone="neutral">
          {t('SMART_LIST.WATCHLIST.SUBTITLE')}
        </Text>
      }
      initialTab="crypto"
      onClose={navigation.goBack}
      searchPlaceholder={t('LAUNCHPAD.WATCHLIST.SEARCH_PLACEHOLDER')}
      wrapHeaderInNavBar={false}
    />
  );
}
