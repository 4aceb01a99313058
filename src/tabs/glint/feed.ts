/*
 * Turns the raw answer of the server into the feed that the screens use. The schema checks the
 * body first; then each card's calls to action are matched with the known assets and reduced to
 * the one with the highest priority. A card left with none is dropped, and the others keep their
 * order.
 */
import type { AssetReference } from '@frontend/trading-utils';
import {
  ctaTypeWithAssetSchema,
  ctaTypeWithoutAssetSchema,
  type GlintCtaType,
  glintCardsSchema,
  isCtaWithAsset,
  type WireCta,
} from './schema';

type KnownAsset = Pick<AssetReference, 'asset'> & Partial<AssetReference>;

export interface GlintCta {
  type: GlintCtaType;
  asset?: KnownAsset;
}

export interface GlintCard {
  id: string;
  type: string;
  title: string;
  content: string;
  /** ISO 8601 */
  generatedAt: string;
  relevanceTag?: string;
  cta: GlintCta;
}

export interface GlintFeed {
  generatedAt: string;
  cards: GlintCard[];
}

type AssetMap = Readonly<Record<string, KnownAsset | undefined>>;

/** None where the app doesn't know the asset. */
function toCtas(cta: WireCta, assets: AssetMap): GlintCta[] {
  // The result is a list so that `flatMap` can drop a call to action by getting an empty one.
  if (!isCtaWithAsset(cta)) return [{ type: cta.id }];
  const asset = Object.hasOwn(assets, cta.params.asset) && assets[cta.params.asset];
  return asset ? [{ type: cta.id, asset }] : [];
}

/**
 * Walks the types in order of priority, so the order of `ctas` only decides between two of the
 * same type.
 */
const firstBy = (types: readonly string[], ctas: GlintCta[]) =>
  types.flatMap((type) => ctas.filter((cta) => cta.type === type))[0];

/**
 * Those with an asset go first. The filter matters for 'custom_order', which is in both lists:
 * without an asset it must wait for the second, where 'explore' still beats it. An empty list
 * gives undefined.
 */
const pickCta = (ctas: GlintCta[]): GlintCta | undefined =>
  firstBy(
    ctaTypeWithAssetSchema.options,
    ctas.filter(({ asset }) => asset),
  ) ??
  firstBy(ctaTypeWithoutAssetSchema.options, ctas) ??
  ctas[0];

/**
 * Takes the assets first, so that the inner function can serve as a query's selector. With the
 * empty default, a card whose calls to action all name assets is left out.
 */
export const createSelectGlintCards =
  (assets: AssetMap = {}) =>
  (answer: { data?: { result?: { glint?: unknown } } }): GlintFeed | null => {
    const body = glintCardsSchema.safeParse(answer.data?.result?.glint).data;
    if (!body) return null;
    const cards = body.cards.flatMap(({ card_id, card_type, card_content, generated_at }) => {
      const { title, content, ctas, relevance_tag: relevanceTag } = card_content;
      const cta = pickCta(ctas.flatMap((wire) => toCtas(wire, assets)));
      const card = { id: String(card_id), type: card_type, generatedAt: generated_at };
      return cta ? { ...card, title, content, relevanceTag, cta } : [];
    });
    return { generatedAt: body.generated_at, cards };
  };
