/*
 * Shows the scopes that an app asks for as an accordion, one item per group that has any, with
 * texts translated by the caller.
 */
import {
  CandleChart,
  Circle,
  InfoCircle,
  Stake,
  User,
  Wallet,
} from '@frontend/design-system-icons';
import { Accordion, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { getGroupedScopes, type ScopeTranslations } from './scopes';

/**
 * Looked up by group name, so a new group in scopes.ts needs an entry here too.
 */
const GROUP_ICONS = {
  Funding: Stake,
  'Account Details': User,
  Trading: CandleChart,
  Ledger: Wallet,
  Other: InfoCircle,
  Futures: CandleChart,
};

interface OAuthConnectScopesProps {
  scopes: readonly string[];
  translations: ScopeTranslations;
}

export function OAuthConnectScopes({ scopes, translations }: OAuthConnectScopesProps) {
  // The groups come in the fixed order of scopes.ts, not in that of the request:
  // 'account.info:read' before 'account.funds:read' still puts Funding first, and so opens it.
  const groups = getGroupedScopes(scopes);
  const [first] = groups;
  // Without scopes there are no groups, and nothing to expand below.
  if (!first) return null;
  return (
    <Accordion expandedDefault={[first.groupName]} singleOpen>
      {groups.map((group) => (
        <Accordion.Item
          key={group.groupName}
          icon={GROUP_ICONS[group.groupName]}
          id={group.groupName}
          title={translations.scopeGroups[group.groupName]}
        >
          <Layout gap={3} spacingHorizontal={7}>
            {group.scopes.map((scope) => (
              <Layout key={scope} align="center" gap={3} horizontal>
                <Circle size="xxs" tone="neutral" />
                <Text tone="neutral" type="body2">
                  {translations.scopes[scope] ?? scope}
                </Text>
              </Layout>
            ))}
          </Layout>
        </Accordion.Item>
      ))}
    </Accordion>
  );
}
