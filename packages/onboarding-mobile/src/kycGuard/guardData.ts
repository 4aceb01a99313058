/*
 * Finds the flow that stands in a guard's way and derives the guard's state from it. The signed-in
 * state decides whether the flows are fetched, findGuardFlow picks the one that matters from the
 * result, and the hook returns that flow with its schema for the requested target and flags that
 * tell whether the guard is met. A missing flow can mean that nothing is due or that the flows are
 * not known, and isFulfilled keeps those two cases apart. The small predicates at the top read
 * details of a flow already found.
 */
import {
  getDueDocuments,
  getOfferedVerificationFlow,
  getUiSchemaVariantFromDataSchema,
  isFlowDue,
  type KycFlow,
  type UiSchema,
  useKycFlows,
} from '@frontend/kyc-flows';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

export interface KycGuardOptions {
  /** "VERIFICATION" for the account's own, or the name of a flow. */
  guard: string;
  /**
   * Decides which variant of the schema is looked up. Without it the guard's state still works,
   * but there is no uiSchema.
   */
  target?: 'modal' | 'banner';
}

interface Variant extends Pick<KycGuardOptions, 'target'> {
  app?: string;
  platform?: string;
}

/**
 * True as soon as one document that is due carries a reason. Due documents without one don't
 * count.
 */
export const hasFailedDocument = ({ flow }: { flow: KycFlow }): boolean =>
  getDueDocuments(flow).some(({ reason }) => reason);

/**
 * Strictly true is required, so a flow without a context, or with another value in that field,
 * gives false.
 */
export const canRetakeTest = ({ flow }: { flow: KycFlow }): boolean =>
  flow.context?.is_retake === true;

/**
 * Looks for a schema only when both flow and target are present. Otherwise it returns the missing
 * value itself, which callers treat as no schema.
 */
export const getUiSchemaFromFlowForMapping = ({
  flow,
  platform,
  target,
  app,
}: Variant & { flow?: KycFlow }) =>
  flow && target && getUiSchemaVariantFromDataSchema(flow, target, platform, app);

/**
 * "VERIFICATION" is not a flow name but leaves the choice to getOfferedVerificationFlow. Any other
 * guard must equal a flow's name, and the first such flow that is due is taken. A flow of that
 * name that is not due is passed over, which is what makes the guard fulfilled.
 */
const findGuardFlow = (flows: KycFlow[] | undefined, guard: string) =>
  guard === 'VERIFICATION'
    ? getOfferedVerificationFlow(flows)
    : flows?.find((flow) => flow.name === guard && isFlowDue(flow));

/** Never fulfilled while the flows are unknown: loading, failed, or nobody signed in. */
export function useGetKycGuardData({ guard, target, app, platform }: KycGuardOptions & Variant) {
  const enabled = useSelector(isAuthenticatedSelector);
  const { kycFlows, isLoading, error, refresh } = useKycFlows({ enabled });
  // Undefined both when nothing is due and when the flows have not arrived, so don't read a
  // missing flow as fulfilled.
  const flow = findGuardFlow(kycFlows, guard);
  // Memoised so that the schema is looked up again only when the flow or the wanted variant
  // changes, not on each render.
  const uiSchema = useMemo(
    () => getUiSchemaFromFlowForMapping({ flow, platform, target, app }) as UiSchema | undefined,
    [flow, platform, target, app],
  );
  // Three outcomes are possible. Flows known and none found: fulfilled. A flow found with status
  // "open": unfulfilled, and the user can act. Flows unknown, or a flow in another status: both
  // flags are false, so callers must not treat them as opposites.
  return {
    isFulfilled: kycFlows !== undefined && !flow,
    flow,
    isLoading,
    refetch: refresh,
    error,
    isUnfulfilledAndCanOnboard: flow?.status === 'open',
    uiSchema,
  };
}
