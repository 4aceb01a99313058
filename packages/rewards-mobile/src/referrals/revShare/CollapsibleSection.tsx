/*
 * Builds the folding sections of the revShare overview and the cells they sit in. A shared section
 * reads its fold from storage, falls back to a default and writes the opposite value on each
 * press; the benefits and the explanation of the steps supply their own content, key and default.
 * Both lists are made from plain data, with texts looked up at render time, and the cells know
 * nothing of what they hold.
 */
import { Foundation, readColor, type SpacingStep, useTheme } from '@frontend/design-system-core';
import {
  CheckSmall,
  ChevronDownSmall,
  ChevronTopSmall,
  Gift,
  Share,
  ThumbsUp,
  Users,
} from '@frontend/design-system-icons';
import { Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { getDuration } from '@frontend/rewards-core';
import { defineStoredValue, type StoredValue, useStoredValue } from '@frontend/storage';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from '../texts';

/** Whether each section is folded on this device; null until somebody has folded or opened it. */
const defineFold = (key: string) =>
  defineStoredValue<boolean | null>(key, { default: null, owner: 'device' });

/**
 * Every section needs a key of its own, or folding one would fold the other.
 */
export const REFERRER_REVSHARE_PLAN_BENEFITS_COLLAPSED = defineFold(
  'REFERRER_REVSHARE_PLAN_BENEFITS_COLLAPSED',
);
export const REFERRER_REVSHARE_HOW_IT_WORKS_COLLAPSED = defineFold(
  'REFERRER_REVSHARE_HOW_IT_WORKS_COLLAPSED',
);

interface CollapsibleSectionProps {
  title: string;
  storageKey: StoredValue<boolean | null>;
  /**
   * Counts only until the first press, because from then on the stored value decides.
   */
  defaultCollapsed?: boolean;
  contentGap?: SpacingStep;
  children: ReactNode;
}

/** Remembers whether it was folded. */
export function CollapsibleSection({
  title,
  storageKey,
  defaultCollapsed = false,
  contentGap = 4,
  children,
}: CollapsibleSectionProps) {
  const [stored, setStored] = useStoredValue(storageKey);
  // A stored false is kept, as only a missing value falls back to the default. With a default of
  // true, null gives folded; one press stores false, and the next visit starts open.
  const isCollapsed = stored ?? defaultCollapsed;
  const Chevron = isCollapsed ? ChevronDownSmall : ChevronTopSmall;
  return (
    <View>
      <Touchable
        accessibilityState={{ expanded: !isCollapsed }}
        onPress={() => setStored(!isCollapsed)}
      >
        <Layout align="center" gap={1} horizontal spacingVertical={2}>
          <Text tone="neutral" type="label2">
            {title}
          </Text>
          <Chevron size="sm" tone="neutral" />
        </Layout>
      </Touchable>
      {!isCollapsed && (
        <Layout gap={contentGap} spacingTop={3}>
          {children}
        </Layout>
      )}
    </View>
  );
}

interface PlanBenefitsProps {
  durationSeconds: number;
  /** 0 for no limit. */
  maxReferrals?: number;
  payoutAsset: string;
  showHigherRatesBenefit: boolean;
}

export function PlanBenefits({
  durationSeconds,
  maxReferrals = 0,
  payoutAsset,
  showHigherRatesBenefit,
}: PlanBenefitsProps) {
  const { t } = useTranslation();
  const duration = getDuration({ durationSeconds }, 'days');
  // Conditional entries leave false behind, which the filter removes. A duration of 0 picks the
  // wording without a number, and a maxReferrals of 0 drops the limit, so with both at 0 and no
  // higher rates three bullets remain.
  const benefits = [
    duration > 0
      ? t('referrer.revShare.benefits.bullet.commissions', { duration })
      : t('referrer.revShare.benefits.bullet.commissionsForGood'),
    maxReferrals > 0 && t('referrer.revShare.benefits.bullet.referralsLimit', { maxReferrals }),
    t('referrer.revShare.benefits.bullet.unlimitedEarnings', { asset: payoutAsset }),
    showHigherRatesBenefit && t('referrer.revShare.benefits.bullet.higherRates'),
    t('referrer.revShare.benefits.bullet.friendsEarn'),
  ].filter((benefit) => benefit !== false);
  // Each text doubles as the React key, so no two benefits may read the same.
  return (
    <CollapsibleSection
      storageKey={REFERRER_REVSHARE_PLAN_BENEFITS_COLLAPSED}
      title={t('referrer.revShare.benefits.title')}
    >
      {benefits.map((benefit) => (
        <Layout align="center" gap={3} horizontal key={benefit}>
          <CheckSmall size="sm" tone="positive" />
          <Text flex={1} type="body2">
            {benefit}
          </Text>
        </Layout>
      ))}
    </CollapsibleSection>
  );
}

/**
 * The ids are part of the text keys, as in referrer.revShare.howItWorks.item.invite.title, so a
 * changed id needs changed texts. The array order is the order on screen.
 */
const STEPS = [
  { id: 'invite', Icon: Share },
  { id: 'joinTrade', Icon: Users },
  { id: 'earnWeekly', Icon: Gift },
  { id: 'friendsEarn', Icon: ThumbsUp },
] as const;

/**
 * Starts folded, unlike the benefits, which are open by default.
 */
export function HowItWorks({ payoutAsset }: { payoutAsset: string }) {
  const { t } = useTranslation();
  return (
    <CollapsibleSection
      defaultCollapsed
      storageKey={REFERRER_REVSHARE_HOW_IT_WORKS_COLLAPSED}
      title={t('referrer.revShare.howItWorks.title')}
    >
      {STEPS.map(({ id, Icon }) => (
        <Layout align="start" gap={4} horizontal key={id}>
          <Icon size="md" tone="primary" />
          <Layout flex>
            <Text type="label2">{t(`referrer.revShare.howItWorks.item.${id}.title`)}</Text>
            <Text tone="neutral" type="body2">
              {t(`referrer.revShare.howItWorks.item.${id}.subtitle`, { asset: payoutAsset })}
            </Text>
          </Layout>
        </Layout>
      ))}
    </CollapsibleSection>
  );
}

interface GroupedItemProps {
  children: ReactNode;
  isFirst: boolean;
  isLast: boolean;
}

/** One cell of a stack that reads as a single card. */
export function GroupedItem({ children, isFirst, isLast }: GroupedItemProps) {
  const { borderRadius, spacing } = Foundation;
  const backgroundColor = readColor('card', useTheme(), 'on-container');
  // The first cell takes step 6 at the top and the last one step 6 at the bottom, while edges that
  // meet a neighbour take step 4. A cell that is both gets step 6 all round.
  const top = borderRadius[isFirst ? 6 : 4];
  const bottom = borderRadius[isLast ? 6 : 4];
  return (
    <View
      style={{
        backgroundColor,
        borderCurve: 'continuous',
        borderTopLeftRadius: top,
        borderTopRightRadius: top,
        borderBottomLeftRadius: bottom,
        borderBottomRightRadius: bottom,
        marginBottom: spacing[isLast ? 2 : 1],
        marginHorizontal: spacing[2],
        overflow: 'hidden',
        padding: spacing[4],
      }}
    >
      {children}
    </View>
  );
}
