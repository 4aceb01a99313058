/*
 * Opens the feedback survey in the app's current language; without a selected language the code is
 * undefined and SurveySheet gets none.
 */
import { useSelectLanguage } from '../account';
import { SurveySheet } from './SurveySheet';
import { QualtricSurveyIds } from './surveys';
import { useTranslation } from './texts';

export function FeedbackFullSheetView() {
  const { t } = useTranslation();
  return (
    <SurveySheet
      language={useSelectLanguage().selectedLanguage?.qualtricsCode}
      surveyId={QualtricSurveyIds.Feedback}
      title={t('FEEDBACK.TITLE')}
    />
  );
}
