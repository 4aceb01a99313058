import { FundingMode, TfaPromptHelperContext } from '@frontend/funding-sdk';
import { useListTwoFactorConfigurations, useReadSettings } from '../operations';

const params = { options: { headers: { 'x-initiated-through': '@frontend/funding-mobile' } } };

/** Which second factor a deposit or a withdrawal needs, if any. */
export function useFundingTfaRequirements(mode: FundingMode, context: TfaPromptHelperContext) {
  const options = { enabled: context !== TfaPromptHelperContext.TravelRule };
  const configurations = useListTwoFactorConfigurations({ params, options });
  const settings = useReadSettings({ params, options });
  const flag = mode === FundingMode.Deposit ? 'tfa_funds_add' : 'tfa_funds_withdraw';

  function requirementsOf(factors: typeof configurations, account: typeof settings) {
    const tfaRequirementsFetched = options.enabled && factors.isSuccess && account.isSuccess;
    const isRequired = options.enabled && account.data?.access_flags?.[flag];
    const factor = isRequired ? factors.data?.funds?.find(({ primary }) => primary) : undefined;
    return { tfaRequirementsFetched, tfaMethod: factor?.type, otpId: factor?.id };
  }

  return {
    ...requirementsOf(configurations, settings),
    /**
     * Asks anew, since a factor may have been added on another device. What can't be read for the moment
     * stands as it was; rejects when it was never known whether a factor is needed, or which.
     */
    async readRequirements() {
      const [factors, account] = await Promise.all([configurations.refetch(), settings.refetch()]);
      if (!account.data) throw account.error;
      if (account.data.access_flags?.[flag] && !factors.data) throw factors.error;
      return requirementsOf(factors, account);
    },
  };
}
