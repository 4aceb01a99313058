import type { IllustrationSource } from './createIllustration';
import * as illustrations from './illustrations';

const byName = new Map<string, IllustrationSource>(Object.entries(illustrations));

/** The illustration that data names; a decorative one for a name that the set lacks. */
export const getIllustration = (name: string): IllustrationSource =>
  byName.get(name) ?? illustrations.Sparkles;
