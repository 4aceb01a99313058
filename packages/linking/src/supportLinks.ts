import { SUPPORT_HOST } from './addresses';
import { openSupportService } from './openSupportService';

const ARTICLE_PATH = /^(?:\/[\w-]+)*\/articles\/([\w-]+)/;

const getArticleId = (url: string): string | undefined =>
  url.startsWith(`${SUPPORT_HOST}/`)
    ? ARTICLE_PATH.exec(url.slice(SUPPORT_HOST.length))?.[1]
    : undefined;

const isHome = (url: string): boolean => url === SUPPORT_HOST || url === `${SUPPORT_HOST}/`;

/** Of the support site's home and its articles: what shows them in the app. */
export function findHelp(url: string): (() => Promise<void>) | undefined {
  if (isHome(url)) return () => openSupportService.openSupport();
  const articleId = getArticleId(url);
  return articleId ? () => openSupportService.openArticle(articleId) : undefined;
}

/** `open` takes any address that is no help. */
export async function openAsHelpOr(open: (url: string) => unknown, url: string): Promise<void> {
  const showHelp = findHelp(url);
  await (showHelp ? showHelp() : open(url));
}
