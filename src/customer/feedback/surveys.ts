/*
 * Builds a survey's address from a base URL fixed at load time, the survey's id and query
 * parameters for user, language and app version.
 */
import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { getAppVersion } from '@frontend/device-info';
import { buildUrlWithParams, PUBLIC_WEB_DOMAIN } from '@frontend/linking';

const HOST = process.env.EXPO_PUBLIC_SURVEY_HOST;
const hasStandIn = process.env.EXPO_PUBLIC_CATALOGUE === '1' && !HOST;

export const SURVEY_URL = hasStandIn
  ? `${VORLAN_IAPI_URL}/sandbox/survey`
  : `https://${HOST || `surveys.${PUBLIC_WEB_DOMAIN}`}/jfe/form`;

/**
 * An empty variable falls back to the built-in id too, since `||` is used rather than `??`.
 */
export const QualtricSurveyIds = {
  Feedback: process.env.EXPO_PUBLIC_FEEDBACK_SURVEY || 'SV_appFeedback0001',
  Subscription: process.env.EXPO_PUBLIC_SUBSCRIPTION_SURVEY || 'SV_membership00001',
  TradeFeed: process.env.EXPO_PUBLIC_TRADE_FEED_SURVEY || 'SV_tradeFeed000001',
};

export function getSurveyUrl(surveyId: string, language?: string, userHash?: string): string {
  const values = { USER_HASH: userHash, Q_lang: language, release: getAppVersion() };
  // Drops undefined and empty values: without a hash and a language, at most `release` is left.
  const given = Object.entries(values).flatMap(([name, value]) => (value ? [[name, value]] : []));
  return buildUrlWithParams(`${SURVEY_URL}/${surveyId}`, Object.fromEntries(given));
}
