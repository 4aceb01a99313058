import { AndroidNavigatorWrapper } from '@frontend/design-system-ui-kit-mobile';
import { RiskFlow, useTelemetrics } from '@frontend/fraud-sdk-shared';
import { useEffect } from 'react';
import { FeatureStack } from '../../../base/router';

export function FundingModal() {
  const { updateTelemetricsConfig } = useTelemetrics();
  useEffect(
    () => updateTelemetricsConfig({ flow: RiskFlow.TRANSACTION }),
    [updateTelemetricsConfig],
  );
  return (
    <AndroidNavigatorWrapper>
      <FeatureStack
        initialRouteName="DeeplinkFunding"
        name="FundingModal"
        screenOptions={{ animation: 'slide_from_right', animationTypeForReplace: 'push' }}
      />
    </AndroidNavigatorWrapper>
  );
}
