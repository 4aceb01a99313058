import { selectResult } from '@frontend/zweb-internal-handlers';
import { randomUUID } from 'expo-crypto';
import { getMiscellaneous } from '../../../core/utils';
import { directFundingInitializeAccount } from '../../../operations';
import { requestOptions } from '../../../requestOptions';
import {
  useFundingSDKFlowSpecificState,
  useFundingSelectedSDKMethod,
  useOneFundingDepHooks,
} from '../../context';

/** The chosen account is the first, until the customer chooses another: from then on, only that one pays. */
export function usePayPalAccounts() {
  const sdkMethod = useFundingSelectedSDKMethod();
  const [accountId] = useFundingSDKFlowSpecificState('PayPalDeposit', 'accountId');
  const info = sdkMethod?.flowSpecificInfo.PayPalDeposit;
  const accounts = info?.accounts?.filter(({ status }) => status === 'active') ?? [];
  const chosen = accounts.find((each) => !accountId || each.account_id === accountId);
  return {
    sdkMethod,
    accounts,
    reference: { asset: sdkMethod?.asset ?? '', method: sdkMethod?.name ?? '' },
    chosen,
    holdDays: getMiscellaneous(sdkMethod)?.dynamic_withdrawal_hold_days,
    isFull: Boolean(info?.isMaxAccountLimitsReached),
  };
}

/** Every dealing with PayPal begins with a token, and with what PayPal makes of this device. */
export function useStartPayPalSession() {
  const { getDeviceData } = useOneFundingDepHooks().useConnectPayPal();
  const { reference } = usePayPalAccounts();
  return async () => {
    const answer = await directFundingInitializeAccount({
      payload: reference,
      options: requestOptions,
    });
    const clientToken = selectResult(answer)?.payload?.client_token;
    if (!clientToken) throw new Error('No client token was given for PayPal');
    return { clientToken, ...(await getDeviceData(clientToken, randomUUID())) };
  };
}
