import type { AssetInfo } from '@frontend/zweb-internal-handlers';

const escapePattern = (term: string) => term.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');

function isMentioned(text: string, term: string | undefined): boolean {
  // Most terms don't occur at all, and this is much quicker than a pattern for each.
  if (!term || !text.includes(term)) return false;
  try {
    return new RegExp(`\\b${escapePattern(term)}\\b`).test(text);
  } catch {
    return false;
  }
}

/** The assets that a text names as whole words, by code or by name; case matters. */
export const findMentions = (
  text: string,
  assets: Readonly<Record<string, AssetInfo>>,
): AssetInfo[] =>
  Object.entries(assets)
    .filter(([code, { name, name_full }]) =>
      [code.length > 1 ? code : undefined, name, name_full].some((term) => isMentioned(text, term)),
    )
    .map(([, info]) => info);
