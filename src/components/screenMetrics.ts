import { monitoring } from '@frontend/monitoring';
import { useEffect, useState } from 'react';

const startedAt = new Map<string, number>();
const frozen = new Set<string>();

/** Notes when a screen began to render; its `TimeToRender` ends the measurement. */
export function useRunMarkerOnce(name: string): void {
  useState(() => startedAt.set(name, performance.now()));
}

/** While the screen is shown, its first measurement stands. */
export function useFreezeMetrics(name: string): void {
  useEffect(() => {
    frozen.add(name);
    return () => void frozen.delete(name);
  }, [name]);
}

/** Stands last in a screen. The time goes along with any error that is reported later. */
export function TimeToRender({ name }: { name: string }) {
  useEffect(() => {
    const start = startedAt.get(name);
    if (start === undefined || frozen.has(name)) return;
    monitoring.addBreadcrumb({
      category: 'performance',
      level: 'info',
      message: `${name} rendered in ${Math.round(performance.now() - start)} ms`,
    });
  }, [name]);
  return null;
}
