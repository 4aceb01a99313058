/*
 * Builds the withdrawal confirmation from the selected method, address, amount and limit.
 * getWithdrawalOrder turns these into an order, a problem, or neither while something is missing;
 * the order enables the button and goes to withdraw on confirm. One notice shows at a time: an
 * amount above the maximum, then a problem or refusal, then an address that wasn't loaded, and
 * last the guard's warning.
 */
import {
  useFundingSDKPrivateStore,
  useFundingSDKState,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
  useTryRefetchSDKQueries,
} from '../../context';
import {
  useFundingSelectedSDKAddress,
  useInvalidateFundingSDK,
  useLimitsOfMethod,
  useOrganizationUser,
} from '../../data';
import { useIsRateRenewing } from '../../data/fxRate/useFxRate';
import { type Confirmation, createConfirmationScreen } from '../Confirmation';
import { IntendedBeneficiaryWarning } from '../shared';
import { Destination } from './Destination';
import { useTranslation } from './texts';
import { useAboveMaximumNotice } from './useAboveMaximumNotice';
import { useSubmitWithdrawal } from './useSubmitWithdrawal';
import { WithdrawalProblemNotice } from './WithdrawalProblemNotice';
import { getWithdrawalOrder } from './withdrawalOrder';

/** A linked account, or what the customer has said of one, takes the place of a saved address. */
export function useWithdrawalConfirmation(recipient?: object): Confirmation {
  const { t } = useTranslation();
  const { Notification, Text } = useOneFundingDepComponents();
  const sdkMethod = useFundingSelectedSDKMethod();
  const sdkAddress = useFundingSelectedSDKAddress();
  const [inputAmount] = useFundingSDKState('inputAmount');
  const maxTotal = useLimitsOfMethod(sdkMethod).data?.limit?.limit;
  const { canStart } = useOrganizationUser('withdrawal');
  const invalidate = useInvalidateFundingSDK();
  // It was removed elsewhere, or the list that was read lags far behind.
  const isUnlisted = useFundingSDKPrivateStore((store) =>
    Boolean(store.basePublicStore.address && store.sdkAddressesOfMethod && !sdkAddress),
  );
  // A retry from useTryRefetchSDKQueries goes first; failing that, the address list is read again
  // if the chosen address is missing from it. With neither, there is no retry and no notice about
  // loading.
  const retry =
    useTryRefetchSDKQueries() ?? (isUnlisted ? () => void invalidate('ADDRESSES') : undefined);

  // A user who may not start withdrawals gets no order at all, so the button stays off whatever
  // the figures are.
  const { order, problem } = canStart
    ? getWithdrawalOrder({ sdkMethod, sdkAddress, recipient, inputAmount, maxTotal })
    : { order: undefined, problem: 'notPermitted' as const };
  // The order's amount includes the fee and the net doesn't: with a fee of 1, 100 leaves the
  // balance and 99 arrives.
  const {
    submission,
    withdraw,
    problem: refusal,
    isChecking: isGuardChecking,
    warning,
  } = useSubmitWithdrawal({
    total: order?.amount,
    arriving: sdkMethod?.calculatedFees?.data?.netAmount,
  });
  // Renewing the rate counts as checking, so a confirm has to wait for it after an expired rate.
  const isRateRenewing = useIsRateRenewing(sdkMethod, refusal === 'rateExpired');
  const isChecking = isGuardChecking || isRateRenewing;
  // A problem in the present figures goes before the refusal of an earlier try.
  const told = problem ?? refusal;
  const aboveMaximum = useAboveMaximumNotice(sdkMethod);
  const notLoaded = !sdkAddress && retry && (
    <Notification
      buttonPropsList={[{ text: t('COMMON.RETRY'), onPress: retry }]}
      text={t('OneFunding.Withdrawal.NotLoaded')}
      tone="negative"
    />
  );

  return {
    groupingMode: 'WithdrawalConfirmationOverviewOneFunding',
    submission,
    canSubmit:
      order !== undefined && !isChecking && told !== 'requestExpired' && told !== 'requestPaid',
    isChecking,
    // The order is the one from this render, so what is sent is what the customer sees.
    handleConfirm: () => order && void withdraw(order),
    notice:
      aboveMaximum ?? (told ? <WithdrawalProblemNotice problem={told} /> : notLoaded || warning),
    extraContent: sdkMethod && (
      <>
        {sdkAddress && <Destination sdkAddress={sdkAddress} sdkMethod={sdkMethod} />}
        <IntendedBeneficiaryWarning sdkMethod={sdkMethod} />
        {sdkMethod.crypto && (
          <Text textAlign="center" tone="neutral" type="body3">
            {t('OneFunding.Withdrawal.Irreversible')}
          </Text>
        )}
      </>
    ),
  };
}

export const useWithdrawalConfirmationScreen = createConfirmationScreen(useWithdrawalConfirmation);
