import { getConfig } from '../settings/monitoringConfig';
import type { TracesSampler } from '../types';

interface NamedRate {
  transactionName: string;
  samplingRateConfig: Record<string, number>;
}

export const findSamplingRateByName = ({
  transactionName,
  samplingRateConfig,
}: NamedRate): number | undefined =>
  Object.hasOwn(samplingRateConfig, transactionName)
    ? samplingRateConfig[transactionName]
    : undefined;

export const getTracesSampler =
  ({ tracesSampler }: { tracesSampler?: TracesSampler }): TracesSampler =>
  (context) =>
    findSamplingRateByName({
      transactionName: context.name,
      samplingRateConfig: getConfig().tracesSampleRateByName,
    }) ??
    tracesSampler?.(context) ??
    1;
