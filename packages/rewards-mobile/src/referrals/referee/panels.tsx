/*
 * Holds two bottom sheets that a referee reaches from the steps of the plan: a notice that a step
 * can't be done in this app, and a list of funding methods. Both are plain views of their texts
 * and props; the first closes through its button by going back.
 */
import { isConsumer } from '@frontend/design-system-core';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  BulletGroup,
  Button,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { useRewardsNavigation } from '../../navigation';
import { useTranslation } from './texts';

/** For a step that only another of the maker’s apps has. */
export function RefereeStepNotAvailable() {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  // Used twice: as the visible heading, and as the sheet's accessibility label because the sheet
  // gets no title of its own.
  const title = t('refereeStepNotAvailablePanel.title');
  return (
    <BottomSheet accessibilityLabel={title} isScreensPanel>
      <Layout gap={3} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={5}>
        <Text accessibilityRole="header" type="editorial4">
          {title}
        </Text>
        <Text spacingBottom={4} tone="neutral" type="body2">
          {t('refereeStepNotAvailablePanel.body')}
        </Text>
        <Button
          emphasis="medium"
          onPress={goBack}
          size="xl"
          text={t(`refereeStepNotAvailablePanel.buttons.ok${isConsumer ? '.consumer' : ''}`)}
        />
      </Layout>
    </BottomSheet>
  );
}

/** The ways to add money that count towards the plan; all of them where it names none. */
export function RefereePlanEligibleFundingMethods({
  fundingMethods,
}: {
  /**
   * Shown as they come, without translation. Each also serves as the React key, so the entries
   * have to be distinct.
   */
  fundingMethods: readonly string[];
}) {
  const { t } = useTranslation();
  // An empty list selects the 'empty' text, and no bullets follow it; one entry is enough for the
  // 'body' text.
  const isLimited = fundingMethods.length > 0;
  return (
    <BottomSheet isScreensPanel scrollable title={t('refereeEligibleFundingMethods.title')}>
      <Layout gap={4} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <Text tone="neutral">
          {t(`refereeEligibleFundingMethods.${isLimited ? 'body' : 'empty'}`)}
        </Text>
        <BulletGroup>
          {fundingMethods.map((method) => (
            <BulletGroup.Item body={<Text type="body1">{method}</Text>} key={method} />
          ))}
        </BulletGroup>
      </Layout>
    </BottomSheet>
  );
}
