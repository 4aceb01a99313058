/*
 * Picks from one dataset the questions that belong to a kind of page and, where a plan is named,
 * suit that plan. The query runs the selection as `select`, so the cache keeps the records as they
 * arrived and pages with different topics can share them.
 */
import { deepUnwrapCms } from '@frontend/content-sdk';
import { isRecord } from '@frontend/guards';
import { useCallback } from 'react';
import { useRewardsCms } from './useRewardsCms';

export interface RewardsFaqEntry {
  question: string;
  answer: string;
  /** The kind of page that it belongs to, such as "referral". */
  type: string;
  /** Missing where it holds for every plan of the type. */
  planName?: string;
}

interface Topic {
  type: string;
  planName?: string;
}

export const selectQuestions = (
  records: readonly unknown[],
  { type, planName }: Topic,
): RewardsFaqEntry[] =>
  records.flatMap((wrapped) => {
    // Anything that is not an object becomes an empty record, which the next check turns away.
    const record = isRecord(wrapped) ? (deepUnwrapCms(wrapped) as Partial<RewardsFaqEntry>) : {};
    if (!record.question || !record.answer || record.type !== type) return [];
    if (planName && record.planName && record.planName !== planName) return [];
    const { question, answer } = record;
    return { question, answer, type, planName: record.planName };
  });

export function useRewardsFaqCms({ type, planName }: Topic) {
  // A stable function lets the query reuse its last selection until the topic or the data changes.
  const select = useCallback(
    (records: readonly unknown[]) => selectQuestions(records, { type, planName }),
    [type, planName],
  );
  const questions = useRewardsCms({
    // One dataset for every environment.
    params: { datasetName: 'rewards_faq', blockQueries: false },
    options: { select },
  });
  return {
    ...questions,
    hasFaqEntries: !questions.isLoading && Boolean(questions.data?.length),
  };
}
