import { deepUnwrapCms, makeFilteringRule } from '@frontend/content-sdk';
import { backendNow } from '@frontend/zweb-request';
import { useCallback } from 'react';
import type { AirdropTask } from '../airdropTasks';
import type { AssetTab } from '../assetTabs';
import { isPastDeadline } from '../deadline';
import { useCmsDemoMode } from '../demoMode';
import { createRuleTest, type ExperimentInputs, type UserRules } from '../ruleLists/createRuleTest';
import { filterRulesRecursively } from '../ruleLists/filterRulesRecursively';
import {
  type ContentSection,
  type ExploreTabRecord,
  explore_tabs_default,
} from './exploreTabsDefault';
import { type DatasetSettings, useContentDataset } from './useContentDataset';

interface ContentBody {
  dataset?: unknown;
}

/** The app's content settings, and whom the content is shown to. */
export interface RuledContentSettings<Data>
  extends DatasetSettings<ContentBody, Data>,
    ExperimentInputs {
  rules: UserRules;
}

/** One dataset of nested records, without what the present customer may not see. */
function useRuledContent<Item, Data>(
  datasetName: string,
  filteringRule: string | undefined,
  { rules, statsigClient, onExperimentStarted, ...settings }: RuledContentSettings<Data>,
  choose: (items: readonly Item[]) => Data,
) {
  const { isDemoMode } = useCmsDemoMode(settings);
  const select = useCallback(
    (body: ContentBody) =>
      choose(
        filterRulesRecursively({
          dataset: deepUnwrapCms(body.dataset) as readonly Item[] | undefined,
          applyRuleFilters: createRuleTest(rules, { statsigClient, onExperimentStarted }),
          includeDrafts: isDemoMode,
        }),
      ),
    [choose, rules, statsigClient, onExperimentStarted, isDemoMode],
  );
  const dataset = { datasetName, filteringRule, includeDrafts: isDemoMode };
  return useContentDataset(dataset, select, settings);
}

/** The sections of one explore tab. */
export function useGetExplore({
  assetTab,
  ...settings
}: RuledContentSettings<readonly ContentSection[]> & { assetTab: AssetTab }) {
  const choose = useCallback(
    (records: readonly ExploreTabRecord[]) =>
      [...records, ...explore_tabs_default].find(({ tab }) => tab === assetTab)?.sections ?? [],
    [assetTab],
  );
  return useRuledContent('explore_tabs', makeFilteringRule({ tab: assetTab }), settings, choose);
}

export interface ContentScreen {
  id: string;
  content_items: readonly ContentSection[];
}

/** A screen laid out by editors, such as "More". */
export function useGetScreenById({
  id,
  ...settings
}: RuledContentSettings<ContentScreen | undefined> & { id: string }) {
  const choose = useCallback(
    (screens: readonly ContentScreen[]) => screens.find((screen) => screen.id === id),
    [id],
  );
  return useRuledContent('screens', makeFilteringRule({ id }), settings, choose);
}

export interface DiscoverCardEntry {
  _key: string;
  type: string;
  airdrop?: AirdropRecord;
  [field: string]: unknown;
}

export interface DiscoverCardsDocument {
  _type: string;
  cards?: readonly DiscoverCardEntry[];
}

const chooseAll = <Item>(items: readonly Item[]) => items;

export const useGetDiscoverCards = (
  settings: RuledContentSettings<readonly DiscoverCardsDocument[]>,
) => useRuledContent('discover_cards', undefined, settings, chooseAll<DiscoverCardsDocument>);

export interface AirdropRecord {
  _id: string;
  _type: 'airdrop';
  name: string;
  description: string;
  /** ISO 8601; tasks count until then. */
  deadline: string;
  /** ISO 8601 */
  drop_date: string;
  airdrop_asset: string;
  task_asset: string;
  assets?: readonly string[];
  tasks: readonly (AirdropTask & { _key: string })[];
  banner?: { image: string; title: string; description: string };
  draft?: boolean;
}

/** The campaign whose details the asset's page offers. */
export function useGetAirdrop({
  assetName,
  ...settings
}: RuledContentSettings<AirdropRecord | undefined> & { assetName: string }) {
  const choose = useCallback(
    (campaigns: readonly AirdropRecord[]) => {
      const ofAsset = campaigns.filter(
        ({ airdrop_asset, assets = [] }) =>
          airdrop_asset === assetName || assets.includes(assetName),
      );
      // Those of earlier drops may still be there.
      const current = ofAsset.find(({ drop_date }) => !isPastDeadline(drop_date, backendNow()));
      return current ?? ofAsset[0];
    },
    [assetName],
  );
  return useRuledContent('airdrops', undefined, settings, choose);
}
