/*
 * Answers dataset requests from seed records held in memory. A request names either a taxonomy,
 * through `include`, or a dataset, through `dataset_name`. Its records then pass through fixed
 * steps: dollar amounts are renamed for the country, drafts are dropped, the fields of datasets
 * are wrapped, and the filtering rule is applied last. The seeds themselves are left unchanged.
 */
import { DEFAULT_QUOTES } from '@frontend/monorepo-intl-legacy/quotes';
import { renderString } from '@frontend/templating-engine';
import { airdrops, airdropsOfPrizes } from './seeds/airdrops';
import { assetDescriptions } from './seeds/assetDescriptions';
import { brokers, transferPromotions } from './seeds/brokers';
import { bundles } from './seeds/bundles';
import { discoverCards } from './seeds/discoverCards';
import { equityCategories } from './seeds/equityCategories';
import { exploreSpotlights, screens } from './seeds/explore';
import { exploreTabs } from './seeds/exploreTabs';
import { fundingWarnings } from './seeds/fundingWarnings';
import { loyalty, loyaltyQuestions } from './seeds/loyalty';
import { referralCodes, referralLegals, referrals } from './seeds/referrals';
import { rewardsContent, rewardsHub, rewardsHubSettings, rewardsQuestions } from './seeds/rewards';
import { supportArticles, supportTopics } from './seeds/supportArticles';

type ContentRecord = Readonly<Record<string, unknown>>;

const datasets: Readonly<Record<string, readonly ContentRecord[]>> = {
  acats_promo: transferPromotions,
  airdrops,
  consumer_bundles: bundles,
  discover_cards: discoverCards,
  explore_spotlights: exploreSpotlights,
  explore_tabs: exploreTabs,
  funding_method_warnings_v3: fundingWarnings,
  pro_brokers_nonprod: brokers,
  rara_airdrops: airdropsOfPrizes,
  referral_incentive_codes: referralCodes,
  referrals,
  referrals_legals: referralLegals,
  rewards_content: rewardsContent,
  rewards_faq: [...rewardsQuestions, ...loyaltyQuestions],
  rewards_hub_settings: rewardsHubSettings,
  rewards_hub_v2: rewardsHub,
  rewards_loyalty: loyalty,
  screens,
  support_articles: supportArticles,
  support_topics: supportTopics,
};

/** These arrive under their own name, with plain fields. */
const taxonomies: Readonly<Record<string, readonly ContentRecord[]>> = {
  taxonomyCryptocurrency: assetDescriptions,
  taxonomyEquityCategory: equityCategories,
};

/**
 * `{ title: 'A' }` becomes `{ title: { value: 'A' } }`.
 */
const wrapFields = (record: ContentRecord): ContentRecord =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, { value }]));

/** `{{condition}}`, or `{{field}}==value` with or without quotes. */
function keepsRecord(rule: string, record: ContentRecord): boolean {
  // A rule without `==` does not match, so the defaults apply: the whole rule is the template and
  // must render to `true`. `{{a}}=="BE"` gives the template `{{a}}` and the expected text `"BE"`,
  // which loses its quotes below.
  const [, template = rule, expected = 'true'] = /^(\{\{.*?\}\})==(.*)$/.exec(rule) ?? [];
  const value = renderString(template, record, {}, { autoescape: false });
  return value === expected.replace(/^"(.*)"$/, '$1');
}

/** Editors write "$" for US dollars. Where people count in another currency, the texts say so. */
function nameDollars(records: readonly ContentRecord[], country: unknown): typeof records {
  // A country that is not in the table counts in dollars.
  const currency = DEFAULT_QUOTES[String(country)] ?? 'USD';
  if (currency === 'USD') return records;
  // Only a dollar sign before a digit is changed, and `$$` stands for one literal dollar sign:
  // `$20` becomes `US$20`. Going through JSON reaches nested texts and yields a copy.
  return JSON.parse(JSON.stringify(records).replaceAll(/\$(?=\d)/g, 'US$$'));
}

/**
 * The answer to a dataset request, or nothing for a dataset that does not exist. Every dataset has
 * a twin for the acceptance-test environment, named with "_uat", that always shows its drafts.
 */
export function answerDataset(query: Readonly<Record<string, unknown>>): object | undefined {
  const { include, dataset_name, drafts, filtering_rule: rule, response_type } = query;
  // Without `include` the name becomes the text `undefined`, which no taxonomy has, so there is no
  // answer.
  const isTaxonomy = include !== 'dataset';
  const name = String(isTaxonomy ? include : dataset_name);
  const source = isTaxonomy ? taxonomies : datasets;
  const productionName = name.replace(/_uat$/, '');
  // A plain lookup would also find what objects inherit, such as `constructor`.
  if (!Object.hasOwn(source, productionName)) return undefined;
  const showsDrafts = drafts === 'true' || name !== productionName;
  // Drafts are sorted out before wrapping, after which `draft` would be an object and never equal
  // true. The rule comes after it, so for a dataset it sees the wrapped fields.
  const records = nameDollars(source[productionName] ?? [], query.country_code)
    .filter(({ draft }) => showsDrafts || draft !== true)
    .map(isTaxonomy ? (record) => record : wrapFields)
    .filter((record) => typeof rule !== 'string' || keepsRecord(rule, record));
  // The key is the name as asked for, including any `_uat`.
  if (isTaxonomy) return { [name]: records };
  return { dataset: response_type === 'single record' ? (records[0] ?? null) : records };
}
