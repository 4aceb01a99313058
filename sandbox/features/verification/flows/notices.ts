/*
 * Defines notices and short requests that bring their own wording, mostly as a single step with an
 * introduction and one field. Two flows differ: the one for futures only points to support, and
 * the one for bundles repeats a test until it is passed. Each is given by a situation of its own.
 */
import { FlowNames, FlowTitles } from '@frontend/kyc-flows/table';
import { APPLICATION, BLOCKING, DAY_MS, defineFlow, givenIn, POSTPONABLE } from '../defineFlow';
import { asks, declaration, type Exam, examSchema, hasPassed, introduced } from '../form';

// Flows that the app has a banner for and no layout: each describes its own screens.

const confirmation = (title: string) => asks({ confirmed: { ...declaration, title } });

/**
 * Returns only the screen and the schema, to be spread into a step that adds its own title. The
 * number may have 5 to 20 characters; its form is not checked beyond that.
 */
const taxNumber = (title: string) => ({
  ui: introduced('Your tax number', 'The law requires us to ask. We store it encrypted.'),
  schema: asks({ tax_id: { type: 'string', title, minLength: 5, maxLength: 20 } }),
});

export const vintorMigration = defineFlow({
  name: FlowNames.VintorRemediation,
  ...BLOCKING,
  ...givenIn({ vintorMigration: 'Comes from Vintor, and has to confirm the move.' }),
  steps: [
    {
      title: 'vintor_confirmation',
      ui: introduced('Move your Vintor account', 'Your assets and your history come with you.'),
      schema: confirmation('Move my account'),
    },
  ],
});

export const incidentNotice = defineFlow({
  name: FlowNames.AcknowledgeIncident,
  ...POSTPONABLE,
  ...givenIn({ incidentNotice: 'Has not read the notice of an incident yet.' }),
  steps: [
    {
      title: 'incident_notice',
      ui: introduced(
        'Beware of false messages',
        'Somebody is writing to our customers in our name. We never ask for your password.',
      ),
      schema: confirmation('I have read this'),
    },
  ],
});

export const latAmTaxId = defineFlow({
  name: FlowNames.LatAmIndividualTaxId,
  ...POSTPONABLE,
  ...givenIn({ latAmTaxId: 'Lives in Latin America, and has to give their tax number.' }),
  steps: [{ title: 'latam_tax_id', ...taxNumber('Tax identification number') }],
});

export const spainRegistration = defineFlow({
  name: FlowNames.SpainVasp,
  ...BLOCKING,
  ...givenIn({ spainRegistration: 'Has to be entered in Spain’s register of crypto holders.' }),
  steps: [{ title: 'spain_tax_id', ...taxNumber('Tax number (NIF)') }],
});

/**
 * The step takes no answers and has no wait, so the customer stays on it with `contact_support` as
 * the action to take. Being postponable, it doesn't bar trading.
 */
export const futuresNeedSupport = defineFlow({
  name: FlowNames.BermudaFuturesTraders,
  ...POSTPONABLE,
  ...givenIn({ futuresNeedSupport: 'Trades futures in Bermuda, and has to talk to support.' }),
  steps: [
    { title: FlowTitles.BermudaContactSupport, status: 'blocked', userAction: 'contact_support' },
  ],
});

const BUNDLES_TEST = 'bundles_test';

const BUNDLES: Exam = {
  spread: ['Can a bundle lose value?', 'Yes, like the coins in it', 'No, its risk is spread'],
};

/**
 * `is_retake` is fixed rather than counted as in the other tests, because the situation already
 * says that the customer has failed once.
 */
export const bundlesRetake = defineFlow({
  name: FlowNames.EuCryptoBundles,
  ...APPLICATION,
  ...givenIn({ bundlesRetake: 'Has failed the EU’s test on bundles, and may take it again.' }),
  grants: { mifidProduct: 'crypto_bundles' },
  steps: [
    {
      title: BUNDLES_TEST,
      ui: introduced('Are bundles right for you?', 'Show us that you know how they work.'),
      schema: examSchema(BUNDLES),
      context: { is_retake: true },
    },
    {
      title: 'bundles_test_lock',
      // A pass skips this step, and with nothing left in the list the flow is completed and grants
      // `crypto_bundles`. After a failure the customer waits a day and returns to the test. The
      // `next` is essential: this is the last step, so without it the end of the wait would
      // complete the flow.
      when: (run) => !hasPassed(BUNDLES, run),
      status: 'pending',
      context: { retry_unlock_days: 1 },
      waitMs: DAY_MS,
      next: BUNDLES_TEST,
    },
  ],
});
