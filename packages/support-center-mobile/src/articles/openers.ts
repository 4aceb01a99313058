/*
 * Opens an article or the support landing page inside the app, and turns to the matching web
 * address when that fails.
 */
import {
  openSupportService,
  openUrlIfPossible,
  type SupportArticleOptions,
} from '@frontend/linking';
import { buildSupportArticleUrl, SUPPORT_ARTICLES_HOST } from './supportArticles';

/** The app shows help itself; the support site stands in where it can't. */
async function openInAppOr(fallbackUrl: string, open: () => Promise<void>): Promise<void> {
  try {
    // Without this `await` a rejected promise would slip past the catch. The callers' async
    // wrappers turn an immediate throw into a rejection too.
    await open();
  } catch {
    await openUrlIfPossible(fallbackUrl);
  }
}

export const openArticleWithSupportService = (
  articleId: string,
  options?: SupportArticleOptions,
): Promise<void> =>
  openInAppOr(buildSupportArticleUrl(articleId), async () =>
    openSupportService.openArticle(articleId, '', options),
  );

export const openAppSupportLandingPage = (landing?: string): Promise<void> =>
  openInAppOr(`${SUPPORT_ARTICLES_HOST}/`, async () =>
    openSupportService.openAppSupportLanding(landing),
  );
