import { useLifecyclePreferences } from '@frontend/user-preferences';
import { useReadProfile, useReadSettings } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import { createPreEvaluatedHookRefContext } from '../../context';
import { getMayFund } from './mayFund';
import { useQueryResultCombined } from './useQueryResultCombined';

/** What every data hook takes last. */
export interface DataOptions {
  enabled?: boolean;
}

export const useAccountSettings = ({ enabled = true }: DataOptions = {}) =>
  useReadSettings({ params: { options: requestOptions }, options: { enabled } });

export function useIsFundingQueriesEnabledEvaluation({
  isAuthenticated,
}: {
  isAuthenticated: boolean;
}) {
  const readSettings = useAccountSettings({ enabled: isAuthenticated });
  const getUserLifecycle = useLifecyclePreferences({ options: { enabled: isAuthenticated } });
  return useQueryResultCombined(
    { readSettings, getUserLifecycle },
    getMayFund(isAuthenticated, readSettings.data, getUserLifecycle.data),
  );
}

export const PreEvaluatedHookForIsFundingQueriesEnabled = createPreEvaluatedHookRefContext(
  'IsFundingQueriesEnabled',
  useIsFundingQueriesEnabledEvaluation,
);

const { useValue, useContextRef } = PreEvaluatedHookForIsFundingQueriesEnabled;

/** Whether this customer's funding data may be asked for. */
export function useIsFundingQueriesEnabled() {
  // The compiler would keep the first result that it read from the reference.
  'use no memo';
  useValue((gate) => gate.data);
  useValue((gate) => gate.isLoading);
  return useContextRef().current;
}

/**
 * The caller's `enabled`, behind the gate. Where it couldn't be learnt what the customer may do, or the
 * answer doesn't say, the backend decides.
 */
export function useIsGateOpen({ enabled = true }: DataOptions = {}): boolean {
  const { data: mayFund, errorUpdatedAt, isSuccess } = useIsFundingQueriesEnabled();
  const hasSettled = isSuccess.getUserLifecycle || Boolean(errorUpdatedAt.getUserLifecycle);
  const isUnknown = mayFund === undefined && hasSettled;
  return (mayFund === true || isUnknown) && enabled;
}

export function useAccountProfile() {
  const enabled = useIsFundingQueriesEnabled().data;
  return useReadProfile({ params: { options: requestOptions }, options: { enabled } });
}
