import { type Effect, setFeatureFlags, startExperiments } from '@frontend/app-core';
import { filter, mergeMap } from 'rxjs';
import { launchDarklyService } from './service/launchDarklyService';

const copyFlagsToStore: Effect = () =>
  launchDarklyService.flags$.pipe(
    filter((flags) => flags !== undefined && flags !== null),
    mergeMap((flags) => {
      const started = Object.entries(launchDarklyService.experiments).filter(
        ([, experiment]) => experiment?.alias && experiment.variant,
      );
      return [setFeatureFlags(flags), startExperiments(Object.fromEntries(started))];
    }),
  );

export const featureFlagsEffects = [copyFlagsToStore];
