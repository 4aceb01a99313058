/*
 * Turns category records from two sources, crypto and stocks, into the same kind of card. Both
 * spread CATEGORY_CARD first and then add their texts, images and gradient, so the fixed colours
 * and variation stay equal. Either function gives undefined when the content needed for a card is
 * lacking, and callers have to leave those out.
 */
import type { AssetCategory } from '@frontend/zweb-internal-handlers';
import { getCardGradient } from './gradients';
import { toCardImage } from './images';
import {
  CATEGORY_COLORS,
  MARKET_GROUPING_ITEM_VARIATION,
  type MarketGroupingItem,
} from './marketGrouping';

interface TaxonomyImage {
  asset: { sanityUrl: string };
}

export interface StockCategoryRecord {
  field_consumer_title?: string;
  field_consumer_description?: string;
  field_consumer_gradient_type?: string;
  field_consumer_sector_name?: string;
  field_consumer_card_image?: TaxonomyImage;
  field_consumer_cover_image?: TaxonomyImage;
}

/**
 * The one empty assets array is shared by all category cards, so it must not be changed in place.
 */
const CATEGORY_CARD = {
  ...CATEGORY_COLORS,
  variation: MARKET_GROUPING_ITEM_VARIATION.External,
  assets: [],
};

export function transformCryptoCategoriesCmsData({
  category,
  cms_data: content,
  top_gainers,
}: AssetCategory): MarketGroupingItem | undefined {
  // A category without content yields that absent value itself; the fields are read only when
  // content is there.
  return (
    content && {
      ...CATEGORY_CARD,
      categoryName: category,
      title: content.consumer_name,
      description: content.short_desc,
      cardImage: toCardImage(content.card_image.url),
      coverImage: toCardImage(content.cover_image.url),
      gradientImage: getCardGradient(content.gradient_type),
      userHubAssets: top_gainers ?? [],
    }
  );
}

export function transformStockCategoriesCmsData({
  field_consumer_title: title,
  field_consumer_description: description,
  field_consumer_gradient_type: gradientType,
  field_consumer_sector_name: categoryName,
  field_consumer_card_image: cardImage,
  field_consumer_cover_image: coverImage,
}: StockCategoryRecord): MarketGroupingItem | undefined {
  // Empty texts count as missing too. Images are optional: without one the card has no image
  // object at all.
  if (!title || !description || !gradientType || !categoryName) return undefined;
  return {
    ...CATEGORY_CARD,
    categoryName,
    title,
    description,
    cardImage: cardImage && toCardImage(cardImage.asset.sanityUrl),
    coverImage: coverImage && toCardImage(coverImage.asset.sanityUrl),
    gradientImage: getCardGradient(gradientType),
  };
}
