/*
 * Opens a support article by its id, discarding the call's result.
 */
import { SUPPORT_HOST } from '@frontend/linking';
import { openSupportArticle } from '../assetView/notices/openSupportArticle';

export const openArticle = (articleId: string): void =>
  void openSupportArticle(`${SUPPORT_HOST}/articles/${articleId}`);
