/*
 * Opens legal and help pages for the onboarding screens. The web pages share one helper that
 * reports the click before opening, while the help article goes through the support service and
 * sends no click event from here.
 */
import { type LinkKey, NAMED_LINKS, openInAppBrowser, openSupportService } from '@frontend/linking';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';

/**
 * One key serves both for the reported URL and for the page to open, so the two stay in step.
 */
function openTracked(page: LinkKey) {
  // The result is dropped on purpose: opening the page does not wait for tracking.
  void trackingPlan.externalLinkClicked({ externalUrl: NAMED_LINKS[page] });
  return openInAppBrowser(page);
}

/**
 * Only the exact code 'CA' gets the Canadian terms; 'ca', another country or no code at all falls
 * back to the general ones.
 */
export const openTerms = (countryCode?: string) =>
  openTracked(countryCode === 'CA' ? 'canadaOnboardingToS' : 'terms');

export const openPrivacy = () => openTracked('privacy');
export const openEquitiesLink = () => openTracked('equities');
export const openFinraLink = () => openTracked('finra');
export const openSipcLink = () => openTracked('sipc');

export const openAccountRestrictionsInfo = () =>
  openSupportService.openArticle('360001368823-Geographic-Restrictions');
