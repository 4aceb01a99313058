export { SurveySheet } from './SurveySheet';
export { QualtricSurveyIds } from './surveys';
