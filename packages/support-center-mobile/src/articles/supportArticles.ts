/*
 * Names the articles linked from within the support centre and builds their web addresses.
 */
import { SUPPORT_HOST } from '@frontend/linking';

/** Articles that the support centre itself leads to. */
export const SUPPORT_ARTICLES = {
  COMPROMISED_ACCOUNT: '4413167516692-my-account-is-compromised-what-should-i-do-',
  HOW_TO_CONTACT_PHONE_SUPPORT: '115013099227-how-to-contact-vorlan-phone-support',
  BEWARE_OF_PHISHING_SCAMS: '115012482687-beware-of-phishing-scams',
  WHY_IS_MY_ACCOUNT_RESTRICTED: 'why-is-my-account-restricted',
} as const;

export const SUPPORT_ARTICLES_HOST: string = SUPPORT_HOST;

/**
 * The id goes in unescaped: `why-is-my-account-restricted` gives
 * `/articles/why-is-my-account-restricted`. The leading slash means the host must end without one.
 */
export const buildSupportArticlePath = (articleId: string): string => `/articles/${articleId}`;

export const buildSupportArticleUrl = (articleId: string): string =>
  SUPPORT_ARTICLES_HOST + buildSupportArticlePath(articleId);
