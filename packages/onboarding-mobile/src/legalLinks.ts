import {
  type LinkKey,
  NAMED_LINKS,
  openInAppBrowser,
  openSupportService,
  PUBLIC_WEB_HOST,
} from '@frontend/linking';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';

function openTracked(page: LinkKey, externalUrl: string = NAMED_LINKS[page]) {
  void trackingPlan.externalLinkClicked({ externalUrl });
  return openInAppBrowser(page);
}

export const openTerms = (countryCode?: string) =>
  countryCode === 'CA'
    ? openTracked('canadaOnboardingToS', `${PUBLIC_WEB_HOST}/legal/ca-terms`)
    : openTracked('terms', `${PUBLIC_WEB_HOST}/legal`);

export const openPrivacy = () => openTracked('privacy');
export const openEquitiesLink = () => openTracked('equities');
export const openFinraLink = () => openTracked('finra');
export const openSipcLink = () => openTracked('sipc');

export const openAccountRestrictionsInfo = () =>
  openSupportService.openArticle('360001368823-Geographic-Restrictions');
