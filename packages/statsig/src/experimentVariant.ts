import { startExperiment } from '@frontend/monorepo-feature-flags-legacy';
import { useCallback, useEffect, useRef } from 'react';
import type { EvaluationOptions, ExperimentClient } from './experimentClient';
import type { ExperimentName } from './names';
import { useClientValue, useStatsigClient } from './useStatsigClient';

export interface ExperimentExposure {
  experimentName: string;
  variant: string;
}

export interface VariantOptions {
  autoStartExperiment?: boolean;
  onExperimentStarted?: (exposure: ExperimentExposure) => void;
}

export interface StartableVariant {
  variant: string | undefined;
  /** Gives the exposure when it was news. */
  startExperimentTracking: () => ExperimentExposure | undefined;
}

const trackedExperiments = new Map<string, string>();

export const clearTrackedExperimentsCache = (): void => trackedExperiments.clear();

function readVariant(client: ExperimentClient, name: string, options?: EvaluationOptions) {
  const variant = client.getExperiment(name, options).get('variant');
  return typeof variant === 'string' ? variant : undefined;
}

function report(
  experimentName: string,
  variant: string | undefined,
  onExperimentStarted: VariantOptions['onExperimentStarted'],
): ExperimentExposure | undefined {
  if (!variant || !startExperiment(trackedExperiments, experimentName, variant)) return undefined;
  const exposure = { experimentName, variant };
  onExperimentStarted?.(exposure);
  return exposure;
}

/** For code outside screens; the service logs every read as an exposure. */
export function getExperimentVariant(
  client: ExperimentClient,
  experimentName: ExperimentName,
  { autoStartExperiment, onExperimentStarted }: VariantOptions = {},
): StartableVariant {
  const variant = readVariant(client, experimentName);
  const startExperimentTracking = () => report(experimentName, variant, onExperimentStarted);
  if (autoStartExperiment) startExperimentTracking();
  return { variant, startExperimentTracking };
}

export async function getExperimentVariantAsync(
  client: ExperimentClient,
  experimentName: ExperimentName,
  options?: VariantOptions,
): Promise<StartableVariant> {
  await client.initializeAsync();
  return getExperimentVariant(client, experimentName, options);
}

export function useExperimentVariant(
  experimentName: ExperimentName,
  {
    autoStartExperiment = false,
    onExperimentStarted,
    enabled = true,
  }: VariantOptions & { enabled?: boolean } = {},
): StartableVariant & { isLoading: boolean } {
  const { client, isLoading } = useStatsigClient();
  const isActive = enabled && !isLoading;
  const variant = useClientValue(() =>
    enabled ? readVariant(client, experimentName, { disableExposureLog: true }) : undefined,
  );

  const logged = useRef<{ name: string; variant: string | undefined }>(undefined);
  useEffect(() => {
    const { current } = logged;
    if (!isActive || (current?.name === experimentName && current.variant === variant)) return;
    client.getExperiment(experimentName, { disableExposureLog: false });
    logged.current = { name: experimentName, variant };
  }, [isActive, client, experimentName, variant]);

  const startExperimentTracking = useCallback(
    () => (isActive ? report(experimentName, variant, onExperimentStarted) : undefined),
    [isActive, experimentName, variant, onExperimentStarted],
  );
  useEffect(() => {
    if (enabled && autoStartExperiment) startExperimentTracking();
  }, [enabled, autoStartExperiment, startExperimentTracking]);

  return { variant, isLoading, startExperimentTracking };
}
