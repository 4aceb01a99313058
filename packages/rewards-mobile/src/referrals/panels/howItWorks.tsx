/*
 * Explains to a referrer in three steps how inviting friends earns a reward, and offers the
 * referral code for copying. A bottom sheet and a full screen share the same content and differ in
 * their frame and in how they are left. Both pass their props to Explanation, which reports the
 * display, draws the steps from the plan and puts the code below them. The copied state comes from
 * a hook there and flows down to the code row, whose press goes back up to that hook.
 */
import { type IconComponent, isPro } from '@frontend/design-system-core';
import { Copy, Gift, Share, Trade } from '@frontend/design-system-icons';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  BulletGroup,
  Button,
  CircleIcon,
  IconButton,
  Layout,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import {
  type ReferrerPlan,
  useGetTradeCondition,
  useGetTradeConditionAmount,
  useRewardAmountFormatted,
} from '@frontend/rewards-core';
import { useEffect } from 'react';
import { RewardsScreen } from '../../components';
import { useRewardsNavigation } from '../../navigation';
import { useCopyReferralLink } from '../sharing';
import { useTranslation } from '../texts';

/**
 * Holds no state of its own: the parent does the copying and passes back isCopied.
 */
export function ReferrerHowItWorksCode({
  code,
  onCopyPress,
  isCopied,
}: {
  code: string;
  onCopyPress: () => void;
  isCopied: boolean;
}) {
  const { t } = useTranslation();
  // Shared by the text and the icon, so that both turn positive together after a copy.
  const tone = isCopied ? 'positive' : 'brand';
  return (
    <Layout align="center" gap={1} horizontal justify="center">
      <Text tone={tone} type={isPro ? 'label2' : 'label1'}>
        {t('referrerHowItWorksSheet.code', { referralCode: code })}
      </Text>
      <IconButton
        accessibilityLabel={t('referrals.copyCode', { code })}
        emphasis="none"
        icon={Copy}
        onPress={onCopyPress}
        size="sm"
        tone={tone}
      />
    </Layout>
  );
}

interface ListItemProps {
  /**
   * 'first' and 'single' get no space above. Any other string gets a spacing of 3, as the type
   * doesn't limit the values.
   */
  position: string;
  icon: IconComponent;
  title: string;
  body: string;
}

export const ReferrerHowItWorksListItem = ({ position, icon, title, body }: ListItemProps) => (
  <Layout spacingTop={position === 'first' || position === 'single' ? 0 : 3}>
    <BulletGroup.Item
      body={
        <Text tone="neutral" type={isPro ? 'body2' : 'body1'}>
          {body}
        </Text>
      }
      fullWidth
      heading={<Text type={isPro ? 'label2' : 'heading5'}>{title}</Text>}
      icon={
        <CircleIcon emphasis="low" icon={icon} size="md" tone={isPro ? 'primary' : 'neutral'} />
      }
    />
  </Layout>
);

/** What has to happen before both are paid. */
export function HowItWorksSteps({ referrerPlan }: { referrerPlan: ReferrerPlan }) {
  const { t } = useTranslation();
  // Undefined where the plan yields no trade amount, so it is read with optional chaining from
  // here on.
  const trade = useGetTradeConditionAmount(useGetTradeCondition(referrerPlan));
  // A hook can't be skipped, so a missing amount is formatted as 0. That text is never shown,
  // because a missing or zero amount selects the trade step's wording without a number.
  const amount = useRewardAmountFormatted(trade?.asset, trade?.amount ?? 0);
  const drawn = referrerPlan.hasRandomizedRewardAmount ? '.dynamic' : '';
  // Ends the translation key of the last step. A revshare plan reads 'step.earn.body.revshare'
  // even if its amount is randomized too, while another plan with a randomized amount reads
  // 'step.earn.body.dynamic'.
  const reward = referrerPlan.type === 'revshare' ? '.revshare' : drawn;
  // Can be undefined, in which case the link to the conditions is left out below.
  const { navigateToConditions } = useRewardsNavigation().referrals;
  return (
    <Layout gap={5}>
      <BulletGroup>
        <ReferrerHowItWorksListItem
          body={t('referrerHowItWorksSheet.step.invite.body')}
          icon={Share}
          position="first"
          title={t('referrerHowItWorksSheet.step.invite.title')}
        />
        <ReferrerHowItWorksListItem
          body={
            trade?.amount
              ? t('referrerHowItWorksSheet.step.trade.body.amount', { amount })
              : t('referrerHowItWorksSheet.step.trade.body')
          }
          icon={Trade}
          position="middle"
          title={t('referrerHowItWorksSheet.step.trade.title')}
        />
        <ReferrerHowItWorksListItem
          body={t(`referrerHowItWorksSheet.step.earn.body${reward}`)}
          icon={Gift}
          position="last"
          title={t('referrerHowItWorksSheet.step.earn.title')}
        />
      </BulletGroup>
      {navigateToConditions && (
        <TextLink
          onPress={() => navigateToConditions({ referrerPlan })}
          text={t('referrerHowItWorksSheet.conditions')}
        />
      )}
    </Layout>
  );
}

interface HowItWorksProps {
  referrerPlan: ReferrerPlan;
  trackingDisplayedIn: string;
}

/**
 * Keeps copying and tracking in one place, so that the sheet and the screen behave alike.
 */
function Explanation({ referrerPlan, trackingDisplayedIn }: HowItWorksProps) {
  const { copy, isCopied } = useCopyReferralLink({
    referrerPlan,
    trackingCopySource: 'referrerHowItWorks',
    copyType: 'code',
  });
  // Reports once on mount and again only if trackingDisplayedIn changes. The render that follows a
  // copy therefore sends no second event.
  useEffect(() => {
    void trackingPlan.messageComponentDisplayed({
      context: 'General',
      displayedIn: trackingDisplayedIn,
      title: 'Referrer How It Works',
      type: 'Sheet',
    });
  }, [trackingDisplayedIn]);
  return (
    <Layout gap={6}>
      <HowItWorksSteps referrerPlan={referrerPlan} />
      <ReferrerHowItWorksCode
        code={referrerPlan.code}
        isCopied={isCopied}
        onCopyPress={() => void copy()}
      />
    </Layout>
  );
}

/**
 * The Done button goes back through the navigation, since the sheet is itself a screen there.
 */
export function ReferrerHowItWorksPanel(props: HowItWorksProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  return (
    <BottomSheet isScreensPanel scrollable title={t('referrerHowItWorksSheet.title')}>
      <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <Explanation {...props} />
        <Button
          emphasis="medium"
          onPress={goBack}
          size="xl"
          text={t('referrerHowItWorksSheet.done')}
        />
      </Layout>
    </BottomSheet>
  );
}

/**
 * Has no Done button, because the back button of the navigation bar does the same.
 */
export function ReferrerHowItWorksScreen(props: HowItWorksProps) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  return (
    <RewardsScreen
      header={<RewardsScreen.NavBar onBack={goBack} title={t('referrerHowItWorksSheet.title')} />}
      scrollable
      spacingHorizontal={5}
    >
      <RewardsScreen.ScrollView>
        <Explanation {...props} />
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}
