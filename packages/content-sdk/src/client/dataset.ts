/*
 * Requests one dataset, or a single record of it, from the content service. The options become an
 * address, the reply is read as JSON and its `dataset` field is returned as the type the caller
 * names, without a check of its shape. Failures are logged here and still reach the caller.
 */
import { getLogger } from '@frontend/logger';
import { fetchInTime } from '@frontend/zweb-request';
import { CONTENT_SDK_BASE_URL } from '../settings';
import { buildContentUrl, draftsPair, optionalPair } from './url';

export type CmsResponseType = 'whole dataset' | 'single record';

export interface CmsDatasetParams {
  baseUrl?: string;
  countryCode: string;
  /** Names who asks: "csdk_" followed by the query's name. */
  requestId: string;
  datasetName: string;
  locale?: string;
  drafts?: boolean;
  responseType?: CmsResponseType;
  filteringRule?: string;
}

const log = getLogger('content-sdk');

export function buildUrl({
  baseUrl = CONTENT_SDK_BASE_URL(),
  countryCode,
  requestId,
  datasetName,
  locale = 'en-US',
  drafts,
  responseType = 'whole dataset',
  filteringRule,
}: CmsDatasetParams): string {
  // The defaults stand in for undefined alone: a missing locale is sent as `en-US`, whereas an
  // empty one drops the pair.
  return buildContentUrl(`${baseUrl}/api/cms/data`, [
    ['include', 'dataset'],
    ['response_type', responseType],
    ['country_code', countryCode],
    ['request_id', requestId],
    ['dataset_name', datasetName],
    ...optionalPair('locale', locale),
    ...draftsPair(drafts),
    ...optionalPair('filtering_rule', filteringRule),
  ]);
}

/** The dataset's records, or the one record that was asked for, with every field still wrapped. */
export async function fetchCmsDataset<Dataset = unknown>(
  options: CmsDatasetParams,
  requestOptions?: RequestInit,
): Promise<Dataset | undefined> {
  try {
    const url = buildUrl(options);
    const response = await fetchInTime(url, requestOptions);
    // A bad status is logged without ending the call, so the body is still read. If it is not
    // JSON, the parsing error is logged as well, by the catch below.
    if (!response.ok) {
      log.error(
        `CMS Dataset Error: get ${url} | status: ${response.status} ${response.statusText}`,
        { extra: { options, response } },
      );
    }
    const body: { dataset?: Dataset } | null = await response.json();
    return body?.dataset;
  } catch (error) {
    const reason = error instanceof Error ? error.message : 'unknown error';
    log.error(`CMS Dataset Error: ${reason}`, { error, extra: { options } });
    // Thrown again so that the caller can tell a failure from undefined, which stands for a reply
    // without a dataset.
    throw error;
  }
}
