/*
 * Defines the flows for customers whose account moves or ends: to BCM, from Nesvar to MUVT, or out
 * of Vintor, besides a demand for documents in Italy and Spain. Most run straight down their list
 * of steps. Only the transfer to MUVT branches, on a yes or no that may be asked twice.
 */
import { FlowNames, SupportedRemediationFlows as Steps } from '@frontend/kyc-flows/table';
import {
  BLOCKING,
  COMPLETED,
  defineFlow,
  givenIn,
  POSTPONABLE,
  REVIEW_MS,
  type Run,
  review,
  type Step,
} from '../defineFlow';
import { asks, choiceOf, declaration } from '../form';

/**
 * Shared by the urgent and the early flow, which differ in name, situation and whether they block.
 * Either answer on privacy leads on to the terms. The last step takes no answers and ends by
 * itself after `REVIEW_MS`, 20 seconds.
 */
const bcmSteps: Step[] = [
  {
    title: 'privacy_consent',
    schema: asks({
      bcm_privacy_consent: choiceOf({
        granted: 'Yes, share my details',
        refused: 'No, I’ll verify again with BCM',
      }),
    }),
  },
  { title: 'terms_of_service', schema: asks({ terms_of_service: declaration }) },
  // BCM takes over the customer's second factors, which asks nothing of them.
  { title: 'nl_be_bcm_migration_remediation_tfa_setup', status: 'processing', waitMs: REVIEW_MS },
];

export const bcmMigration = defineFlow({
  name: FlowNames.NlBeBcmMigration,
  ...BLOCKING,
  ...givenIn({ bcmMigration: 'Lives in the Netherlands or Belgium, and has to move to BCM now.' }),
  steps: bcmSteps,
});

export const bcmMigrationAhead = defineFlow({
  name: FlowNames.NlBeBcmMigrationNonBlocking,
  ...POSTPONABLE,
  ...givenIn({
    bcmMigrationAhead: 'Lives in the Netherlands or Belgium, and has to move to BCM soon.',
  }),
  steps: bcmSteps,
});

export const italySpainDocuments = defineFlow({
  name: FlowNames.PilItalySpainIntermediate,
  ...BLOCKING,
  ...givenIn({ italySpainDocuments: 'Lives in Italy or Spain, and has to show all documents.' }),
  steps: [
    {
      title: Steps.PilItalySpainIntermediate.title,
      documents: ['Identity', 'IDVerification', 'Residence', 'ProofOfSourceOfFunds'],
    },
    review('documents_review'),
  ],
});

/**
 * Its one step is blocked and has neither a wait nor a `next`, so no answer and no passing of time
 * completes it.
 */
export const vintorOffboarding = defineFlow({
  name: FlowNames.VintorOffboardWithdrawal,
  ...BLOCKING,
  ...givenIn({ vintorOffboarding: 'Is no longer served by Vintor, and may only withdraw.' }),
  steps: [{ title: FlowNames.VintorOffboardWithdrawal, status: 'blocked' }],
});

const TRANSFER = 'nesvar_muvt_transfer_declaration';
const ACCEPTED = 'nesvar_muvt_transfer_accepted';

/**
 * Both questions use the same key, so the second answer takes the place of the first.
 */
const transferQuestion = asks({ [TRANSFER]: { type: 'boolean', default: false } });
/**
 * Strict on purpose of the type: a missing answer counts as a no.
 */
const wantsToMove = ({ answers }: Run) => answers[TRANSFER] === true;

/** Whoever declines is asked once more. */
export const muvtTransfer = defineFlow({
  name: 'nesvar_muvt_transfer',
  ...POSTPONABLE,
  ...givenIn({ muvtTransfer: 'Is asked whether their account may move from Nesvar to MUVT.' }),
  steps: [
    {
      title: 'nesvar_muvt_transfer_questionnaire',
      schema: transferQuestion,
      // A yes jumps over the second question. A no gives `undefined`, which means the next step in
      // the list.
      next: (run) => (wantsToMove(run) ? ACCEPTED : undefined),
    },
    {
      title: 'nesvar_muvt_transfer_declined',
      schema: transferQuestion,
      // A second no has to name the end, because the next step in the list is the one for those
      // who accepted.
      next: (run) => (wantsToMove(run) ? ACCEPTED : COMPLETED),
    },
    { title: ACCEPTED, schema: asks({ [TRANSFER]: declaration, terms_of_service: declaration }) },
  ],
});
