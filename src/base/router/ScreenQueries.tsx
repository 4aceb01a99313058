import { useVisibleEffect, useVisibleInterval } from '@frontend/hooks';
import { QueryClientContext, useQueryClient } from '@tanstack/react-query';
import { type ReactNode, useId, useMemo } from 'react';
import { createScreenClient, rereadWhatIsStale } from '../rereading';

const REREAD_MS = 300_000;

/**
 * Stands around what a route shows: whatever that reads is read anew when it is shown again, and now
 * and then while it stays shown, as on a desk all day.
 */
export function ScreenQueries({ children }: { children: ReactNode }) {
  const client = useQueryClient();
  const screen = useId();
  const screenClient = useMemo(() => createScreenClient(client, screen), [client, screen]);
  useVisibleEffect(() => {
    // What is read anew for another reason begins now, and is not asked for twice.
    const timer = setTimeout(() => rereadWhatIsStale(client, screen), 0);
    return () => clearTimeout(timer);
  }, [client, screen]);
  useVisibleInterval(() => rereadWhatIsStale(client, screen), REREAD_MS);
  return <QueryClientContext value={screenClient}>{children}</QueryClientContext>;
}
