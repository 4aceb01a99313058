import { VORLAN_STATUS_URL } from '@frontend/app-core';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { fetchInTime } from '@frontend/zweb-request';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

interface StatusDocument {
  components?: { name: string; status: string }[];
}

const APP_COMPONENT = 'Vorlan App';
const OPERATIONAL = 'operational';
const FRESH_FOR_MS = 60_000;

/** The status page is another host, which gets nothing of the request layer: no header, no cookie. */
export async function fetchComponentsStatus(): Promise<StatusDocument> {
  const response = await fetchInTime(`${VORLAN_STATUS_URL}/api/v2/components.json`);
  if (!response.ok) throw new Error(`Failed to fetch status: ${VORLAN_STATUS_URL}`);
  return response.json();
}

const selectApp = ({ components = [] }: StatusDocument) =>
  components.find(({ name }) => name === APP_COMPONENT);

/** The app's entry on the public status page. */
export const useAppStatus = (options: { refetchInterval?: number } = {}) =>
  useQuery({
    queryKey: ['GET', 'STATUS.VORLAN', 'COMPONENTS'],
    queryFn: fetchComponentsStatus,
    select: selectApp,
    enabled: !useBooleanFlag('ignoreVorlanStatusAPI'),
    staleTime: FRESH_FOR_MS,
    gcTime: FRESH_FOR_MS,
    ...options,
  });

/** A status page that can't be reached changes nothing: it never turns maintenance on or off. */
export function useIsMaintenanceMode(): boolean {
  const isForced = useBooleanFlag('maintenanceModeFullScreenEnabled');
  const isStatusIgnored = useBooleanFlag('ignoreVorlanStatusAPI');
  const { data: entry } = useAppStatus();
  const [status, setStatus] = useState(OPERATIONAL);
  useEffect(() => setStatus(entry?.status ?? OPERATIONAL), [entry]);
  return isForced || (status === 'under_maintenance' && !isStatusIgnored);
}
