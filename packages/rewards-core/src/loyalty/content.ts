import { deepUnwrapCms } from '@frontend/content-sdk';
import { datasetName } from '../appConstants';
import { readList, readRecord, readText } from '../cms/readContent';
import { usePrefetchRewardsCms, useRewardsCms } from '../cms/useRewardsCms';

/** VIP customers may read something else. */
export interface VipVariant<Value> {
  default: Value;
  vip?: Value;
}

export interface LoyaltyInfoCardContent {
  visible: VipVariant<boolean>;
  title: VipVariant<string>;
  description: VipVariant<string>;
  dismissible: VipVariant<boolean>;
}

interface PreLaunchText {
  default: VipVariant<string>;
  withCountdown: VipVariant<string>;
}

export interface LoyaltyFtueContent {
  postLaunch: {
    title: VipVariant<string>;
    description: VipVariant<string>;
    bullets: readonly string[];
    bulletsVip?: readonly string[];
  };
  preLaunch: { title: PreLaunchText; description: PreLaunchText };
}

/** Where a boost leads: a link of the app or a page. */
export interface LoyaltyBoostAction {
  label?: string;
  link: string;
}

export interface LoyaltyBoostContent {
  id: string;
  type: string;
  title: string;
  subtitle: string;
  description: string;
  action?: { web?: LoyaltyBoostAction; mobile?: LoyaltyBoostAction };
  /** Each entry is a country, or a country, a colon and a region. */
  country?: { filterType: string; countries: readonly string[] };
}

/** What editors write about the programme. */
export interface LoyaltyContent {
  levels: readonly { id: string; name: string }[];
  benefits: readonly { id: string; description: string }[];
  releasePlan: { stages: readonly { id: string; date?: Date }[] };
  boosts: readonly LoyaltyBoostContent[];
  ftue: LoyaltyFtueContent;
  boostsInfo?: LoyaltyInfoCardContent;
  levelsInfo?: LoyaltyInfoCardContent;
  leaderboardInfo?: LoyaltyInfoCardContent;
  /** Versions of the app: below `required` the programme is closed, below `recommended` it asks. */
  appVersions: { required?: string; recommended?: string };
}

export const readDate = (value: unknown): Date | undefined => {
  const date = new Date(typeof value === 'string' || typeof value === 'number' ? value : '');
  return Number.isNaN(date.getTime()) ? undefined : date;
};

const readString = (value: unknown): string => (typeof value === 'string' ? value : '');

const readStrings = (value: unknown): string[] | undefined =>
  Array.isArray(value) ? value.filter((each) => typeof each === 'string') : undefined;

function readTextVariant(value: unknown): VipVariant<string> {
  const { default: usual, vip } = readRecord(value);
  return { default: readString(usual), ...(typeof vip === 'string' && { vip }) };
}

function readSwitchVariant(value: unknown): VipVariant<boolean> {
  const { default: usual, vip } = readRecord(value);
  return { default: usual === true, ...(typeof vip === 'boolean' && { vip }) };
}

function readInfoCard(value: unknown): LoyaltyInfoCardContent | undefined {
  const { visible, title, description, dismissible } = readRecord(value);
  if (visible === undefined) return undefined;
  return {
    visible: readSwitchVariant(visible),
    title: readTextVariant(title),
    description: readTextVariant(description),
    dismissible: readSwitchVariant(dismissible),
  };
}

function readPreLaunchText(value: unknown): PreLaunchText {
  const { default: usual, withCountdown } = readRecord(value);
  return { default: readTextVariant(usual), withCountdown: readTextVariant(withCountdown) };
}

function readFtue(value: unknown): LoyaltyFtueContent {
  const { postLaunch, preLaunch } = readRecord(value);
  const { title, description, bullets, bulletsVip } = readRecord(postLaunch);
  const before = readRecord(preLaunch);
  return {
    postLaunch: {
      title: readTextVariant(title),
      description: readTextVariant(description),
      bullets: readStrings(bullets) ?? [],
      bulletsVip: readStrings(bulletsVip),
    },
    preLaunch: {
      title: readPreLaunchText(before.title),
      description: readPreLaunchText(before.description),
    },
  };
}

function readAction(value: unknown): LoyaltyBoostAction | undefined {
  const { label, link } = readRecord(value);
  return typeof link === 'string' && link ? { label: readText(label), link } : undefined;
}

function readBoost(boost: Record<string, unknown>): LoyaltyBoostContent[] {
  const { id, type, title, subtitle, description, action, country } = boost;
  if (!readText(id) || !readText(title)) return [];
  const { web, mobile } = readRecord(action);
  const { filterType, countries } = readRecord(country);
  return [
    {
      id: readString(id),
      type: readString(type),
      title: readString(title),
      subtitle: readString(subtitle),
      description: readString(description),
      ...(action !== undefined && { action: { web: readAction(web), mobile: readAction(mobile) } }),
      ...(country !== undefined && {
        country: { filterType: readString(filterType), countries: readStrings(countries) ?? [] },
      }),
    },
  ];
}

/** Whatever an editor left out costs only itself. Without a record there is no programme. */
export function mapRewardsLoyaltyCms(records: unknown): LoyaltyContent {
  const [record] = readList(records);
  if (!record) throw new Error('The loyalty programme has no content');
  const content = readRecord(deepUnwrapCms(record));
  const { required, recommended } = readRecord(content.appVersions);
  return {
    levels: readList(content.levels).flatMap(({ id, name }) =>
      readText(id) ? [{ id: readString(id), name: readString(name) }] : [],
    ),
    benefits: readList(content.benefits).flatMap(({ id, description }) =>
      readText(id) ? [{ id: readString(id), description: readString(description) }] : [],
    ),
    releasePlan: {
      stages: readList(readRecord(content.releasePlan).stages).map(({ id, date }) => ({
        id: readString(id),
        date: readDate(date),
      })),
    },
    boosts: readList(content.boosts).flatMap(readBoost),
    ftue: readFtue(content.ftue),
    boostsInfo: readInfoCard(content.boostsInfo),
    levelsInfo: readInfoCard(content.levelsInfo),
    leaderboardInfo: readInfoCard(content.leaderboardInfo),
    appVersions: { required: readText(required), recommended: readText(recommended) },
  };
}

const getRequest = () => ({ datasetName: datasetName('rewards_loyalty'), blockQueries: false });

export const useRewardsLoyaltyCms = () =>
  useRewardsCms({ params: getRequest(), options: { select: mapRewardsLoyaltyCms } });

export const usePrefetchRewardsLoyaltyCms = (): void =>
  usePrefetchRewardsCms({ params: getRequest() });
