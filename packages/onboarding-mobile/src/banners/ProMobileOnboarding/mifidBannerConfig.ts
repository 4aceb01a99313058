/*
 * Picks and builds the MiFID banner for one product. `chooseMifidBanner` reduces the user's facts
 * to one kind by an ordered list of rules, and `getBannerConfig` turns that kind into texts, tone,
 * picture and buttons. The last function joins the two and gives null when no banner is due. There
 * are no hooks here, so the caller brings the translator, the navigation and the tracker in the
 * state.
 */
import { isConsumer } from '@frontend/design-system-core';
import {
  Pending,
  ProDerivatives,
  ProPending,
  ProStocks,
  ProWarning,
  Stocks,
  Warning,
} from '@frontend/design-system-mobile-illustrations';
import { EU_WEB_HOST, openUrlIfPossible, SUPPORT_HOST } from '@frontend/linking';
import type { OnboardingBannerConfig, ProductId, TrackPress } from './banner';
import type { ProductBannerTranslate } from './texts';

/**
 * Several of these can be true at once; the order of the rules in `chooseMifidBanner` settles
 * which one counts.
 */
export interface MifidFacts {
  product: ProductId;
  isSubAccount: boolean;
  userHasUsedProduct: boolean;
  failedProVerification: boolean;
  reuploadDocuments: boolean;
  documentsPending: boolean;
  isPostLiquidation: boolean;
  isInReduceOnlyPeriod: boolean;
  isPastGracePeriod: boolean;
  canRetakeTestAfterCooldown: boolean;
  canRetakeTestNow: boolean;
}

export interface MifidState extends MifidFacts {
  t: ProductBannerTranslate;
  navigateToOnboardingFlow: () => void;
  trackPress: TrackPress;
}

/**
 * Has one key more than `ProductId`, so `openMifidFailLink` also accepts 'quillmark_eu'. A new
 * product needs an entry here, since the banner's second button looks it up.
 */
const LEARN_MORE_LINKS = {
  derivatives: `${SUPPORT_HOST}/hc/articles/perps-and-options`,
  quillmark_eu: `${SUPPORT_HOST}/hc/articles/perps-and-options`,
  margin: `${SUPPORT_HOST}/hc/articles/margin`,
  opt_in_rewards: `${SUPPORT_HOST}/hc/en-us/articles/360044886311-Overview-of-Opt-In-Rewards-on-Vorlan`,
  tokenized_equities: `${EU_WEB_HOST}/corvane-europe-digital-solutions/support/articles/holdex/appropriateness-test`,
};

export function openMifidFailLink(track: TrackPress, product: keyof typeof LEARN_MORE_LINKS) {
  track(`Learn more ${product} CTA`);
  void openUrlIfPossible(LEARN_MORE_LINKS[product]);
}

const PRODUCT_NAMES = {
  tokenized_equities: 'MifidTradingBanner.Holdex',
  derivatives: 'MifidTradingBanner.Futures',
  margin: 'MifidTradingBanner.Margin',
  opt_in_rewards: 'MifidTradingBanner.OptInRewards',
} as const;

/**
 * `hasOwn` ignores inherited members, so a string such as 'toString' isn't taken for a product.
 */
const isProductId = (product: string): product is ProductId =>
  Object.hasOwn(PRODUCT_NAMES, product);

/**
 * A product without a translated name comes back unchanged.
 */
export const getProductTranslation = (
  product: string,
  translate: ProductBannerTranslate,
): string => (isProductId(product) ? translate(PRODUCT_NAMES[product]) : product);

const PICTURES = isConsumer
  ? { waiting: Pending, warning: Warning, stocks: Stocks }
  : { waiting: ProPending, warning: ProWarning, stocks: ProStocks };

/** Tone, picture, and the button that opens the flow, where there is something to do in it. */
const LOOKS = {
  subAccountExistingUser: ['warning', 'warning'],
  subAccountNewUser: ['info', 'product'],
  failedProVerification: ['negative', 'warning'],
  reuploadDocuments: ['warning', 'warning', 'Upload'],
  documentsPending: ['info', 'waiting'],
  postLiquidation: ['negative', 'warning', 'Start'],
  reduceOnlyPeriod: ['negative', 'warning', 'Start'],
  afterGracePeriod24hBlock: ['warning', 'waiting'],
  afterGracePeriodRetakeNow: ['warning', 'product', 'Retake'],
  gracePeriodAfter24hBlock: ['warning', 'product', 'Retake'],
  hasNotTraded: ['primary', 'product', 'Start'],
  tradedAfterGracePeriod: ['negative', 'warning', 'Start'],
  tradedDuringGracePeriod24hBlock: ['warning', 'waiting'],
  tradedDuringGracePeriod: ['warning', 'product', 'Start'],
} as const;

