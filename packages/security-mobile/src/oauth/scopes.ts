import { hasText, useTranslation } from './texts';

/** By the subject that a scope names before its colon; what reaches the money comes first. */
const SUBJECTS = {
  Funding: 'account.funds',
  Trading: 'account.trades',
  Futures: 'account.futures',
  'Account Details': 'account.info',
  Ledger: 'account.ledger',
} as const;

export type ScopeGroupName = keyof typeof SUBJECTS | 'Other';

const GROUP_NAMES = [...Object.keys(SUBJECTS), 'Other'] as ScopeGroupName[];

const groupOf = (scope: string) =>
  Object.entries(SUBJECTS).find(([, subject]) => scope.startsWith(`${subject}:`))?.[0] ?? 'Other';

/** A scope that this version doesn't know is still shown, under "Other". */
export const getGroupedScopes = (scopes: readonly string[]) =>
  GROUP_NAMES.map((groupName) => ({
    groupName,
    scopes: scopes.filter((scope) => groupOf(scope) === groupName),
  })).filter((group) => group.scopes.length > 0);

export interface ScopeTranslations {
  scopeGroups: Partial<Record<ScopeGroupName, string>>;
  scopes: Partial<Record<string, string>>;
}

export function useScopeTranslations(scopes: readonly string[]): ScopeTranslations {
  const { t } = useTranslation();
  return {
    scopeGroups: Object.fromEntries(GROUP_NAMES.map((name) => [name, t(`OAUTH.GROUP.${name}`)])),
    scopes: Object.fromEntries(
      scopes.map((scope) => {
        const key = `OAUTH.SCOPE.${scope}`;
        return [scope, hasText(key) ? t(key) : undefined];
      }),
    ),
  };
}
