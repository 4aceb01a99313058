import { useMemo } from 'react';
import type { ExperimentClient } from './experimentClient';
import { getExperimentVariant, type VariantOptions } from './experimentVariant';
import { asExperimentName, type ExperimentName } from './names';

interface ExperimentsSettings {
  client: ExperimentClient;
  /** Test runs force variants, which must not count as exposures. */
  isE2eMode?: boolean;
  onExperimentStarted?: VariantOptions['onExperimentStarted'];
}

/** A view in which each experiment's name reads as its variant. */
export const useExperiments = ({
  client,
  isE2eMode = false,
  onExperimentStarted,
}: ExperimentsSettings): Readonly<Partial<Record<ExperimentName, string>>> =>
  useMemo(
    () =>
      new Proxy(Object.freeze({}), {
        get: (_target, name) =>
          typeof name === 'string'
            ? getExperimentVariant(client, asExperimentName(name), {
                autoStartExperiment: !isE2eMode,
                onExperimentStarted: isE2eMode ? undefined : onExperimentStarted,
              }).variant
            : undefined,
      }),
    [client, isE2eMode, onExperimentStarted],
  );
