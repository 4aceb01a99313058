import { useIsMounted, useLatestCallback } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import { checkOAuthRequest, type OAuthRequest } from '@frontend/zweb-internal-handlers';
import { useEffect } from 'react';
import { VERIFIED } from '../device-verification/deviceVerificationFlowManager';
import type { CheckDeviceVerification } from '../device-verification/useVerifyDevice';
import { requestOptions } from '../initiator';
import { WaitingScreen } from '../screens/WaitingScreen';
import { useOAuthConnectContext } from './OAuthConnectContext';

interface OAuthAuthorizeLoadingProps {
  queryParams: OAuthRequest;
  checkDeviceVerification: CheckDeviceVerification;
  onUserAlreadyAuthorized: () => void;
  onUserCanConnect: () => void;
  onFailure: () => void;
  onPressClose: () => void;
}

/** Nothing of the link is shown or followed: the backend says who asks, and for what. */
export function OAuthAuthorizeLoading({
  queryParams,
  checkDeviceVerification,
  onUserAlreadyAuthorized,
  onUserCanConnect,
  onFailure,
  onPressClose,
}: OAuthAuthorizeLoadingProps) {
  const { updateData } = useOAuthConnectContext();
  const isMounted = useIsMounted();

  async function findNextStep() {
    const { data } = await checkOAuthRequest({ payload: queryParams, options: requestOptions });
    const { client, scopes, is_authorized } = data.result;
    updateData({
      client,
      scopes: scopes.map((scope) => ({ scope, selected: true })),
      request: queryParams,
    });
    if (!is_authorized) return onUserCanConnect;
    const { type } = await checkDeviceVerification();
    return type === VERIFIED.type ? onUserAlreadyAuthorized : onFailure;
  }

  const start = useLatestCallback(async () => {
    const goOn = await findNextStep().catch((error) => {
      getLogger('OAuthAuthorizeLoading').warn('The request could not be checked', { error });
      return onFailure;
    });
    if (isMounted()) goOn();
  });
  useEffect(() => void start(), [start]);

  return <WaitingScreen onClose={onPressClose} />;
}
