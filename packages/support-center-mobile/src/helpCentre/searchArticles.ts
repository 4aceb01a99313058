import Fuse from 'fuse.js';
import type { HelpArticle } from './useHelpCentre';

const MAX_RESULTS = 6;
const MAX_QUESTIONS = 3;
/** Below three letters nearly everything matches. */
export const MIN_SEARCH_LENGTH = 3;

const SMALL_WORDS = new Set(
  'and are can did does for from has have how its not that the this was what when where which who why will with you your'.split(
    ' ',
  ),
);

/** Customers ask for "taxes" and "fees", where an article has one of them. */
const PLURAL = /(..x)es$|(..[^su])s$/;

const wordsOf = (text: string): string[] =>
  (text.toLowerCase().match(/[\p{L}\p{N}]{3,}/gu) ?? [])
    .filter((word) => !SMALL_WORDS.has(word))
    .map((word) => word.replace(PLURAL, '$1$2'));

export interface HelpAnswer {
  /** Its summary answers the question. */
  best?: HelpArticle;
  others: HelpArticle[];
  relatedQuestions: string[];
}

/** How far a word may be from the article's. What is looser finds "loan" in "plan". */
const STRICT = 0.19;
/** Takes typing errors too, where nothing else was found. */
const LOOSE = 0.25;

/** The more words an article shares with the question the better, since customers ask in sentences. */
export function searchArticles(
  articles: readonly HelpArticle[],
  question: string,
  threshold = STRICT,
): HelpAnswer {
  const index = new Fuse(articles, {
    ignoreLocation: true,
    includeScore: true,
    keys: [
      { name: 'title', weight: 2 },
      { name: 'summary', weight: 1 },
    ],
    threshold,
  });
  const scores = new Map<HelpArticle, number>();
  for (const word of wordsOf(question)) {
    for (const { item, score = 1 } of index.search(word)) {
      const before = scores.get(item) ?? (item.is_popular ? 0.2 : 0);
      scores.set(item, before + 1 + (1 - score) / 2);
    }
  }
  if (scores.size === 0 && threshold === STRICT) return searchArticles(articles, question, LOOSE);
  const found = [...scores]
    .toSorted(([, one], [, other]) => other - one)
    .map(([article]) => article)
    .slice(0, MAX_RESULTS);
  const [best, ...others] = found;
  return {
    best,
    others,
    relatedQuestions: articles
      .filter((article) => article.topic === best?.topic && !found.includes(article))
      .map(({ title }) => title)
      .slice(0, MAX_QUESTIONS),
  };
}
