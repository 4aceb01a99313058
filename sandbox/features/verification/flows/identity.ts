/*
 * Defines the flows that ask an existing customer for identity data: tax numbers, documents, an
 * address by location, and the national identifiers of Italy and Spain. Small builders make the
 * steps that recur, and each flow joins them to a situation that decides who gets it. Progress
 * runs down the list of steps; a review sends a rejected customer back to the last step with
 * documents, so the documents have to stand before it.
 */
import { FlowNames, FlowTitles } from '@frontend/kyc-flows/table';
import type { KycDataSchema } from '@frontend/zweb-internal-handlers';
import { vouchedByPlaid } from '../autofill';
import {
  APPLICATION,
  BLOCKING,
  defineFlow,
  givenIn,
  POSTPONABLE,
  review,
  type Step,
} from '../defineFlow';
import { asks, choiceOf, declaration, position, refuseUnissuedSsn, ssn } from '../form';

const industry = choiceOf({
  education: 'Education',
  finance: 'Finance',
  health: 'Health care',
  technology: 'Technology',
  other: 'Something else',
});

/**
 * `others` are asked in the same step and are required like the tax number, as `asks` gets no list
 * of optional names. The check on the number applies either way.
 */
const ssnStep = (title: string, others?: Record<string, KycDataSchema>): Step => ({
  title,
  schema: asks({ ssn, ...others }),
  refuse: refuseUnissuedSsn,
});

/** A step that is taken whether or not the app sends its one property. */
const acknowledgement = (title: string, name: string): Step => ({
  title,
  schema: asks({ [name]: { type: 'boolean' } }, [name]),
});

/**
 * The review names no `rejected` step, so a rejection falls back to the documents step built here.
 * All the types passed in have to be sent before the review starts.
 */
const documentSteps = (...documents: string[]) => [
  { title: FlowTitles.IntermediateDocuments, documents },
  review('documents_review'),
];

/**
 * The country question takes `false` as well as `true`, so a customer who disagrees can still go
 * on. A rejection in the review leads back to the documents, not to the tax number, because only
 * the former step has documents.
 */
export const pviRemediation = defineFlow({
  name: FlowNames.PviRemediation,
  ...BLOCKING,
  ...givenIn({
    identityRecheck: 'Has to confirm their country and tax number, and show documents.',
  }),
  steps: [
    {
      title: 'pvi_remediation_ssn_occupation_address',
      schema: asks({
        assert_country_section_valid: {
          ...declaration,
          oneOf: [{ const: true }, { const: false }],
        },
      }),
    },
    ssnStep('pvi_remediation_ssn'),
    {
      title: FlowTitles.PviRemediationDocuments,
      documents: ['Identity', 'IDVerification', 'Residence'],
    },
    review('pvi_remediation_review'),
  ],
});

export const postT2 = defineFlow({
  name: FlowNames.PostT2,
  ...POSTPONABLE,
  ...givenIn({ profileQuestions: 'Has to add their tax number and industry to their profile.' }),
  steps: [ssnStep('pvi_remediation_ssn_occupation', { occupation: industry })],
});

export const gatherSsn = defineFlow({
  name: FlowNames.UsGatherSsn,
  ...POSTPONABLE,
  ...givenIn({ ssnMismatch: 'Has a tax number that the IRS doesn’t know.' }),
  steps: [ssnStep(FlowNames.UsGatherSsn)],
});

/**
 * Shares its step titles with the two flows for higher limits, but asks for four types of document
 * where those ask for one.
 */
export const missingDocuments = defineFlow({
  name: FlowNames.EURowIntermediate,
  ...BLOCKING,
  ...givenIn({
    missingDocuments: 'Was verified under older rules, and has to show all documents.',
  }),
  steps: documentSteps('Identity', 'IDVerification', 'Residence', 'ProofOfSourceOfFunds'),
});

/**
 * The phone step has to come before the autofill: the context of `vouchedByPlaid` reads
 * `answers.phone`, which would be undefined without it.
 */
export const plaidAutofill = defineFlow({
  name: 'pii_with_plaid',
  ...APPLICATION,
  ...givenIn({ plaidAutofill: 'Has their personal data to give, and may take it from Plaid.' }),
  steps: [
    acknowledgement('pii_with_plaid_intro', 'plaid_started'),
    {
      title: 'pii_with_plaid_kyc_autofill_phone',
      schema: asks({ phone: { type: 'string', format: 'phone' } }),
    },
    { title: 'pii_with_plaid_kyc_autofill', ...vouchedByPlaid },
  ],
});

