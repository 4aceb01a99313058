/*
 * Ties article ids to the links they open, and narrows a loose string to a known id.
 */
import { NAMED_LINKS } from '@frontend/linking';

export const ARTICLES_MAP = {
  strategies: { url: NAMED_LINKS.cryptoTradingStrategies },
  security: { url: NAMED_LINKS.securityVideos },
} as const satisfies Readonly<Record<string, { url: string }>>;

export type ArticleId = keyof typeof ARTICLES_MAP;

/**
 * Checks own keys, so an inherited name such as 'toString' fails.
 */
export const isArticleId = (id: string | undefined): id is ArticleId =>
  id !== undefined && Object.hasOwn(ARTICLES_MAP, id);
