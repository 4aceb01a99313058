import { splitLocale } from '../locales';

interface ArticleOptions {
  /** Article before a vowel, and before any other letter. */
  yes?: string;
  no?: string;
}

const ENGLISH_ARTICLES = { yes: 'an', no: 'a' };

function startsWithVowel(
  word: string,
  language: string | undefined,
  { yes, no }: ArticleOptions = {},
): string {
  const defaults = splitLocale(language || 'en').language === 'en' ? ENGLISH_ARTICLES : undefined;
  const isVowel = /^[aeiouy]/i.test(word);
  const article = (isVowel ? yes || defaults?.yes : no || defaults?.no)?.trim();
  return article ? `${article} ${word}` : word;
}

/** Named in the placeholders of texts, as in `{{asset, startsWithVowel}}`. */
export const formats = {
  capitalize: (text: string) => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase(),
  lowercase: (text: string) => text.toLowerCase(),
  uppercase: (text: string) => text.toUpperCase(),
  startsWithVowel,
};
