/*
 * Shows an underlined link that starts the onboarding flow for higher limits. The flow's name
 * comes from the same hook that tells whether the customer can apply, and it travels to the
 * onboarding screen as a route parameter.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { useCanGetHigherLimits, useIsNDVOnlyWithdrawalLimit } from '@frontend/kyc-flows';
import { useOptionalRoute } from '../../../navigation';
import { Trans } from '../texts';

export function GetHigherLimitsNote({ hasError }: { hasError: boolean }) {
  const { canApplyForHigherLimits, flow } = useCanGetHigherLimits();
  const limitsOnlyWithdrawals = useIsNDVOnlyWithdrawalLimit();
  const openOnboarding = useOptionalRoute('Onboarding');
  // When this holds, the link shows only together with an error.
  if (limitsOnlyWithdrawals && !hasError) return null;
  // The route can be absent, and without a flow name the executor would have nothing to open.
  if (!canApplyForHigherLimits || !flow?.name || !openOnboarding) return null;
  const params = { flowName: flow.name, screenTransitionEnabled: true };
  return (
    <Text
      onPress={() => openOnboarding({ screen: 'KycFlowExecutor', params })}
      textAlign="center"
      textDecorationLine="underline"
      tone="brand"
      type="body2"
    >
      <Trans i18nKey="PTL.INPUT.INFO.GET_HIGHER_LIMT" />
    </Text>
  );
}
