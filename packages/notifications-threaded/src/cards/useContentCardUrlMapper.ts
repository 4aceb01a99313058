/*
 * Gives the address that a card leads to; only a survey's address gets the country, app and user
 * added.
 */
import { buildUrlWithParams } from '@frontend/linking';
import {
  accountProfileCountrySelector,
  userHashSelector,
} from '@frontend/monorepo-user-account-legacy';
import type { ContentCard } from '@frontend/notifications';
import { useSelector } from 'react-redux';
import { isSurvey } from './cardFacts';

export function useContentCardUrlMapper(appKind: 'consumer' | 'pro' | 'pay') {
  const country = useSelector(accountProfileCountrySelector);
  const userHash = useSelector(userHashSelector);
  return ({ url, extras }: ContentCard): string | undefined => {
    // An empty address becomes undefined, so callers have a single value to test for.
    if (!url || !isSurvey(extras)) return url || undefined;
    return buildUrlWithParams(url, {
      countryCode: country?.toLowerCase() ?? '',
      platform: `${appKind}_app`,
      userid: userHash ?? '',
    });
  };
}
