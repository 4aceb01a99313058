/*
 * Fetches a help document from the content service and turns both an empty answer and a thrown
 * error into the same result, so that callers look at `success` and need no catch. The two differ
 * in the log level alone.
 */
import { CMS_REQ_BASE_URL, type ContentDocument, fetchCmsContent } from '@frontend/content-sdk';
import { getLogger } from '@frontend/logger';
import { CF_HEADERS, IS_UAT_ENV } from '../environment';

/**
 * For the key `faq` the request id is `csdk_faq`.
 */
export const KEY_PREFIX = 'csdk_';

/** Help content by its key. */
export const CONTENT_KEYS = { CONTENT_POC: 'mobile-support-content-sdk-poc' } as const;

export interface SupportContentResult {
  success: boolean;
  content: ContentDocument | null;
}

const logger = getLogger('getContentByKey');

/** Never rejects: whether the document is missing or out of reach, there is nothing to show. */
export async function getContentByKey(
  contentKey: string,
  locale = 'en-US',
  countryCode = 'US',
): Promise<SupportContentResult> {
  const extra = { contentKey, locale, countryCode };
  try {
    const documents = await fetchCmsContent(
      {
        key: contentKey,
        requestId: KEY_PREFIX + contentKey,
        locale,
        countryCode,
        baseUrl: CMS_REQ_BASE_URL(),
        drafts: IS_UAT_ENV,
      },
      { headers: CF_HEADERS },
    );
    // An empty list, or none at all, becomes null: `[]` ends as `success: false` although nothing
    // was thrown.
    const content = documents?.[0] ?? null;
    logger.info('[support-center][cms-client] fetched CMS content', {
      extra: { ...extra, contentFound: content !== null },
    });
    return { success: content !== null, content };
  } catch (error) {
    logger.error('[support-center][cms-client] error fetching CMS content', { error, extra });
    return { success: false, content: null };
  }
}
