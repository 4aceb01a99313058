import { useRouteParams } from '../../../base/navigation';
import { FlowStarter } from './DeeplinkFundingView';

export function DepositAddressVerificationView() {
  const { eligibilityId, asset, network } = useRouteParams<'DepositAddressVerification'>();
  const payload = { asset, network, travelRuleEligibilityId: eligibilityId };
  return <FlowStarter descriptor={{ type: 'depositAddressVerification', payload }} />;
}
