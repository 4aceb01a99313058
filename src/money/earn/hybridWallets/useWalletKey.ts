/*
 * Runs the export of a wallet's key: prepare a request, sign it, send it with a proof if there is
 * one, and decrypt the answer. The mutex around show covers the whole run, and the outcome lands
 * in either privateKey or error.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { createHpkeRecipient, decryptWithHpke, useSignMessage } from '@frontend/hybrid-earn-sdk';
import { readSecurityProblem, TWO_FACTOR_SCOPE } from '@frontend/security-mobile';
import {
  exportHybridWallet,
  invalidateOperations,
  listHybridWalletsCacheKeys,
  prepareHybridWalletExport,
  selectResult,
} from '@frontend/zweb-internal-handlers';
import { isZwebRequestErrorWithAtLeastOneError } from '@frontend/zweb-request';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { appState$ } from '../../../base/platform';
import { askForStepUp } from '../../../customer/security';

type ErrorKey = 'VAULT_NOT_EMPTY' | 'EXPORT_EXPIRED' | 'UNKNOWN';

const ERRORS: Record<string, ErrorKey | undefined> = {
  'Vault not empty': 'VAULT_NOT_EMPTY',
  'Export expired': 'EXPORT_EXPIRED',
};

/**
 * Looks at the first reported error only; an unlisted type, or a failure of another kind, becomes
 * UNKNOWN.
 */
const toErrorKey = (error: unknown): ErrorKey =>
  (isZwebRequestErrorWithAtLeastOneError(error) && ERRORS[error.zwebErrors[0]?.type ?? '']) ||
  'UNKNOWN';

/**
 * Fetches a wallet's key, encrypted for this one answer. Decrypted it is held by the calling
 * screen alone, until that closes or the app is left.
 */
export function useWalletKey(address: string) {
  const queryClient = useQueryClient();
  const { signMessage } = useSignMessage();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [privateKey, setPrivateKey] = useState<string>();
  const [error, setError] = useState<ErrorKey>();

  useEffect(() => {
    const subscription = appState$.subscribe((state) => {
      if (state === 'background') setPrivateKey(undefined);
    });
    return () => subscription.unsubscribe();
  }, []);

  // The order is fixed: the server builds its request around the public key, and that request is
  // what gets signed. Resolves to undefined when the step-up is not completed.
  async function fetchKey(stepUp: string | undefined): Promise<string | undefined> {
    const { recipientKey, publicKey } = await createHpkeRecipient();
    const path = { address };
    const { wallet_request } = selectResult(
      await prepareHybridWalletExport({ path, payload: { recipient_public_key: publicKey } }),
    );
    const signature = await signMessage({ message: wallet_request });
    const open = (step_up: string | undefined) =>
      exportHybridWallet({ path, payload: { wallet_request, signature, step_up } });
    const sealed = await open(stepUp).catch(async (refusal: unknown) => {
      // Asks once, and only if no proof was sent yet. The retry reuses the same request and
      // signature.
      if (stepUp || readSecurityProblem(refusal) !== 'stepUpExpired') throw refusal;
      const proof = await askForStepUp(TWO_FACTOR_SCOPE);
      return proof ? open(proof) : undefined;
    });
    return sealed && decryptWithHpke({ recipientKey, ...selectResult(sealed) });
  }
  async function show(stepUp?: string) {
    setError(undefined);
    try {
      // An undefined result leaves the warning in place without an error.
      setPrivateKey(await fetchKey(stepUp));
    } catch (reason) {
      setError(toErrorKey(reason));
    }
    // Runs after failures too, so the wallet list catches up with whatever state the attempt left.
    void invalidateOperations(queryClient, [listHybridWalletsCacheKeys()]);
  }
  return {
    privateKey,
    error,
    isFetching: isExecuting,
    show: (stepUp?: string) => withMutex(() => show(stepUp)),
  };
}
