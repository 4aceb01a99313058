import { useAsyncMutex, useLatestCallback } from '@frontend/hooks';
import {
  FundingFlowKey,
  FundingMode,
  LAST_SUCCESSFUL_DEPOSIT_AMOUNT_STORAGE_KEY,
} from '../../../core/constants';
import type { FundingSDKMethod, FundingSDKPrivateStore } from '../../../core/types';
import { useFundingSDKContext } from '../../context';
import { TTL_NEVER_EXPIRE } from '../../context/FundingSDKLocalStorage';
import { useFundingTrackingWithDefaultProps, useOneFundingSend } from '../shared';
import { type AmountFormValues, toInputAmount } from './amountRules';
import type { AmountForm } from './useAmountForm';

export const isUnderTravelRule = (sdkMethod: FundingSDKMethod | undefined) =>
  sdkMethod?.flowKey === FundingFlowKey.StandardCryptoWithdrawal;

/** Of a coin whose record names no network, nothing is asked. */
const isEligibilitySettled = ({
  basePublicStore,
  sdkQueries,
  sdkTravelRuleEligibility,
}: FundingSDKPrivateStore) =>
  !basePublicStore.network ||
  Boolean(sdkQueries.isError.travelRuleEligibility) ||
  (!sdkQueries.isLoading.travelRuleEligibility && sdkTravelRuleEligibility !== undefined);

export function useSubmitAmount(form: AmountForm, sdkMethod: FundingSDKMethod | undefined) {
  const { sdkLocalStorage, sdkStateSetter, sdkPrivateStoreRef } = useFundingSDKContext();
  const tracking = useFundingTrackingWithDefaultProps();
  const send = useOneFundingSend();
  const { withMutex } = useAsyncMutex();

  // What only tells the worth of an amount goes with the rate.
  const typedOf = ({ amount, worthOf = amount }: AmountFormValues) => worthOf;

  function isStillEntered(values: AmountFormValues) {
    const now = form.getValues();
    return (
      typedOf(now) === typedOf(values) &&
      now.isUsingDisplayCurrency === values.isUsingDisplayCurrency
    );
  }

  async function accept(values: AmountFormValues) {
    const amount = toInputAmount(values, form);
    if (!amount?.isFinite() || !amount.gt(0)) return;
    const inputAmount = amount.toFixed();
    if (sdkMethod?.mode === FundingMode.Withdraw) {
      tracking.withdrawalAmountEntered({ amount: inputAmount });
    } else {
      if (sdkMethod) {
        const { asset, assetClass } = sdkMethod;
        const deposit = { asset, asset_class: assetClass, amount: inputAmount };
        const key = LAST_SUCCESSFUL_DEPOSIT_AMOUNT_STORAGE_KEY;
        sdkLocalStorage.setItem(key, deposit, TTL_NEVER_EXPIRE);
      }
      tracking.depositAmountEntered({ amount: inputAmount });
    }

    if (isUnderTravelRule(sdkMethod)) {
      const { selectedSDKAsset, selectedSDKMethod, selectedSDKAddress } =
        sdkPrivateStoreRef.current;
      if (!selectedSDKAsset || !selectedSDKMethod || !selectedSDKAddress) return;
      const store = await sdkStateSetter({ inputAmount }, { resolveWhen: isEligibilitySettled });
      // The screen stayed live meanwhile, and the customer may have chosen otherwise.
      if (!isStillEntered(values) || store.selectedSDKAddress?.uid !== selectedSDKAddress.uid)
        return;
      // An eligibility that can't be read holds nobody back: the backend decides.
      if (store.sdkTravelRuleEligibility?.isVerified === false)
        return send({ type: 'TRAVEL_RULE_VERIFICATION_REQUIRED' });
    }
    send({ type: 'NEXT', data: { inputAmount } });
  }

  return useLatestCallback(() => void withMutex(form.handleSubmit(accept)));
}
