/*
 * Resolves the identifiers in a link to a section to scroll to and, if the link asks for details,
 * the parameters of a full list. It looks for the section first and then for an item inside it,
 * and gives undefined when no section matches.
 */
import type { AssetTab, ContentSection } from '@frontend/explore-content';
import { type ExploreCmsSection, readItems, type SpotlightCmsItem } from '../content';
import type { SectionListParams } from '../home';

import type { ExploreLink } from './exploreLinks';
import { getListVariant } from './sections/AssetCarouselSection';

interface LinkedPlace {
  /** The section to scroll to. */
  key: string;
  /** The list that the link means, if it means one. */
  list?: SectionListParams;
}

type Target = Pick<ExploreLink, 'sectionId' | 'nestedId' | 'redirectToDetails'>;

const LISTS = ['AssetCarousel', 'AssetGrid', 'SpotlightCarousel'];

/**
 * Both sides are compared as text, so a section_id of 12 matches a link's '12' too.
 */
const isNamed = (entry: { _key?: string; section_id?: unknown }, id: string | number) =>
  [entry._key, entry.section_id].some((name) => String(name) === String(id));

/** Links name a section by its key, and those of the first form by a number. */
export function findLinkedPlace(
  sections: readonly ContentSection[],
  { sectionId, nestedId, redirectToDetails }: Target,
  assetTab: AssetTab,
): LinkedPlace | undefined {
  if (sectionId === undefined) return undefined;
  const section: ExploreCmsSection | undefined = sections.find((each) => isNamed(each, sectionId));
  if (!section) return undefined;
  const place = { key: section._key };
  const nested =
    nestedId === undefined
      ? undefined
      : readItems<SpotlightCmsItem>(section.items).find((item) => isNamed(item, nestedId));
  // A nested item replaces the section as a whole: if it has no title, the list gets '' and not
  // the section's title.
  const { variant, title = '', subtitle = '', subclass } = nested ?? section;
  // A spotlight carousel has a list only by way of one of its items.
  const hasList = LISTS.includes(section.kind) && (nested || section.kind !== 'SpotlightCarousel');
  if (!redirectToDetails || !hasList || variant === 'custom') return place;
  return {
    ...place,
    list: {
      variant: getListVariant(variant),
      title,
      subtitle,
      assetTab,
      subclass,
      category: nested?.category,
    },
  };
}
