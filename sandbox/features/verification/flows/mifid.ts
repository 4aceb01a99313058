/*
 * Builds the EU questionnaires for derivatives, margin, opt-in rewards and tokenized stocks from
 * one common list: tax residence, classification, a test, a lock after a failed test, and terms.
 * `steps` joins the shared parts to what differs, namely the choice of classifications, the title
 * of the lock and the exam. Later steps read the answers of earlier ones, so the order within the
 * list matters.
 */
import { FlowNames } from '@frontend/kyc-flows/table';
import type { KycChoice } from '@frontend/zweb-internal-handlers';
import {
  APPLICATION,
  COMPLETED,
  DAY_MS,
  defineFlow,
  givenIn,
  type Run,
  review,
  type Step,
} from '../defineFlow';
import {
  asks,
  choiceOf,
  declaration,
  type Exam,
  examSchema,
  hasPassed,
  introduced,
  refuseUnissuedSsn,
  ssn,
} from '../form';

// What the EU's rules on investment services ask before a customer uses a complex product.

const TEST = 'mifid_appropriateness_test';

const RETAIL: KycChoice = {
  const: 'retail',
  title: 'Retail client',
  description: 'The highest level of protection.',
};
const PROFESSIONAL: KycChoice = {
  const: 'professional',
  title: 'Professional client',
  description: 'Fewer protections. We check that you qualify.',
};

/**
 * Decides on two steps, the reason and the tax number. Someone who answers `home` passes over both
 * and goes straight to the certification.
 */
const paysTaxInUs = ({ answers }: Run) => answers.tax_residence === 'US';

const taxSteps: Step[] = [
  {
    title: 'mifid_tax_residence',
    ui: introduced('Where do you pay tax?', 'EU rules require us to ask.'),
    schema: asks({
      tax_residence: {
        ...choiceOf({ home: 'Where I live', US: 'In the United States' }),
        title: '',
      },
    }),
  },
  {
    title: 'mifid_reason_for_different_tax_residence',
    when: paysTaxInUs,
    schema: asks({
      reason_for_different_tax_residence: asks({
        reason: choiceOf({
          citizen: 'I’m a citizen of that country',
          moved: 'I moved recently',
          other: 'Another reason',
        }),
        other_reason: {
          type: 'string',
          title: 'Your reason',
          maxLength: 200,
          dependsOn: [{ reason: [{ hasValue: 'other' }] }],
        },
      }),
    }),
  },
  { title: 'mifid_ssn', when: paysTaxInUs, schema: asks({ ssn }), refuse: refuseUnissuedSsn },
  {
    title: 'mifid_tax_certification_acknowledgement',
    schema: asks({ mifid_tax_certification_acknowledgement: asks({ acknowledged: declaration }) }),
  },
];

/**
 * With a single choice, the form still asks but allows one answer only.
 */
const classificationStep = (title: string, ...oneOf: KycChoice[]): Step => ({
  title,
  schema: asks({ questionnaire: asks({ classification: { type: 'string', oneOf } }) }),
});

/**
 * Nobody can choose `professional` here, so this list needs no review step.
 */
const retailOnly = [classificationStep('mifid_retail_only_classification', RETAIL)];

/**
 * A retail client passes over the review and takes the test. A professional waits for the review:
 * approval completes the flow without test or terms, while a rejection sends them to the test like
 * a retail client.
 */
const retailOrProfessional: Step[] = [
  classificationStep('mifid_classification', RETAIL, PROFESSIONAL),
  {
    ...review('mifid_professional_in_review'),
    // Compares with the constant that the form offers, so the two can't drift apart. The cast
    // relies on the classification step right before it having been answered.
    when: ({ answers }) =>
      (answers.questionnaire as { classification: string }).classification === PROFESSIONAL.const,
    next: COMPLETED,
    rejected: TEST,
  },
];

/**
 * `exam` goes to both the test and the lock, which have to use the same one: the lock checks the
 * answers that the test's schema asked for.
 */
const steps = (classification: Step[], lock: string, exam: Exam): Step[] => [
  ...taxSteps,
  ...classification,
  {
    title: TEST,
    ui: introduced('Is this right for you?', 'Show us that you know how it works.'),
    schema: examSchema(exam),
    // Tells the app that the customer has been here before. Coming back from the lock raises
    // `retakes`, so a first visit with 0 gives false and the visit after it true.
    context: ({ retakes }) => ({ is_retake: retakes > 0 }),
  },
  {
    title: lock,
    // Whoever passes the test skips the lock and reaches the terms. Whoever fails waits a day and
    // is sent back to the test; without that `next`, the wait alone would lead on to the terms.
    when: (run) => !hasPassed(exam, run),
    status: 'blocked',
    context: { retry_unlock_days: 1 },
    waitMs: DAY_MS,
    next: TEST,
  },
  { title: 'mifid_terms_of_service', schema: asks({ terms_of_service: declaration }) },
];

/**
 * The question comes first, then the right answer, then a wrong one. The other exams in these
 * flows keep that order too.
 */
const LEVERAGE: Exam = {
  leverage: ['What does leverage multiply?', 'Gains and losses', 'Only gains'],
};

export const mifidDerivatives = defineFlow({
  name: FlowNames.MifidDerivatives,
  ...APPLICATION,
  ...givenIn({ mifidDerivatives: 'Has the EU’s questions on derivatives to answer.' }),
  grants: { mifidProduct: 'derivatives' },
  steps: steps(retailOrProfessional, 'mifid_retail_derivatives_24h_lock', LEVERAGE),
});

export const mifidMargin = defineFlow({
  name: FlowNames.MifidMargin,
  ...APPLICATION,
  ...givenIn({ mifidMargin: 'Has the EU’s questions on margin trading to answer.' }),
  steps: steps(retailOrProfessional, 'mifid_retail_margin_24h_lock', LEVERAGE),
});

export const mifidOptInRewards = defineFlow({
  name: FlowNames.MifidOptInRewards,
  ...APPLICATION,
  ...givenIn({ mifidOptInRewards: 'Has the EU’s questions on opt-in rewards to answer.' }),
  steps: steps(retailOnly, 'mifid_retail_opt_in_rewards_24h_lock', {
    guarantee: [
      'Are your rewards guaranteed?',
      'No, they can change or stop',
      'Yes, like a bank deposit',
    ],
  }),
});

export const mifidTokenizedStocks = defineFlow({
  name: FlowNames.MifidUnifiedEquities,
  ...APPLICATION,
  ...givenIn({ mifidTokenizedStocks: 'Has the EU’s questions on tokenized stocks to answer.' }),
  grants: { mifidProduct: 'equities' },
  steps: steps(retailOnly, 'mifid_retail_tokenized_equities_24h_lock', {
    ownership: [
      'What do you own with a tokenized stock?',
      'A token that tracks its price',
      'The share, with its vote',
    ],
  }),
});
