import type { AssetTab } from '@frontend/explore-content';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useContentLink } from '../data/useContentLink';
import type { FeaturedCta } from './model';
import { useTranslation } from './texts';

interface FeaturedCtaContext {
  /** The title of the section. */
  displayedIn: string;
  /** That of the card. */
  title: string;
  cta: FeaturedCta;
  exploreTab: AssetTab;
  cardId: string | undefined;
  ctaPosition: 'left' | 'right';
}

/** What a press does, missing where that would be nothing, and what the button says. */
export function useFeaturedCta({
  cta,
  exploreTab: tab,
  ...context
}: FeaturedCtaContext): [onPress: (() => void) | undefined, text: string] {
  const { t } = useTranslation();
  const { text, link = '' } = cta;
  const follow = useContentLink(link);
  function onPress() {
    trackingPlan.exploreCtaClicked({ ...context, tab, link });
    follow?.();
  }
  return [follow && onPress, text || t('EXPLORE.CTA')];
}
