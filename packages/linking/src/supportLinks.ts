import { SUPPORT_HOST } from './addresses';
import { openSupportService } from './openSupportService';

const ARTICLE_PATH = /^(?:\/[\w-]+)*\/articles\/([\w-]+)/;

const getArticleId = (url: string): string | undefined =>
  url.startsWith(`${SUPPORT_HOST}/`)
    ? ARTICLE_PATH.exec(url.slice(SUPPORT_HOST.length))?.[1]
    : undefined;

const isHome = (url: string): boolean => url === SUPPORT_HOST || url === `${SUPPORT_HOST}/`;

/** Shows the support site's home and its articles in the app; `open` takes any other address. */
export async function openAsHelpOr(open: (url: string) => unknown, url: string): Promise<void> {
  if (isHome(url)) {
    await openSupportService.openSupport();
    return;
  }
  const articleId = getArticleId(url);
  await (articleId ? openSupportService.openArticle(articleId) : open(url));
}
