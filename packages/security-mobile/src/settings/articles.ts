/*
 * Opens support articles by a name used in code; `SecurityArticle` follows the keys of `ARTICLES`,
 * so a new entry is accepted at once.
 */
import { openSupportService } from '@frontend/linking';

const ARTICLES = {
  authenticatorApp: 'setting-up-an-authenticator-app',
  masterKey: 'what-is-a-master-key',
  passkeys: 'what-is-a-passkey',
  passwordRecommendations: 'choosing-a-strong-password',
  securityKey: 'using-a-security-key',
  securingAccount: 'securing-your-account',
  staticPassword: 'second-passwords',
};
export type SecurityArticle = keyof typeof ARTICLES;

export const openSecurityArticle = (article: SecurityArticle): void =>
  void openSupportService.openArticle(ARTICLES[article]);
