/*
 * Joins incentive plans with the content that editors wrote for them. The hook loads the dataset
 * and passes the records, app slug, draft and theme choices through a small cache to the merge,
 * which unwraps the records, drops those not meant for this app, settles their sections and
 * matches them by plan name. Plans without content come back as they were, as does the whole list
 * while the dataset is loading.
 */
import { deepUnwrapCms } from '@frontend/content-sdk';
import { datasetName, IS_UAT_ENV } from '../appConstants';
import { type AppSlug, useAppSlug } from './filters';
import { useRewardsCms } from './useRewardsCms';

/** What a section says for one app; the fields differ by section. */
export type IncentiveSection = Readonly<Record<string, unknown>>;

/** Content that holds for every app under `default`, and what an app says otherwise. */
type SectionByApp = Partial<Record<AppSlug | 'default', IncentiveSection>>;

interface IncentiveRecord {
  name?: string;
  draft?: boolean;
  platforms?: readonly string[];
  card?: SectionByApp;
  details?: SectionByApp;
  cta?: SectionByApp;
  conditions?: readonly unknown[];
  prizes?: readonly unknown[];
  behavior?: IncentiveSection;
}

export interface IncentiveContent {
  name: string;
  draft?: boolean;
  card: IncentiveSection;
  details: IncentiveSection;
  cta: IncentiveSection;
  conditions: readonly unknown[];
  prizes: readonly unknown[];
  behavior?: IncentiveSection;
}

/**
 * The spread is shallow: an `image` given for the app replaces the default image whole, `darkUrl`
 * included. A missing section gives an empty object.
 */
export const resolveSection = (
  section: SectionByApp | undefined,
  appSlug: AppSlug,
): IncentiveSection => ({ ...section?.default, ...section?.[appSlug] });

/** An image may name a second address for the dark theme, as `darkUrl` beside `url`. */
export function resolveIncentiveImages<Content>(content: Content, isDarkTheme: boolean): Content {
  const resolve = (value: unknown): unknown => {
    if (Array.isArray(value)) return value.map(resolve);
    if (typeof value !== 'object' || value === null) return value;
    const fields = Object.entries(value).map(([name, member]) => [name, resolve(member)]);
    // `darkUrl` is taken out in both themes. From { url: 'light', darkUrl: 'dark' } the dark theme
    // gets { url: 'dark' } and the light one { url: 'light' }.
    const { darkUrl, ...rest } = Object.fromEntries(fields);
    return isDarkTheme && darkUrl ? { ...rest, url: darkUrl } : rest;
  };
  return resolve(content) as Content;
}

interface MergeInput<Plan> {
  plans: readonly Plan[] | undefined;
  records: readonly unknown[] | undefined;
  appSlug: AppSlug;
  includeDrafts: boolean;
  /** Left out by callers that show no images. */
  isDarkTheme?: boolean;
}

export function mergeIncentiveContent<Plan extends { name: string }>({
  plans,
  records,
  appSlug,
  includeDrafts,
  isDarkTheme,
}: MergeInput<Plan>): readonly (Plan & { cmsData?: IncentiveContent })[] | undefined {
  if (!plans?.length || !Array.isArray(records) || records.length === 0) return plans;
  const contentByName = new Map<string, IncentiveContent>();
  for (const record of deepUnwrapCms(records) as (IncentiveRecord | null)[]) {
    if (!record?.name) continue;
    const { name, draft, platforms, conditions, prizes, behavior } = record;
    // No `platforms` list means every app, but an empty list means none.
    const isForOtherApps = Array.isArray(platforms) && !platforms.includes(appSlug);
    if ((draft && !includeDrafts) || isForOtherApps) continue;
    const content = {
      name,
      draft,
      card: resolveSection(record.card, appSlug),
      details: resolveSection(record.details, appSlug),
      cta: resolveSection(record.cta, appSlug),
      conditions: conditions ?? [],
      prizes: prizes ?? [],
      behavior,
    };
    // Setting a name again replaces the earlier content whole, with no merging between records.
    // Without a theme choice the images keep their `darkUrl`.
    contentByName.set(
      name,
      isDarkTheme === undefined ? content : resolveIncentiveImages(content, isDarkTheme),
    );
  }
  return plans.map((plan) => {
    const cmsData = contentByName.get(plan.name);
    return cmsData ? { ...plan, cmsData } : plan;
  });
}

type Merge = { input: MergeInput<{ name: string }>; merged: unknown };
/**
 * Holds the last merge for each plans array, weakly, so an entry can go once nothing else uses
 * that array. Callers that share the plans but differ in theme choice displace each other's entry.
 */
const lastMerges = new WeakMap<object, Merge>();

/** Every card of the hub reads the list: those that show the same share one merge. */
function mergeOnce<Plan extends { name: string }>(input: MergeInput<Plan>) {
  const { plans } = input;
  if (!plans) return undefined;
  const last = lastMerges.get(plans);
  // Inputs are compared by identity, so a new `records` array with equal contents is merged anew.
  const isSame = (name: keyof typeof input) => last?.input[name] === input[name];
  if (last && (Object.keys(input) as (keyof typeof input)[]).every(isSame)) {
    return last.merged as ReturnType<typeof mergeIncentiveContent<Plan>>;
  }
  const merged = mergeIncentiveContent(input);
  lastMerges.set(plans, { input, merged });
  return merged;
}

/** The incentive plans, each with the content that editors wrote for it. */
export function useCmsIncentivesDatasetV2<Plan extends { name: string }>(
  { data: plans, enabled = true }: { data?: readonly Plan[]; enabled?: boolean },
  isDarkTheme?: boolean,
) {
  // An app that is none of the three known ones gets the consumer content.
  const appSlug = useAppSlug() ?? 'consumer';
  const includeDrafts = IS_UAT_ENV();
  const cmsDataset = useRewardsCms<readonly unknown[]>({
    params: {
      datasetName: datasetName('rewards_hub_v2'),
      blockQueries: false,
    },
    options: { enabled, retryDelay: 5000 },
  });
  const records = cmsDataset.data;
  const mergedData = mergeOnce({ plans, records, appSlug, includeDrafts, isDarkTheme });
  return { cmsDataset, mergedData };
}
