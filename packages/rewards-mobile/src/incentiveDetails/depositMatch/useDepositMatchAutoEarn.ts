import { useAutoEarnEligibility, useAutoEarnMetadata } from '@frontend/earn-sdk';

interface AutoEarnInput<Argument> {
  enabled: boolean;
  onEnroll: (argument?: Argument) => Promise<void>;
}

/**
 * Tells whether what a customer deposits also earns by itself. Joining a match leaves that setting
 * alone: it is the customer's own choice.
 */
export function useDepositMatchAutoEarn<Argument>({ enabled, onEnroll }: AutoEarnInput<Argument>) {
  const { isLoading, isAutoEarnActive } = useAutoEarnMetadata({ enabled });
  const { eligibleAutoEarnTypes } = useAutoEarnEligibility({ enabled });
  return {
    isAutoEarnConditionMet: isAutoEarnActive,
    /** Where the customer lives, only some coins earn, without staking. */
    isSimplifiedAutoEarn: isAutoEarnActive && !eligibleAutoEarnTypes.includes('staking'),
    isAutoEarnLoading: isLoading,
    handleAutoEarnEnrollment: onEnroll,
  };
}
