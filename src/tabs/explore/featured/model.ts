import type { AirdropRecord } from '@frontend/explore-content';

/** Where a card leads. */
export interface FeaturedCta {
  text?: string;
  link?: string;
}

/** One card of a featured section. Which of the fields it has depends on its `type`. */
export interface FeaturedCmsItem {
  _id?: string;
  _key?: string;
  type?: string;
  title?: string;
  description?: string;
  /** The address of the background; without one, the gradient of that letter. */
  image?: string;
  /** In its place on a compact card, with the words' half left free. */
  image_wide?: string;
  gradient?: string;
  icon?: string;
  left_cta?: FeaturedCta;
  right_cta?: FeaturedCta;
  /** The address of a short film. */
  video?: string;
  asset?: unknown;
  airdrop?: AirdropRecord;
  /** ISO 8601 */
  deadline?: string;
  draft?: boolean;
}

/** Nothing for a card without any, whose presses can't be told from those of others. */
export const getCardId = ({ _id, _key }: FeaturedCmsItem): string | undefined =>
  String(_id ?? '') || String(_key ?? '') || undefined;
