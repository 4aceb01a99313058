/*
 * Explains the live trades in a sheet and leads from there to a survey about them. The two are
 * separate routes, so the help sheet opens the survey by its route name and passes it nothing.
 */
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../../base/navigation';
import { QualtricSurveyIds, SurveySheet } from '../../customer/feedback';

import { useTranslation } from './texts';

export function TradeFeedHelpSheet() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const giveFeedback = () => navigation.navigate('TradeFeedFeedbackFullSheet');
  return (
    <InfoSheet
      actions={[{ text: t('TRADES_FEED.HELP.FEEDBACK_BUTTON'), onPress: giveFeedback }]}
      body={t('TRADES_FEED.HELP.DESCRIPTION')}
      closeText={null}
      title={t('TRADES_FEED.HELP.TITLE')}
    />
  );
}

/**
 * Its title repeats the button that led here, so both change with one text.
 */
export function TradeFeedFeedbackFullSheetView() {
  const { t } = useTranslation();
  return (
    <SurveySheet
      surveyId={QualtricSurveyIds.TradeFeed}
      title={t('TRADES_FEED.HELP.FEEDBACK_BUTTON')}
    />
  );
}
