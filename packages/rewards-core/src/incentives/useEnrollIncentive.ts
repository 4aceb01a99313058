import { useAsyncMutex } from '@frontend/hooks';
import {
  type IncentivePlan,
  invalidateOperations,
  selectResult,
  sendOnce,
  showChange,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { enrollIncentive, listIncentivePlans, listIncentivePlansCacheKeys } from '../operations';
import { requestOptions } from '../operations/requestOptions';

async function enroll(planName: string): Promise<IncentivePlan> {
  const answer = await enrollIncentive({ path: { planName }, options: requestOptions });
  return selectResult(answer);
}

async function findJoined(planName: string): Promise<IncentivePlan | undefined> {
  const answer = await listIncentivePlans({ query: { enrolled: true }, options: requestOptions });
  return selectResult(answer).find(({ name }) => name === planName);
}

/** Takes part in a promotion, and fails where that is refused. */
export function useEnrollIncentive(planName: string) {
  const queryClient = useQueryClient();
  const { withMutex, isExecuting } = useAsyncMutex();
  const { mutateAsync } = useMutation({
    mutationFn: () =>
      sendOnce(
        () => enroll(planName),
        () => findJoined(planName),
      ),
    onSuccess: (joined) =>
      showChange(queryClient, listIncentivePlans, (plans) =>
        plans.map((plan) => (plan.name === planName && !plan.instance ? joined : plan)),
      ),
    // The offer may have ended while it was looked at.
    onError: () => invalidateOperations(queryClient, [listIncentivePlansCacheKeys()]),
  });
  return { enroll: () => withMutex(() => mutateAsync()), isEnrolling: isExecuting };
}
