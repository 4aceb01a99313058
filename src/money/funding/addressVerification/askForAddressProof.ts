/*
 * Asks the customer to sign a wallet declaration and reports the outcome as not required,
 * submitted or dismissed. It picks a method from the account's options, opens the view and waits
 * for the proof. The method used last is kept between calls, so that a refused proof can be asked
 * for again.
 */
import {
  type CodeProblem,
  chooseMethod,
  getTwoFactorConfigurations,
} from '@frontend/security-mobile';
import { openRoute } from '../../../base/navigation';
import { type SlotCodeAnswer, waitForRoute } from '../../../customer/security';

import type { AddressProof } from './feature';

const ROUTE = 'AddressVerificationOneFundingTfaView';

let lastMethodId: string | undefined;

/** A declaration that a wallet is one's own is signed with a sign-in method, if there is one. */
export async function askForAddressProof(problem?: CodeProblem): Promise<SlotCodeAnswer> {
  const { data } = await getTwoFactorConfigurations({ path: { id: 'main' } });
  const tfaOptions = data.result.options;
  // Without a problem the search matches nothing, and chooseMethod decides.
  const method =
    tfaOptions.find(({ id }) => problem && id === lastMethodId) ?? chooseMethod(tfaOptions);
  if (!method) return { status: 'notRequired' };
  const { type: tfaMethod, id } = method;
  const refused = problem && { id, problem };
  const proof = await waitForRoute<AddressProof>(ROUTE, (onProof) =>
    openRoute(ROUTE, { tfaMethod, tfaMethodId: id, tfaOptions, refused, onProof }),
  );
  // A dismissal has no proof and so clears the remembered method.
  lastMethodId = proof?.otp_id;
  return proof ? { status: 'submitted', ...proof } : { status: 'dismissed' };
}
