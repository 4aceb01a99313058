/*
 * Shows the questions and answers for a plan in a bottom sheet, with a link to the terms below.
 * The type and plan name select the entries, and QueryState handles loading, failure and an empty
 * list.
 */
import {
  Accordion,
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Layout,
  QueryState,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import { useRewardsFaqCms } from '@frontend/rewards-core';
import { useReferralsTermsPress } from '../data';
import { useTranslation } from '../texts';

interface RewardsFaqPanelProps {
  type: string;
  planName?: string;
  termsPageUrl?: string;
}

export function RewardsFaqPanel({ type, planName = '', termsPageUrl }: RewardsFaqPanelProps) {
  const { t } = useTranslation();
  const questions = useRewardsFaqCms({ type, planName });
  // The terms hook gets just a name and a page address, so the panel can open without a full plan.
  const plan = { name: planName, termsPageUrl };
  // The terms are always those for the referrer, whatever type the questions have.
  const { onTermsPress } = useReferralsTermsPress({ plan, userType: 'referrer' });
  // Each question serves as both id and key, so no two entries may share the same wording. The
  // terms link sits outside QueryState and stays usable when the questions fail to load.
  return (
    <BottomSheet isScreensPanel scrollable title={t('rewardsFaqPanel.title')}>
      <Layout gap={5} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <QueryState
          empty={{ body: t('rewardsFaqPanel.empty') }}
          name="Rewards questions"
          query={questions}
        >
          {(entries) => (
            <Accordion>
              {entries.map(({ question, answer }) => (
                <Accordion.Item id={question} key={question} title={question}>
                  <Text tone="neutral" type="body2">
                    {answer}
                  </Text>
                </Accordion.Item>
              ))}
            </Accordion>
          )}
        </QueryState>
        <TextLink onPress={() => void onTermsPress()} text={t('rewardsFaqPanel.terms')} />
      </Layout>
    </BottomSheet>
  );
}
