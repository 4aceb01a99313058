/*
 * Works out a customer's rights in one flow from two chained queries. The member is looked up
 * first, and the approval policy is asked for only once a member is known.
 */
import { selectResult } from '@frontend/zweb-internal-handlers';
import { useQuery } from '@tanstack/react-query';
import {
  getApprovalPolicies,
  getApprovalPoliciesCacheKeys,
  useGetOrganizationUser,
} from '../../../operations';
import { requestOptions } from '../../../requestOptions';

/** What the customer may do in a flow. Whoever isn't known as a member has an owner's rights: the backend decides. */
export function useOrganizationUser(flowName: string) {
  const { data: member, isPending } = useGetOrganizationUser({
    params: { options: requestOptions },
    options: { select: (answer) => selectResult(answer)?.authorized_user },
  });
  const payload = { filters: [{ label: [`#shared-policy:${flowName}`] }] };
  const policy = useQuery({
    queryKey: getApprovalPoliciesCacheKeys({ payload }),
    queryFn: () => getApprovalPolicies({ payload, options: requestOptions }),
    // Only the first policy counts; an empty list leaves `canAutoExecute` false.
    select: (answer) => selectResult(answer)?.[0],
    enabled: Boolean(member),
  });

  // This also answers while the member is loading or failed to load, so only `isLoading` tells a
  // provisional owner from a settled one.
  if (!member) {
    return {
      isOrgUser: false,
      canAutoExecute: false,
      canStart: true,
      isOwner: true,
      isLoading: isPending,
    };
  }
  // A flow that the member has no entry for gives neither right.
  const rights = member.flows[flowName];
  return {
    isOrgUser: true,
    canAutoExecute: Boolean(rights?.execute && policy.data?.overrides?.secondary_approvals),
    canStart: Boolean(rights?.start),
    isOwner: member.is_owner,
    isLoading: policy.isPending,
  };
}
