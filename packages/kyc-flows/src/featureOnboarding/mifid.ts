import { QUERY_DEFAULTS } from '@frontend/zweb-internal-handlers';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { flowNamed } from '../flowPredicates';
import { invalidateAllKycFlowsCaches } from '../flowsCache';
import { FlowNames, FlowTitles, KycAttributesData } from '../flowTable';
import { useGetKycAttributes } from '../operations';
import { requestOptions } from '../requestOptions';
import { useKycFlow, useKycFlows } from '../useKycFlows';

const POLL_MS = 5000;
const SETTLE_MS = 300;

type AttributesQuery = NonNullable<Parameters<typeof useGetKycAttributes>[0]>;

export const useKycAttributes = ({
  params,
  options,
}: Pick<AttributesQuery, 'params'> & {
  options?: { enabled?: boolean; staleTime?: number };
} = {}) =>
  useGetKycAttributes({
    params: { ...params, options: { ...requestOptions, ...params?.options } },
    options: { ...QUERY_DEFAULTS, ...options },
  });

export function isMifidCompliant(product: string, mifidProducts: unknown): boolean {
  const bit =
    KycAttributesData['mifid-status'][product === 'quillmark_eu' ? 'derivatives' : product];
  return typeof mifidProducts === 'number' && (mifidProducts & (bit ?? 0)) !== 0;
}

export function useHasCompletedMifidOnboarding(product: string, enabled = true): boolean {
  const { data } = useKycAttributes({ options: { enabled } });
  return isMifidCompliant(product, data?.['mifid-product']);
}

const isQuillmarkEuFlow = flowNamed(FlowNames.QuillmarkEuIndividual);

/** Polls for as long as the flow waits for the partner. */
export function useQuillmarkMifidProcessing(): boolean {
  const queryClient = useQueryClient();
  const [wasWaiting, setWasWaiting] = useState(false);
  const { kycFlows } = useKycFlows({ withPolling: wasWaiting, pollPeriod: POLL_MS });
  const isWaiting = kycFlows?.find(isQuillmarkEuFlow)?.title === FlowTitles.QuillmarkWaiting;
  useEffect(() => {
    // Not cancelled with the screen: every other reader of the flows must see the end too.
    if (wasWaiting && !isWaiting)
      setTimeout(() => void invalidateAllKycFlowsCaches(queryClient), SETTLE_MS);
    setWasWaiting(isWaiting);
  }, [isWaiting, wasWaiting, queryClient]);
  return isWaiting;
}

export const useQuillmarkMifidFailed = (): boolean =>
  useKycFlow(isQuillmarkEuFlow)?.title === FlowTitles.QuillmarkFailed;
