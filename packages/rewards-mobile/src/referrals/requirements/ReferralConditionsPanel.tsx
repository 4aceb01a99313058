/*
 * Shows a bottom sheet with a bullet for every condition of a referral plan, and a button that
 * goes back. Conditions are first flattened so that levels stand in place of their parent, then
 * each goes through a small component that turns it into text and hands that text to a render
 * function. The plan comes in as a prop, and nothing here changes it.
 */
import { isConsumer, isPro } from '@frontend/design-system-core';
import {
  BottomSheet,
  BulletGroup,
  Button,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReferralCondition, ReferrerPlan } from '@frontend/rewards-core';
import type { ReactNode } from 'react';
import { useRewardsNavigation } from '../../navigation';
import { useTranslation } from './texts';
import { useConditionText } from './useConditionText';

/**
 * The text comes from a hook, which may not be called inside a loop; one component per condition
 * lets the list vary in length.
 */
interface ReferralConditionLineProps {
  condition: ReferralCondition;
  children: (line: { body: string }) => ReactNode;
}

/** Puts one condition into words; how they are drawn is the list’s affair. */
export const ReferralConditionLine = ({ condition, children }: ReferralConditionLineProps) =>
  children({ body: useConditionText(condition) });

/** All that a friend has to do, level by level. */
export function ReferralConditionsPanel({ referrerPlan }: { referrerPlan: ReferrerPlan }) {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  // A verification followed by a trade with three levels gives four bullets. An empty list of
  // levels gives none for its condition, as only null or undefined falls back to the condition
  // itself.
  const conditions = referrerPlan.conditions.flatMap(
    (condition): readonly ReferralCondition[] => condition.milestones ?? [condition],
  );
  const title = t('referralConditionsPanel.title');
  return (
    <BottomSheet accessibilityLabel={title} isScreensPanel scrollable>
      <Layout spacingHorizontal={7}>
        <Text accessibilityRole="header" spacingTop={3} type={isPro ? 'editorial4' : 'heading4'}>
          {title}
        </Text>
        <Text spacingTop={2} tone="neutral" type="body1">
          {t('referralConditionsPanel.body')}
        </Text>
        <BulletGroup spacingTop={5}>
          {conditions.map((condition, index) => (
            <ReferralConditionLine
              condition={condition}
              // biome-ignore lint/suspicious/noArrayIndexKey: levels of one kind have no names
              key={`${condition.name ?? condition.type} ${index}`}
            >
              {({ body }) => <BulletGroup.Item body={body} />}
            </ReferralConditionLine>
          ))}
        </BulletGroup>
        <Button
          emphasis="medium"
          onPress={goBack}
          size="xxl"
          spacingTop={7}
          text={t(`referralConditionsPanel.button.done${isConsumer ? '.consumer' : ''}`)}
        />
      </Layout>
    </BottomSheet>
  );
}
