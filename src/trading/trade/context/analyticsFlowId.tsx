/*
 * Gives a part of the screen tree one random id, which the hook hands to whatever is rendered
 * below the provider.
 */
import { getLogger } from '@frontend/logger';
import { randomUUID } from 'expo-crypto';
import { createContext, type ReactNode, useContext, useState } from 'react';

const UNKNOWN_FLOW = { flowId: 'UNKNOWN' };

export const AnalyticsFlowIdContext = createContext<{ flowId: string } | undefined>(undefined);

/** Ties the events of one flow together. */
export function AnalyticsFlowIdProvider({ children }: { children: ReactNode }) {
  // The function runs at mount alone, so the id outlives renders and a new mount gets a new one.
  const [flow] = useState(() => ({ flowId: randomUUID() }));
  return <AnalyticsFlowIdContext value={flow}>{children}</AnalyticsFlowIdContext>;
}

export function useAnalyticsFlowId() {
  const flow = useContext(AnalyticsFlowIdContext);
  if (!flow)
    getLogger('analytics-flow-id').error(
      'useAnalyticsFlowId must be used within a AnalyticsFlowIdProvider',
    );
  return flow ?? UNKNOWN_FLOW;
}
