import {
  CMS_REQ_BASE_URL,
  deepUnwrapCms,
  fetchCmsDataset,
  STALE_TIME,
} from '@frontend/content-sdk';
import { getDefaultCountry } from '@frontend/monorepo-intl-legacy';
import { useQuery } from '@tanstack/react-query';
import { z } from 'zod';
import { CF_HEADERS, IS_UAT_ENV } from '../environment';
import { useSupportLanguage } from '../useSupportLanguage';

const topicSchema = z.object({
  slug: z.string(),
  title: z.string(),
  icon: z.string().optional(),
  /** Of the page that introduces the subject; without one, its articles are listed. */
  content_key: z.string().optional(),
});
const articleSchema = z.object({
  slug: z.string(),
  title: z.string(),
  /** The short answer. */
  summary: z.string().default(''),
  topic: z.string().optional(),
  is_popular: z.boolean().default(false),
});
export type HelpTopic = z.output<typeof topicSchema>;
export type HelpArticle = z.output<typeof articleSchema>;

/** An entry that this version can't read is left out. */
const keepReadable = <Entry>(schema: z.ZodType<Entry>, records: unknown): Entry[] =>
  Array.isArray(records) ? records.flatMap((record) => schema.safeParse(record).data ?? []) : [];

async function readDataset(datasetName: string, locale: string): Promise<unknown> {
  const records = await fetchCmsDataset(
    {
      baseUrl: CMS_REQ_BASE_URL(),
      countryCode: getDefaultCountry(),
      datasetName,
      drafts: IS_UAT_ENV,
      locale,
      requestId: `csdk_${datasetName}`,
    },
    { headers: CF_HEADERS },
  );
  if (!records) throw new Error(`The help centre has no "${datasetName}"`);
  return deepUnwrapCms(records);
}

/** The help centre's subjects and its articles without their bodies. */
export function useHelpCentre() {
  const locale = useSupportLanguage();
  return useQuery({
    queryKey: ['help-centre', locale],
    queryFn: async () => {
      const [topics, articles] = await Promise.all([
        readDataset('support_topics', locale),
        readDataset('support_articles', locale),
      ]);
      return {
        topics: keepReadable(topicSchema, topics),
        articles: keepReadable(articleSchema, articles),
      };
    },
    retry: false,
    staleTime: STALE_TIME(),
  });
}
