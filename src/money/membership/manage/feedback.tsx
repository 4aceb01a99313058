/*
 * Holds both ends of the survey: the sheet that asks, and the row that opens it by its route name.
 * The manage view opens the same route after a cancellation.
 */
import { Send } from '@frontend/design-system-icons';
import { ListItem } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { QualtricSurveyIds, SurveySheet } from '../../../customer/feedback';
import { GoldPlusText } from '../../../customer/membershipStatus';

import { Trans, useTranslation } from '../texts';

/**
 * The title is passed as a string, so it uses the text that has no tags in it.
 */
export const SubscriptionFeedbackFullSheetView = () => (
  <SurveySheet
    surveyId={QualtricSurveyIds.Subscription}
    title={useTranslation().t('SUBSCRIPTIONS.FEEDBACK.NAME')}
  />
);

/**
 * The key `0` in `components` answers to the `<0>` tag in the translated title, which colours the
 * plus sign.
 */
export function SubscriptionPlansFeedback() {
  const { navigate } = useRootNavigation();
  return (
    <ListItem
      icon={<Send size="sm" tone="neutral" />}
      onPress={() => navigate('SubscriptionFeedbackFullSheet')}
      showNavigationHint
    >
      <ListItem.Left>
        <ListItem.LeftPrimaryLabel>
          <Trans components={{ 0: <GoldPlusText /> }} i18nKey="SUBSCRIPTIONS.FEEDBACK.TITLE" />
        </ListItem.LeftPrimaryLabel>
      </ListItem.Left>
    </ListItem>
  );
}
