/*
 * Sends a withdrawal address to the backend, as a new one or as a change to a saved one, and
 * reports the outcome through callbacks. The returned function cleans the name, merges the fields
 * with the second factor, and awaits the mutation. It then calls the callback that matches the
 * answer.
 */
import type { FundingSecondFactor, WithdrawalAddress } from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { FundingSDKAddress, FundingSDKMethod } from '../../../../core/types';
import { sanitizeAddressName } from '../../../../core/utils';
import { createZwebMutationOptions } from '../../../data/fundingData/createZwebMutationOptions';
import type { FieldValues } from '../form/uiFormFields';

export type ApprovalRequest = NonNullable<WithdrawalAddress['approval_request']>;

export interface WithdrawalAddressSubmitCallbacks {
  onSuccess: (address: WithdrawalAddress) => void;
  /** It is stored, and can be used once the link in the e-mail has been followed. */
  onEmailConfirmationRequired: (address: WithdrawalAddress) => void;
  onApprovalRequestCreated?: (request: ApprovalRequest) => void;
  onError: (error: unknown) => void;
}

export type CreateOrUpdateWithdrawalAddress = (
  name: string,
  fields: FieldValues,
  callbacks: WithdrawalAddressSubmitCallbacks,
  requestExtras?: FundingSecondFactor,
) => Promise<void>;

export function useCreateOrUpdateWithdrawalAddress(
  sdkMethod: FundingSDKMethod | undefined,
  edited?: FundingSDKAddress,
): CreateOrUpdateWithdrawalAddress {
  const queryClient = useQueryClient();
  const create = useMutation(createZwebMutationOptions.createWithdrawalAddress(queryClient));
  const update = useMutation(createZwebMutationOptions.updateWithdrawalAddress(queryClient));

  async function save(name: string, values: object): Promise<WithdrawalAddress> {
    // Being inside an async function, this throw becomes a rejection and so reaches onError.
    if (!sdkMethod) throw new Error('No withdrawal method is selected');
    const { asset, assetClass, name: method } = sdkMethod;
    // The spread comes first, so a form field called `asset` or `method` can't override the
    // selected method's own.
    const payload = { ...values, name, asset, asset_class: assetClass, method };
    // The saved name serves as the id. Renaming 'Home' to 'Office' sends 'Home' in the path and
    // 'Office' in the payload.
    const answer = edited?.name
      ? await update.mutateAsync({ path: { id: edited.name }, payload })
      : await create.mutateAsync({ payload });
    if (!answer.data.result) throw new Error('The answer holds no address');
    return answer.data.result;
  }

  return (name, fields, callbacks, requestExtras) =>
    save(sanitizeAddressName(name), { ...fields, ...requestExtras }).then((address) => {
      // An approval request is looked for first, so it wins even if the address is unverified as
      // well. Only an explicit false asks for the e-mail; a missing `verified` counts as success.
      if (address.approval_request) callbacks.onApprovalRequestCreated?.(address.approval_request);
      else if (address.verified === false) callbacks.onEmailConfirmationRequired(address);
      else callbacks.onSuccess(address);
    }, callbacks.onError);
}
