import { SUPPORT_HOST } from './addresses';
import { openSupportService } from './openSupportService';

const ARTICLE_PATH = /^(?:\/[\w-]+)*\/articles\/([\w-]+)/;

const getArticleId = (url: string): string | undefined =>
  url.startsWith(`${SUPPORT_HOST}/`)
    ? ARTICLE_PATH.exec(url.slice(SUPPORT_HOST.length))?.[1]
    : undefined;

/** Shows the address as help where it is an article of the support site; `open` takes any other. */
export async function openAsHelpOr(open: (url: string) => unknown, url: string): Promise<void> {
  const articleId = getArticleId(url);
  await (articleId ? openSupportService.openArticle(articleId) : open(url));
}
