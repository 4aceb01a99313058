import { hasAccountSettingsAccessFundingWithdrawsSelector } from '@frontend/monorepo-user-account-legacy';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { FUNDS_TFA_SLOT, WITHDRAWAL_TFA_METHODS } from './methods';
import { useGetTwoFactorConfigurations, validateWithdrawalAddress } from './operations';

export function useWithdrawTfaMethod() {
  const isAskedFor = useSelector(hasAccountSettingsAccessFundingWithdrawsSelector);
  const { data: type } = useGetTwoFactorConfigurations({
    params: { path: { id: FUNDS_TFA_SLOT } },
    options: {
      refetchOnMount: 'always',
      select: (answer) => selectResult(answer)?.options?.[0]?.type,
    },
  });
  const method = WITHDRAWAL_TFA_METHODS.find((accepted) => accepted === type);
  return isAskedFor && method ? ([method, FUNDS_TFA_SLOT] as const) : undefined;
}

type AddressFields = Parameters<typeof validateWithdrawalAddress>[0]['payload'];

/** Resolves with the name of the field that is wrong, or with null. */
export const useWithdrawalAddressValidation = (
  options?: UseMutationOptions<string | null | undefined, Error, AddressFields>,
) =>
  useMutation({
    async mutationFn(payload) {
      const result = selectResult(await validateWithdrawalAddress({ payload }));
      return result && Object.keys(result).length > 0 ? result.invalid : null;
    },
    retry: false,
    ...options,
  });
