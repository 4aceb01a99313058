import type { ContentSection } from '@frontend/explore-content';
import { isObject } from '@frontend/guards';
import type { AssetReference } from '@frontend/trading-utils';

/** Editors write all of this outside the app: a field can be missing, or hold something else. */
export interface ExploreCmsSection extends ContentSection {
  _type?: string;
  /** More of the title, for analytics. */
  title_meta?: string;
  subtitle?: string;
  hide_title?: boolean;
  size?: FeaturedSize;
  /** Only content editors get unpublished sections. */
  draft?: boolean;
  /** The list that a carousel shows; "custom" for the editor's own `asset_list`. */
  variant?: string;
  subclass?: string;
  section_view_limit?: number;
  asset_list?: readonly unknown[];
  /** Of the kinds that hold several cards. */
  items?: readonly unknown[];
}

export type FeaturedSize = 'default' | 'compact';

/** One card of a spotlight carousel. */
export interface SpotlightCmsItem {
  _key: string;
  title?: string;
  subtitle?: string;
  variant?: string;
  assets?: readonly unknown[];
  subclass?: string;
  category?: string;
  draft?: boolean;
}

/** The entries of an editor's list that name an asset. */
export const readAssets = (list: readonly unknown[] | undefined): AssetReference[] =>
  (Array.isArray(list) ? list : []).filter(
    (entry): entry is AssetReference =>
      isObject(entry) && typeof entry.asset === 'string' && typeof entry.asset_class === 'string',
  );

/** The cards of a section that holds several. */
export const readItems = <Item extends object>(items: readonly unknown[] | undefined): Item[] =>
  (Array.isArray(items) ? items : []).filter((item): item is Item => isObject(item));
