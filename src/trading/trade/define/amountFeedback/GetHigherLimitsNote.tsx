import { Text } from '@frontend/design-system-ui-kit-mobile';
import { useCanGetHigherLimits, useIsNDVOnlyWithdrawalLimit } from '@frontend/kyc-flows';
import { useNavigateToFlow } from '@frontend/onboarding-mobile';
import { Trans } from '../texts';

export function GetHigherLimitsNote({ hasError }: { hasError: boolean }) {
  const { canApplyForHigherLimits, flow } = useCanGetHigherLimits();
  const limitsOnlyWithdrawals = useIsNDVOnlyWithdrawalLimit();
  const navigateToFlow = useNavigateToFlow();
  if (limitsOnlyWithdrawals && !hasError) return null;
  if (!canApplyForHigherLimits || !flow?.name) return null;
  return (
    <Text
      onPress={() => navigateToFlow({ flowName: flow.name })}
      textAlign="center"
      textDecorationLine="underline"
      tone="brand"
      type="body2"
    >
      <Trans i18nKey="PTL.INPUT.INFO.GET_HIGHER_LIMT" />
    </Text>
  );
}
