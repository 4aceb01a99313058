/*
 * Saves a Lightning request as a withdrawal address and then moves the flow on with the address's
 * `uid` and the amount. A request already among the saved addresses skips the saving. If the
 * backend asks for a fresh second factor, the customer is prompted and the saving is tried once
 * more with the proof. The whole course runs inside one mutex, which also tells the screen that it
 * is busy.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { readSecurityProblem } from '@frontend/security-mobile';
import { selectResult } from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { TfaPromptHelperContext } from '../../../core/kit';
import type { FundingSDKMethod } from '../../../core/types';
import { getFundingSDKAddressUID } from '../../../core/utils';
import {
  createZwebMutationOptions,
  isUserPromptedTfaButDismissed,
  useFundingSDKAddressesOfMethod,
  useTfaPromptHelper,
} from '../../data';
import { useOneFundingSend } from '../shared';
import { generateLightningRequestName } from './lightningRequests';

/** A request is paid as a saved address is, so it is saved first: once, however often it is tried. */
export function useSaveLightningRequest(sdkMethod: FundingSDKMethod | undefined) {
  const send = useOneFundingSend();
  const saved = useFundingSDKAddressesOfMethod();
  const { mutateAsync } = useMutation(
    createZwebMutationOptions.createWithdrawalAddress(useQueryClient()),
  );
  const { TfaPrompt, waitForTfaPrompt } = useTfaPromptHelper(
    TfaPromptHelperContext.WithdrawalAddress,
  );
  const { withMutex, isExecuting } = useAsyncMutex();

  /** Gives its `uid`, or nothing when the customer gives up. */
  async function save(address: string, step_up?: string): Promise<string | undefined> {
    // Without a method nothing is saved, and `proceed` then sends nothing.
    if (!sdkMethod) return undefined;
    const { asset, assetClass: asset_class, name: method } = sdkMethod;
    // The time in this name is what `findRecoverableLightningRequest` later reads. A second try
    // gets a new name with a later time.
    const name = generateLightningRequestName();
    return mutateAsync({ payload: { name, asset, asset_class, method, address, step_up } }).then(
      (answer) => getFundingSDKAddressUID({ addressModel: selectResult(answer) }),
      async (error: unknown) => {
        // Only a first try, which has no `step_up`, may lead to the prompt. Any error after that
        // is thrown, so the customer isn't asked over and over.
        if (step_up || readSecurityProblem(error) !== 'stepUpExpired') throw error;
        const proof = await waitForTfaPrompt();
        // Dismissing the prompt is no error: the customer stays on the screen, with the request
        // still in the field.
        return isUserPromptedTfaButDismissed(proof) ? undefined : save(address, proof.step_up);
      },
    );
  }

  async function proceed(request: string, inputAmount: string) {
    // A match keeps a repeated attempt from saving the same request twice.
    const address =
      saved?.find(({ copyValue }) => copyValue === request)?.uid ?? (await save(request));
    if (address) send({ type: 'NEXT', data: { address, inputAmount } });
  }

  return {
    TfaPrompt,
    isSaving: isExecuting,
    // Failures become an ERROR event inside the mutex, so the screen can ignore the returned
    // promise.
    saveAndProceed: (request: string, inputAmount: string) =>
      withMutex(() =>
        proceed(request, inputAmount).catch((error: unknown) =>
          send({ type: 'ERROR', routeParams: { error } }),
        ),
      ),
  };
}