/**
 * Each kind also names a pair of texts, `title` and `text`, so a new entry in `LOOKS` needs both.
 */
export type MifidBannerKind = keyof typeof LOOKS;

export function chooseMifidBanner(facts: MifidFacts): MifidBannerKind | undefined {
  const { userHasUsedProduct, isPastGracePeriod, canRetakeTestAfterCooldown, canRetakeTestNow } =
    facts;
  // True for users with no grace period to rely on: they never used the product, or the period is
  // over.
  const hasNoGrace = !userHasUsedProduct || isPastGracePeriod;
  const isIntroducedElsewhere = isConsumer && facts.product === 'tokenized_equities';
  // The first rule that holds decides, so order is priority. Take a user who has used the product,
  // is within the grace period and can retake the test now: `hasNoGrace` is false, both of its
  // rules fail, and 'gracePeriodAfter24hBlock' follows. If the period were over,
  // 'afterGracePeriodRetakeNow' would win before it.
  const rules: [boolean, MifidBannerKind | undefined][] = [
    [facts.isSubAccount, userHasUsedProduct ? 'subAccountExistingUser' : 'subAccountNewUser'],
    [facts.failedProVerification, 'failedProVerification'],
    [facts.reuploadDocuments, 'reuploadDocuments'],
    [facts.documentsPending, 'documentsPending'],
    [facts.isPostLiquidation, 'postLiquidation'],
    [facts.isInReduceOnlyPeriod, 'reduceOnlyPeriod'],
    [hasNoGrace && canRetakeTestAfterCooldown, 'afterGracePeriod24hBlock'],
    [hasNoGrace && canRetakeTestNow, 'afterGracePeriodRetakeNow'],
    [canRetakeTestNow, 'gracePeriodAfter24hBlock'],
    [!userHasUsedProduct, isIntroducedElsewhere ? undefined : 'hasNotTraded'],
    [isPastGracePeriod, 'tradedAfterGracePeriod'],
    [canRetakeTestAfterCooldown, 'tradedDuringGracePeriod24hBlock'],
    [true, 'tradedDuringGracePeriod'],
  ];
  // The last rule holds for everyone, so a rule is found each time. Undefined comes only from the
  // rule for unused products, which ends the search without a banner for tokenized equities in the
  // consumer app.
  return rules.find(([holds]) => holds)?.[1];
}

export function getBannerConfig(state: MifidState, kind: MifidBannerKind): OnboardingBannerConfig {
  const { t, product, trackPress, navigateToOnboardingFlow } = state;
  // Kinds with only two entries leave `action` undefined, and then the banner has no button into
  // the flow.
  const [tone, picture, action] = LOOKS[kind];
  const values = { product: getProductTranslation(product, t) };
  // Every product except tokenized equities shares the derivatives picture.
  const productPicture = product === 'tokenized_equities' ? PICTURES.stocks : ProDerivatives;
  const open = action && {
    emphasis: 'high' as const,
    text: t(`MifidTradingBanner.${action}`),
    // For 'Start' and margin the tracked label is “Start margin CTA”. It uses the product's id,
    // not its translated name, so it is the same in every language.
    onPress() {
      trackPress(`${action} ${product} CTA`);
      navigateToOnboardingFlow();
    },
  };
  const learnMore = {
    emphasis: 'medium' as const,
    text: t('MifidTradingBanner.LearnMore'),
    onPress: () => openMifidFailLink(trackPress, product),
  };
  return {
    title: t(`MifidTradingBanner.${kind}.title`, values),
    text: t(`MifidTradingBanner.${kind}.text`, values),
    tone,
    illustration: picture === 'product' ? productPicture : PICTURES[picture],
    buttonPropsList: open ? [open, learnMore] : [learnMore],
  };
}

/**
 * The state includes the facts, so one object serves both steps.
 */
export function makeProMobileOrderFormTradingMifidBannerConfig(state: MifidState) {
  const kind = chooseMifidBanner(state);
  return kind ? getBannerConfig(state, kind) : null;
}
