import { setLocalFlags } from '@frontend/monorepo-feature-flags-legacy';
import { connectStatsig } from './connectStatsig';
import { connectExperiments, setLocalExperiments } from './experimentClient';

/** Without the service's key nobody is in an experiment, and every gate is closed. */
export function startStatsig({ sdkKey }: { sdkKey?: string }): void {
  if (sdkKey) connectExperiments(connectStatsig(sdkKey));
}

export interface ServiceOverrides {
  /** By the keys that the code asks for. */
  flags?: Record<string, unknown>;
  /** Variants of experiments as texts, gates as true or false. */
  experiments?: Record<string, string | boolean>;
}

/** Takes what the development backend wants flags and experiments to be, in place of all before. */
export function applyServiceOverrides({ flags = {}, experiments = {} }: ServiceOverrides): void {
  setLocalFlags(flags);
  setLocalExperiments(experiments);
}
