import { useSignInTfa, useSignInVerifyDevice } from '@frontend/security-mobile';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

/**
 * A sign-in that waits for a code or for a device's approval keeps its password in memory. It is
 * dropped when the customer comes back to the first screen, and when that one is closed.
 */
export function useForgetPendingSignIn(): void {
  const { setSignInTfaContext } = useSignInTfa();
  const { setSignInVerifyDeviceContext, setMintingCheckToken } = useSignInVerifyDevice();
  const forget = useCallback(() => {
    setSignInTfaContext(null);
    setSignInVerifyDeviceContext(null);
    setMintingCheckToken(null);
  }, [setSignInTfaContext, setSignInVerifyDeviceContext, setMintingCheckToken]);
  useFocusEffect(forget);
  useEffect(() => forget, [forget]);
}
