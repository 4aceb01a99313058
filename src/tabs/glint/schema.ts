/*
 * Describes the feed as it arrives and checks it at run time. The outer body must be valid as a
 * whole, while its cards are parsed one by one and the failing ones left out. The lists of call to
 * action types also serve as the ranking that `feed.ts` picks by, so reordering them changes which
 * button a card shows.
 */
import {
  array,
  type infer as Infer,
  minLength,
  number,
  object,
  enum as oneOf,
  optional,
  pipe,
  string,
  transform,
  union,
  unknown,
} from 'zod/mini';

/** Both lists are in the order of priority. */
export const ctaTypeWithAssetSchema = oneOf([
  'asset_buy',
  'asset_details',
  'watchlist',
  'trading_history',
  'recurrent_buy',
  'custom_order',
]);
export const ctaTypeWithoutAssetSchema = oneOf([
  'auto_earn',
  'deposit',
  'vorlan+',
  'explore',
  'custom_order',
]);
export const ctaTypeSchema = union([ctaTypeWithAssetSchema, ctaTypeWithoutAssetSchema]);
export type GlintCtaType = Infer<typeof ctaTypeSchema>;

/**
 * The id alone isn't enough: without `params.asset` this doesn't match.
 */
const ctaWithAssetSchema = object({
  id: ctaTypeWithAssetSchema,
  params: object({ asset: string() }),
});
/**
 * The variant with an asset is tried first. 'custom_order' fits both, and in the other order it
 * would lose its `params`, since an object schema strips keys it doesn't list.
 */
const ctaSchema = union([ctaWithAssetSchema, object({ id: ctaTypeWithoutAssetSchema })]);
export type WireCta = Infer<typeof ctaSchema>;

export const isCtaWithAsset = (cta: unknown): cta is Infer<typeof ctaWithAssetSchema> =>
  ctaWithAssetSchema.safeParse(cta).success;

/**
 * A numeric string is accepted as an id, and NaN is refused by `number()`. One unknown call to
 * action fails the card, as does an empty list of them.
 */
const cardSchema = object({
  card_id: pipe(
    transform((id) => (typeof id === 'string' ? Number(id) : id)),
    number(),
  ),
  card_type: string(),
  card_content: object({
    title: string(),
    content: string(),
    ctas: array(ctaSchema).check(minLength(1)),
    relevance_tag: optional(string()),
  }),
  generated_at: string(),
});

/** A model writes the cards, so each is checked alone, and one that is wrong spoils no other. */
export const glintCardsSchema = pipe(
  object({ generated_at: string(), cards: optional(array(unknown())) }),
  transform(({ generated_at, cards = [] }) => ({
    generated_at,
    cards: cards.flatMap((card) => cardSchema.safeParse(card).data ?? []),
  })),
);
