import { useGate } from '@frontend/statsig';
import { useRootNavigation } from '../../../base/navigation';

/** False: there is nothing to disclose, and the caller goes on by itself. */
export function useOpenCADisclaimer() {
  const navigation = useRootNavigation();
  const isRequired = useGate('consumer_mobile_enable_staking_disclaimer_ca').value;
  return (onConfirm: () => void): boolean => {
    if (isRequired) navigation.navigate('EarnCADisclosure', { onConfirm });
    return isRequired;
  };
}
