/*
 * Defines one flow that leads from a phone number and Plaid to two documents and a review. It sets
 * `barsTrading` itself, because a non-blocking flow doesn't bar trading by default.
 */
import { defineSituations } from '../../../core/situations';
import { plaidAutofill } from '../autofill';
import { defineFlow } from '../defineFlow';
import { asks, introduced } from '../form';

const { situations, isIn } = defineSituations({
  proofsRequested: 'Has to confirm their details through Plaid, and send two documents.',
});

/**
 * The name is the key under which `autofill` looks for the id, so the two have to stay equal.
 */
const plaidField = {
  type: 'field',
  name: 'plaid_identity_verification_id',
  props: { 'ui:component': 'plaid-idv' },
};
const props = { hideContinue: true, hideOrphans: true };

/** Every outside way of proving who one is, in one flow. */
export const proofs = defineFlow({
  name: 'proofs',
  type: 'remediation',
  modality: 'non-blocking',
  barsTrading: true,
  situations,
  // True starts the customer at the phone step.
  givenTo: (resident) => isIn(resident, 'proofsRequested'),
  steps: [
    {
      title: 'proofs_phone',
      ui: introduced('Confirm your details', 'Plaid finds them by your phone number.'),
      schema: asks({ phone: { type: 'string', format: 'phone' } }),
    },
    {
      title: 'proofs_autofill',
      ...plaidAutofill,
      ui: { form: { 'ui:layout': [{ type: 'screen', props, children: [plaidField] }] } },
    },
    { title: 'proofs_docs', documents: ['Identity', 'Residence'] },
    { title: 'proofs_review', status: 'pending', waitMs: 20_000 },
  ],
});
