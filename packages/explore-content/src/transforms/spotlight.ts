/*
 * Turns a spotlight record into a card for the explore tab. The variant decides the shape: a
 * custom section carries its own assets, while another one names a filter and an asset type.
 * parseConditional converts the two parallel condition lists into the rule objects that the
 * section filters later read. Sections that could not be shown give undefined, so callers must
 * drop those.
 */
import type { Wrapped } from '@frontend/content-sdk';
import { strIsAssetTab } from '../assetTabs';
import type { CmsConditionalRule } from '../rules/conditionalRule';
import { SECTION_RULE_NAMES } from '../rules/ruleNames';
import { getCardGradient } from './gradients';
import { toCardImage } from './images';
import {
  type ContentAsset,
  MARKET_GROUPING_ITEM_VARIATION,
  type MarketGroupingItem,
  SPOTLIGHT_COLORS,
} from './marketGrouping';

type WrappedImage = Wrapped<{ url: string }>;

export interface SpotlightRecord {
  title: Wrapped<string>;
  subtitle: Wrapped<string>;
  /** "custom" for a section with its own assets, else the name of a filter. */
  variant: Wrapped<string>;
  asset_type?: Wrapped<string>;
  tabs?: Wrapped<readonly string[]>;
  draft?: Wrapped<boolean>;
  assets?: Wrapped<readonly ContentAsset[]>;
  card_image: WrappedImage;
  card_image_web: WrappedImage;
  cover_image: WrappedImage;
  gradient_type: Wrapped<string>;
  /** A policy and a rule name in each, separated by a comma. */
  condition_type?: Wrapped<readonly string[]>;
  /** The arguments of the rules, by position. */
  conditions?: Wrapped<readonly string[]>;
  section_id: Wrapped<string>;
  uuid?: Wrapped<string>;
}

const POLICIES: readonly string[] = ['whitelist', 'blacklist'];

/**
 * The match is exact, so a variant such as "Custom" would be taken as the name of a filter.
 */
export const spotlightSectionIsCustom = ({ variant }: SpotlightRecord): boolean =>
  variant.value === 'custom';

export function parseConditional({
  condition_type,
  conditions,
}: Pick<SpotlightRecord, 'condition_type' | 'conditions'>): CmsConditionalRule[] {
  // The index counts the entries as they came, including those dropped below, so an argument stays
  // with its own rule. With an unknown rule first and "whitelist,country" second, the country list
  // is still taken from position 1.
  return (condition_type?.value ?? []).flatMap((entry, index) => {
    // Pieces beyond the second are ignored: "blacklist,auth,extra" reads as a blacklist rule on
    // auth. A null entry is read as empty text and is dropped by the next check.
    const [policy = '', rule = ''] = (entry ?? '').split(',').map((piece) => piece.trim());
    // An entry that is dropped places no limit on the section; it does not hide it.
    if (!POLICIES.includes(policy) || !SECTION_RULE_NAMES.includes(rule)) return [];
    // A rule without an argument at its position gets an empty list, so list is text for each
    // parsed rule.
    return [{ policy, rule, list: conditions?.value?.[index] ?? '' }];
  });
}

/** Nothing for a section without a tab to stand on, or with a list of its own that is empty. */
export function transformSpotlightCmsData(record: SpotlightRecord): MarketGroupingItem | undefined {
  // Tabs that the app does not know are removed before the count, so a section that names just
  // those makes no card.
  const tabs = (record.tabs?.value ?? []).filter(strIsAssetTab);
  const isCustom = spotlightSectionIsCustom(record);
  const assets = record.assets?.value ?? [];
  // An empty asset list matters for a custom section alone, since a filtered one does not use the
  // record's assets.
  if (tabs.length === 0 || (isCustom && assets.length === 0)) return undefined;
  return {
    ...SPOTLIGHT_COLORS,
    ...(isCustom
      ? { variation: MARKET_GROUPING_ITEM_VARIATION.External, assets }
      : {
          variation: MARKET_GROUPING_ITEM_VARIATION.Filtered,
          filterBy: record.variant.value,
          assetType: record.asset_type?.value,
        }),
    isDraft: record.draft?.value === true,
    tabs,
    cardImage: toCardImage(record.card_image.value.url),
    cardImageWeb: toCardImage(record.card_image_web.value.url),
    coverImage: toCardImage(record.cover_image.value.url),
    gradientImage: getCardGradient(record.gradient_type.value),
    conditionals: parseConditional(record),
    title: record.title.value,
    description: record.subtitle.value,
    sectionId: record.section_id.value,
    key: record.uuid?.value,
  };
}
