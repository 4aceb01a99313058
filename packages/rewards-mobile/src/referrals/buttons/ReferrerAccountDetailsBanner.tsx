/*
 * Draws a banner that leads a referrer to the referrals screen, with texts that depend on how the
 * plan pays. The plan picks a kind of text, the kind picks the translation keys, and the variables
 * fill them. Whether to draw at all is decided from a remembered answer, so the banner can appear
 * as a skeleton before the plans have loaded.
 */
import { Gift } from '@frontend/design-system-icons';
import { CircleIcon, Container, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { paysAmount, type ReferrerPlan } from '@frontend/rewards-core';
import { defineLastAnswer, useLastAnswer } from '@frontend/storage';
import { useRewardsNavigation } from '../../navigation';
import {
  type ReferrerTextVariables,
  useReferralPlansData,
  useReferrerAccountBannerVariables,
} from '../data';
import { bannerTexts } from './bannerTexts';

/**
 * The order matters: revenue share is judged by its percentage and not by a reward per user, and a
 * random amount wins over multiple rewards when a plan has both.
 */
function chooseTexts(plan: ReferrerPlan, { percentage }: ReferrerTextVariables) {
  const { type, rewardPerUser, hasRandomizedRewardAmount, hasMultipleRewards } = plan;
  if (type === 'revshare') return percentage ? 'revshare' : 'plain';
  if (!paysAmount(rewardPerUser)) return 'plain';
  if (hasRandomizedRewardAmount) return 'lootbox';
  return hasMultipleRewards ? 'milestone' : 'fixed';
}

export function getReferrerAccountBannerTexts({
  t,
  referrerPlan,
  variables,
}: {
  t: typeof bannerTexts.t;
  referrerPlan: ReferrerPlan;
  variables: ReferrerTextVariables;
}): { title: string; body: string } {
  // Missing variables become empty strings, so each text gets all four values.
  const { rewardPerUserAmount = '', rewardMaxAmount = '', percentage = '' } = variables;
  const { duration = '' } = variables;
  const values = { rewardPerUserAmount, rewardMaxAmount, percentage, duration };
  const kind = chooseTexts(referrerPlan, variables);
  // A revenue share without a duration needs a sentence that doesn't mention one, and its key then
  // ends in `revshare.body.plain`.
  const body = kind === 'revshare' && !duration ? 'revshare.body.plain' : (`${kind}.body` as const);
  return {
    title: t(`referrer.accountBanner.${kind}.title`, values),
    body: t(`referrer.accountBanner.${body}`, values),
  };
}

export function ReferrerAccountDetailsBannerContent({
  title,
  body,
  onPress,
}: {
  /** Missing while it loads. */
  title?: string;
  body?: string;
  onPress: () => void;
}) {
  return (
    <Container paddingSize="none">
      <ListItem
        icon={<CircleIcon emphasis="low" icon={Gift} size="md" tone="brand" />}
        onPress={onPress}
        showNavigationHint
        spacingHorizontal={5}
      >
        <ListItem.Left>
          <Text skeleton={!title} skeletonWidth={160} type="label2">
            {title}
          </Text>
          <Text skeleton={!body} skeletonWidth={200} tone="neutral" type="body3">
            {body}
          </Text>
        </ListItem.Left>
      </ListItem>
    </Container>
  );
}

const isReferrer$ = defineLastAnswer('referrer_account_banner', [true, false]);

/** Advertises the customer’s own plan on the account screen, and keeps its room there. */
export function ReferrerAccountDetailsBanner() {
  const { t } = bannerTexts.useTranslation();
  const { referrerPlans, referralUserType, isLoading, error } = useReferralPlansData();
  const referrerPlan = referrerPlans?.defaultPlan;
  const variables = useReferrerAccountBannerVariables(referrerPlan);
  const { referrals } = useRewardsNavigation();
  // Undefined means that the answer isn't known yet, which is different from a certain `false`.
  const isReferrer = useLastAnswer(
    isReferrer$,
    isLoading || error ? undefined : Boolean(referrerPlan) && referralUserType === 'referrer',
  );
  // After an error without a plan there is nothing to wait for, so the skeleton must not stay.
  // While loading, a missing plan spreads no texts and the skeleton is drawn.
  if (!isReferrer || (error && !referrerPlan)) return null;
  return (
    <ReferrerAccountDetailsBannerContent
      {...(referrerPlan && getReferrerAccountBannerTexts({ t, referrerPlan, variables }))}
      onPress={() => referrals.navigateToReferrals('referrer')}
    />
  );
}
