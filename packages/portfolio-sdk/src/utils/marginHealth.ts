/*
 * Maps a margin health status to the tone it is shown in: "caution" gets the tone "warning", the
 * status "warning" gets "negative", and an unknown status gets undefined.
 */
import type { Tone } from '@frontend/design-system-core';

export const MarginHealthStatus = {
  Healthy: 'healthy',
  Caution: 'caution',
  Warning: 'warning',
} as const;

const TONES = new Map<string, Tone>([
  [MarginHealthStatus.Healthy, 'positive'],
  [MarginHealthStatus.Caution, 'warning'],
  [MarginHealthStatus.Warning, 'negative'],
]);

export const getMarginHealthTone = (status: string): Tone | undefined => TONES.get(status);
