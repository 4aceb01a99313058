/*
 * Asks the content service for documents and hands them back as a list. The parameters become the
 * query of one address, the reply is parsed with its nulls dropped, and entries without a string
 * `name` are filtered out. The cache key carries the whole parameter object, so a change of tag or
 * locale gives another key.
 */
import { isRecord } from '@frontend/guards';
import { fetchInTime } from '@frontend/zweb-request';
import { CONTENT_SDK_BASE_URL } from '../settings';
import { buildContentUrl, draftsPair, optionalPair, type QueryPair } from './url';

export interface CmsContentParams {
  baseUrl?: string;
  countryCode: string;
  /** Names who asks: "csdk_" followed by the content key or the query's name. */
  requestId: string;
  key?: string;
  locale?: string;
  data?: object;
  tags?: readonly string[];
  drafts?: boolean;
}

export interface ContentComponent {
  _key: string;
  _type: string;
  [field: string]: unknown;
}

export interface ContentDocument {
  key: string;
  name: string;
  tags?: readonly { name: string }[];
  condition?: string;
  structure?: readonly ContentComponent[];
}

export function buildUrl({
  baseUrl = CONTENT_SDK_BASE_URL(),
  countryCode,
  requestId,
  key,
  locale,
  data,
  tags = [],
  drafts,
}: CmsContentParams): string {
  // Tags ['a', 'b'] become `tags=a&tags=b`, in the order given. `data` travels as JSON text in a
  // single pair.
  return buildContentUrl(`${baseUrl}/api/cms/data`, [
    ['include', 'content'],
    ['country_code', countryCode],
    ['request_id', requestId],
    ...tags.map((tag): QueryPair => ['tags', tag]),
    ...optionalPair('key', key),
    ...optionalPair('locale', locale),
    ...optionalPair('data', data && JSON.stringify(data)),
    ...draftsPair(drafts),
  ]);
}

const isDocument = (entry: unknown): entry is ContentDocument =>
  isRecord(entry) && typeof entry.name === 'string';

export async function fetchCmsContent(
  params: CmsContentParams,
  requestOptions?: RequestInit,
): Promise<ContentDocument[] | undefined> {
  const response = await fetchInTime(buildUrl(params), requestOptions);
  // A field that editors left unset may come as `null`, and is left out.
  const body: { content?: unknown } | undefined = JSON.parse(
    await response.text(),
    (_name, value) => value ?? undefined,
  );
  // A reply without a list gives undefined, while a list without documents gives []. A `null`
  // entry leaves a hole that `filter` skips, and a body that is `null` as a whole becomes
  // undefined, hence the `?.`.
  return Array.isArray(body?.content) ? body.content.filter(isDocument) : undefined;
}

export const getContentSdkCacheKey = (params: CmsContentParams) =>
  ['GET', 'cms', 'data', params] as const;
