/*
 * Lets a step take personal data from Plaid: it hands the app two link tokens and accepts the
 * answer only if its id proves an identity check.
 */
import { linkTokenFor, purposeProvenBy } from '../plaid/links';
import type { Step } from './defineFlow';
import { asks } from './form';

const FIELD = 'plaid_identity_verification_id';

/** For a step in which Plaid vouches for the customer's personal data. */
export const vouchedByPlaid = {
  schema: asks({ [FIELD]: { type: 'string' }, plaid_public_token: { type: 'string' } }, [
    'plaid_public_token',
  ]),
  context: (run) => ({
    phone: run.answers.phone,
    plaid: {
      link_token: linkTokenFor(run, 'identity'),
      link_token_layer: linkTokenFor(run, 'identity-layer'),
    },
  }),
  // The prefix covers both `identity` and `identity-layer`; an id without a purpose is refused.
  refuse: (run) =>
    purposeProvenBy(run, run.answers[FIELD])?.startsWith('identity')
      ? undefined
      : { field: FIELD, msg: 'Plaid knows of no such verification' },
} satisfies Partial<Step>;
