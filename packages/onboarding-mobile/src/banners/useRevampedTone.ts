import { config } from '../config';

export function useRevampedTone(): boolean {
  'use no memo'; // The compiler can't know that the configured hook never changes.
  return config.useRevampedTone?.() ?? false;
}

export const getUrgentTone = (isRevamped: boolean) => (isRevamped ? 'negative' : 'warning');
