import { useCallback, useEffect } from 'react';
import { segmentService } from './analytics/analytics';

export const PerformanceLabel = { AppStart: 'App Start', MarketDetails: 'Market Details' } as const;
export type PerformanceLabel = (typeof PerformanceLabel)[keyof typeof PerformanceLabel];

const startMarks = new Map<PerformanceLabel, number>();

export function startPerformanceTracking(label: PerformanceLabel): void {
  startMarks.set(label, Date.now());
}

export function useStartPerformanceTracking(label: PerformanceLabel): void {
  useEffect(() => startPerformanceTracking(label), [label]);
}

/** A stop without a start does nothing. */
export const useStopPerformanceTracking = (label: PerformanceLabel): (() => Promise<void>) =>
  useCallback(async () => {
    if (startMarks.delete(label)) await segmentService.awaitInit();
  }, [label]);