// Customers who were verified from records alone, and have lower limits for it

const verifiedInUs = givenIn({
  verifiedWithoutDocuments: 'Has just been verified in the US, without documents.',
});

/**
 * Spreads the same `verifiedInUs` as `higherLimits`, so one situation gives the customer both
 * flows: a notice to acknowledge and an application for more. Changing that table changes who gets
 * either.
 */
export const ndvAcknowledgementUs = defineFlow({
  name: 'ndv_acknowledgement_us',
  ...POSTPONABLE,
  ...verifiedInUs,
  steps: [acknowledgement('ndv_acknowledgement_us', 'ndv_acknowledged')],
});

export const ndvAcknowledgementCanada = defineFlow({
  name: 'ndv_acknowledgement_ca',
  ...POSTPONABLE,
  ...givenIn({
    verifiedWithoutDocumentsInCanada: 'Has just been verified in Canada, without documents.',
  }),
  steps: [acknowledgement('ndv_acknowledgement_ca', 'ndv_acknowledged')],
});

export const higherLimits = defineFlow({
  name: FlowNames.NdvGetHigherLimits,
  ...APPLICATION,
  ...verifiedInUs,
  steps: documentSteps('Identity'),
});

/**
 * Takes the same steps as `higherLimits`, but as a remediation and for another situation: these
 * customers have already reached their limits.
 */
export const higherLimitsRemediation = defineFlow({
  name: FlowNames.NdvGetHigherLimitsRemediation,
  ...POSTPONABLE,
  ...givenIn({ starterLimitsReached: 'Has reached the limits of an account without documents.' }),
  steps: documentSteps('Identity'),
});

export const addressByLocation = defineFlow({
  name: 'gps_location',
  ...POSTPONABLE,
  ...givenIn({ addressByLocation: 'May confirm their address by sharing their location.' }),
  steps: [
    {
      title: 'gps_location',
      schema: asks({ gps_location: position }),
    },
  ],
});

// The identifier that the EU's crypto rules ask for

/** Asked for unless the customer says that they have none. */
const identifierOrNone = (name: string, pattern: string) =>
  asks({
    client_identifier: asks(
      {
        [name]: { type: 'string', pattern, dependsOn: [{ [`no_${name}`]: [{ hasValue: false }] }] },
        [`no_${name}`]: { type: 'boolean' },
      },
      [`no_${name}`],
    ),
  });

/**
 * The pattern checks only the form, 16 letters or digits in either case. There is no way to answer
 * that one has none, unlike in the Spanish flow.
 */
export const italyIdentifier = defineFlow({
  name: FlowNames.ItalyVasp,
  ...POSTPONABLE,
  ...givenIn({ italianIdentifier: 'Is Italian, and has to give their fiscal code.' }),
  steps: [
    {
      title: 'mica_client_identifier_national_id_required_intermediate',
      schema: asks({
        client_identifier: asks({ national_id: { type: 'string', pattern: '^[A-Za-z0-9]{16}$' } }),
      }),
      context: {
        first_alphabetic_eea_nationality_or_other_mobile: 'Italy',
        first_alphabetic_eea_nationality_or_other_id_name_mobile: 'Codice fiscale',
      },
    },
  ],
});

/**
 * Asks for the tax number first and for a passport only if there is none. `12345678Z` fits the
 * first pattern, eight digits and a letter. With `no_national_id` set to true the number is no
 * longer asked for, and the second step follows.
 */
export const spainIdentifier = defineFlow({
  name: FlowNames.MifidClientIdCollection,
  ...POSTPONABLE,
  ...givenIn({ spanishIdentifier: 'Is Spanish, and has to give their tax or passport number.' }),
  steps: [
    {
      title: 'client_identifier_national_id_intermediate_policy_mica',
      schema: identifierOrNone('national_id', '^\\d{8}[A-Za-z]$'),
      context: {
        first_alphabetic_nationality: 'Spain',
        first_alphabetic_nationality_id_name: 'Tax number (NIF)',
        first_alphabetic_nationality_id_description: 'I don’t have a NIF',
      },
    },
    {
      title: 'mica_client_identifier_national_id_passport_intermediate',
      // Reads the answer of the step above, so it has to stay behind it: without a
      // `client_identifier` the property access would throw. An empty number counts as none.
      when: ({ answers }) => !(answers.client_identifier as { national_id?: string }).national_id,
      schema: identifierOrNone('passport', '^[A-Za-z0-9]{6,12}$'),
      context: { first_alphabetic_eea_nationality_or_other_mobile: 'Spain' },
    },
  ],
});
