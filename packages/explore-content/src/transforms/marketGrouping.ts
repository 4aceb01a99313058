import { Foundation } from '@frontend/design-system-core';
import type { ImageSourcePropType } from 'react-native';
import type { AssetTab } from '../assetTabs';
import type { CmsConditionalRule } from '../rules/conditionalRule';
import type { CardImage } from './images';

export const MARKET_GROUPING_ITEM_VARIATION = {
  /** The card carries its own asset list. */
  External: 'External',
  /** The card names the filter that the screen applies to its asset list. */
  Filtered: 'Filtered',
} as const;
export type MarketGroupingItemVariation =
  (typeof MARKET_GROUPING_ITEM_VARIATION)[keyof typeof MARKET_GROUPING_ITEM_VARIATION];

export interface ContentAsset {
  asset: string;
  asset_class: string;
}

/** One card of the explore tab. */
export interface MarketGroupingItem {
  variation: MarketGroupingItemVariation;
  title?: string;
  description?: string;
  cardImage?: CardImage;
  coverImage?: CardImage;
  gradientImage?: ImageSourcePropType;
  titleColor?: string;
  descColor?: string;
  assets?: readonly ContentAsset[];
  /** Spotlight sections only, up to the blank line. */
  cardImageWeb?: CardImage;
  isDraft?: boolean;
  assetType?: string;
  tabs?: readonly AssetTab[];
  conditionals?: readonly CmsConditionalRule[];
  sectionId?: string;
  key?: string;
  filterBy?: string;

  categoryName?: string;
  userHubAssets?: readonly ContentAsset[];
}

export const marketGroupingIs = (
  variation: MarketGroupingItemVariation,
  item: MarketGroupingItem,
): boolean => item.variation === variation;

const { white } = Foundation.color;

/** Cards lie on dark images in both themes, so their texts are always light. */
export const SPOTLIGHT_COLORS = { titleColor: white.pure, descColor: white.pure };
export const CATEGORY_COLORS = { titleColor: white.pure, descColor: white['opacity-72'] };
