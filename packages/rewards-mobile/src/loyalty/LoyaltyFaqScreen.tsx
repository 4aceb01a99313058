/*
 * Shows the loyalty questions from the CMS below a bar with a back button. QueryState picks what
 * to render for the state of the query, including a title for an empty result.
 */
import { QueryState } from '@frontend/design-system-ui-kit-mobile';
import { useRewardsFaqCms } from '@frontend/rewards-core';
import { RewardsScreen } from '../components';
import { useRewardsNavigation } from '../navigation';
import { LoyaltyFaqContent } from './components/LoyaltyFaqContent';
import { useTranslation } from './texts';

export function LoyaltyFaqScreen() {
  const { t } = useTranslation();
  const { goBack } = useRewardsNavigation();
  // Each question becomes the title of an item, which LoyaltyFaqContent uses as its React key, so
  // the questions have to differ from one another.
  const questions = useRewardsFaqCms({ type: 'loyalty' });
  return (
    <RewardsScreen
      header={<RewardsScreen.NavBar onBack={() => goBack()} title={t('loyalty.faq.title')} />}
      scrollable
      spacingHorizontal={5}
    >
      <RewardsScreen.ScrollView>
        <QueryState
          empty={{ title: t('loyalty.faq.empty') }}
          name="Loyalty questions"
          query={questions}
        >
          {(entries) => (
            <LoyaltyFaqContent
              faqItems={entries.map(({ question, answer }) => ({
                title: question,
                description: answer,
              }))}
            />
          )}
        </QueryState>
      </RewardsScreen.ScrollView>
    </RewardsScreen>
  );
}
