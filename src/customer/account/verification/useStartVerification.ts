import { VerificationState } from '@frontend/kyc-flows';
import {
  offeredVerificationStateSelector,
  useSchemaDrivenKycFlows,
} from '@frontend/onboarding-mobile';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';

/** Who has got as far as the documents knows what is asked, and goes straight on. */
export function useStartVerification() {
  const navigation = useRootNavigation();
  const { navigateTo } = useSchemaDrivenKycFlows();
  const isEarly = useSelector(offeredVerificationStateSelector) === VerificationState.VERIFY;
  return () => (isEarly ? navigation.navigate('VerificationRequirements') : navigateTo());
}
