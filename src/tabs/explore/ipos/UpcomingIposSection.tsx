/*
 * Shows the coming listings as a row of cards under a title, with a way to the full list.
 * Placeholders hold the row while the listings load, and the section disappears if there turn out
 * to be none.
 */
import { ScrollRow } from '@frontend/design-system-ui-kit-mobile';
import { useTranslation as useCommonTranslation } from '@frontend/monorepo-intl-legacy';
import { useRootNavigation } from '../../../base/navigation';
import { useUpcomingIpos } from '../../../trading/trade';

import { ExploreSection } from '../sections/ExploreSection';
import { useTranslation } from './texts';
import { UpcomingIpoCard, UpcomingIpoCardSkeleton } from './UpcomingIpoCard';

/**
 * These serve as React keys; their number is the number of placeholders.
 */
const PLACEHOLDERS = ['first', 'second'];

/** The companies that are about to be listed, where the customer may buy their shares. */
export function UpcomingIposSection({ draft }: { draft?: boolean }) {
  const { t } = useTranslation();
  const common = useCommonTranslation();
  const navigation = useRootNavigation();
  // Until the answer comes, data is an empty list, so placeholders and cards don't mix, and the
  // row can't be scrolled.
  const { data = [], isLoading } = useUpcomingIpos();
  // A first load that failed ends here too, as it leaves the list empty. The hooks stay above this
  // return, because React needs the same ones on each render.
  if (!isLoading && data.length === 0) return null;
  return (
    <ExploreSection
      draft={draft}
      onRightPress={() => navigation.navigate('UpcomingIposView')}
      overflowContent
      rightText={common.t('COMMON.SEE_ALL')}
      title={t('EXPLORE.SECTIONS.UPCOMING_IPOS.TITLE')}
    >
      <ScrollRow gap={3} scrollEnabled={data.length > 0}>
        {isLoading && PLACEHOLDERS.map((key) => <UpcomingIpoCardSkeleton key={key} />)}
        {data.map((ipo) => (
          <UpcomingIpoCard ipo={ipo} key={`${ipo.symbol}-${ipo.id}-ipo-section-item`} />
        ))}
      </ScrollRow>
    </ExploreSection>
  );
}
