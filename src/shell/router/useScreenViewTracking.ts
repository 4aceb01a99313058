import { monitoring } from '@frontend/monitoring';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useRef } from 'react';
import { getCurrentRoute } from '../../base/navigation';

/** Gives the function to call after each move. It reports a screen's name, never its parameters. */
export function useScreenViewTracking(): () => void {
  const lastName = useRef<string>(undefined);
  return () => {
    const name = getCurrentRoute();
    if (!name || name === lastName.current) return;
    lastName.current = name;
    void trackingPlan.screen(name);
    monitoring.addBreadcrumb({ category: 'navigation', message: name, level: 'info' });
  };
}
