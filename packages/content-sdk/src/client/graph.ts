/*
 * Builds the address of a graph request, fetches it and returns the parsed JSON as the type the
 * caller names, without checking its shape. A failed request or unreadable JSON rejects the
 * promise, as nothing is caught here.
 */
import { fetchInTime } from '@frontend/zweb-request';
import { CONTENT_SDK_BASE_URL } from '../settings';
import { buildContentUrl, draftsPair, optionalPair, type QueryPair } from './url';

export interface CmsGraphParams {
  baseUrl?: string;
  node: string;
  graph: string;
  locale?: string;
  relationship?: readonly string[];
  drafts?: boolean;
}

export function buildGraphUrl({
  baseUrl = CONTENT_SDK_BASE_URL(),
  node,
  graph,
  locale,
  relationship = [],
  drafts,
}: CmsGraphParams): string {
  // Relationships ['a', 'b'] become `relationship=a&relationship=b`; an empty list adds no pair.
  return buildContentUrl(`${baseUrl}/api/cms/graph`, [
    ['node', node],
    ['graph', graph],
    ...optionalPair('locale', locale),
    ...relationship.map((entry): QueryPair => ['relationship', entry]),
    ...draftsPair(drafts),
  ]);
}

export async function fetchCmsGraph<Graph = unknown>(
  params: CmsGraphParams,
  requestOptions?: RequestInit,
): Promise<Graph> {
  const response = await fetchInTime(buildGraphUrl(params), requestOptions);
  return response.json();
}

export const getCmsGraphCacheKey = (params: CmsGraphParams) =>
  ['GET', 'cms', 'graph', params] as const;
