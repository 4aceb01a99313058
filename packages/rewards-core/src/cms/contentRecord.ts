/*
 * Fetches one content record by its slug and turns the wrapped CMS answer into flat text fields
 * and a flag. The hook hands the normalizer to the query as `select`, so callers get plain values,
 * with '' for missing text, or undefined when the answer is not a single object.
 */
import { deepUnwrapCms, makeFilteringRule } from '@frontend/content-sdk';
import { datasetName } from '../appConstants';
import { useRewardsCms } from './useRewardsCms';

export interface CmsContentRecord {
  slug: string;
  heading: string;
  body: string;
  ctaLabel: string;
  imageUrl: string;
  isActive: boolean;
}

/** The text form of an unwrapped field; empty for a missing one. */
export const toText = (value: unknown): string => String(value ?? '');

export function normalizeCmsContentRecord(record: unknown): CmsContentRecord | undefined {
  if (typeof record !== 'object' || record === null || Array.isArray(record)) return undefined;
  const { slug, heading, body, ctaLabel, imageUrl, isActive } = deepUnwrapCms(record) as Partial<
    Record<keyof CmsContentRecord, unknown>
  >;
  return {
    slug: toText(slug),
    heading: toText(heading),
    body: toText(body),
    ctaLabel: toText(ctaLabel),
    imageUrl: toText(imageUrl),
    isActive: Boolean(isActive),
  };
}

export function useCmsContentRecord(slug: string, enabled = true) {
  // A blank slug sends no request. Trimming serves this test alone: the rule carries the slug as
  // it was given.
  const isActive = enabled && slug.trim() !== '';
  return useRewardsCms({
    params: {
      datasetName: datasetName('rewards_content'),
      blockQueries: false,
      responseType: 'single record',
      filteringRule: isActive ? makeFilteringRule({ slug }) : undefined,
    },
    options: { enabled: isActive, select: normalizeCmsContentRecord },
  });
}
