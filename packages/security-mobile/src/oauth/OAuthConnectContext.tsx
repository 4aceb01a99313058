/*
 * Keeps the state of one OAuth connect request in a single React state object and hands it to the
 * screens below through context. The provider starts with the user agent alone; the screens merge
 * in the client, the scopes and the request as they learn them. The selected scopes are worked out
 * from that state on each render, so they cannot drift from the list.
 */
import { useLatestCallback, useRequiredContext } from '@frontend/hooks';
import type { OAuthClient, OAuthRequest } from '@frontend/zweb-internal-handlers';
import { createContext, type ReactNode, useState } from 'react';

interface OAuthConnectData {
  userAgent: string;
  client?: OAuthClient;
  scopes?: { scope: string; selected: boolean }[];
  request?: OAuthRequest;
  isRefused?: boolean;
  /** The request has had its outcome. */
  isOver?: boolean;
}

interface OAuthConnect {
  data: OAuthConnectData;
  selectedScopes: string[];
  updateData: (fields: Partial<OAuthConnectData>) => void;
  toggleScopeSelection: (scope: string) => void;
}

const OAuthConnectContext = createContext<OAuthConnect | null>(null);

/** Holds one request of an outside app, from its check to its answer. */
export function OAuthConnectProvider({
  children,
  userAgent,
}: {
  children: ReactNode;
  userAgent: string;
}) {
  const [data, setData] = useState<OAuthConnectData>({ userAgent });
  // The merge is shallow: passing scopes replaces the whole list, and a field passed as undefined
  // overwrites what was there.
  const updateData = useLatestCallback((fields: Partial<OAuthConnectData>) =>
    setData((before) => ({ ...before, ...fields })),
  );
  const toggleScopeSelection = useLatestCallback((scope: string) =>
    setData((before) => {
      // Before the scopes are set there is nothing to toggle, and the same state object goes back.
      const scopes = before.scopes?.map((entry) =>
        entry.scope === scope ? { ...entry, selected: !entry.selected } : entry,
      );
      return scopes ? { ...before, scopes } : before;
    }),
  );
  // With a selected and b not, this gives ['a'].
  const selectedScopes = (data.scopes ?? []).flatMap(({ scope, selected }) =>
    selected ? [scope] : [],
  );
  return (
    <OAuthConnectContext value={{ data, selectedScopes, updateData, toggleScopeSelection }}>
      {children}
    </OAuthConnectContext>
  );
}

export const useOAuthConnectContext = () =>
  useRequiredContext(
    OAuthConnectContext,
    'useOAuthConnectContext must be used within OAuthConnectProvider',
  );
