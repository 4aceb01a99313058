/*
 * Decides whether a customer counts as a professional for derivatives. They tick criteria, accept
 * the terms, send a proof and wait for its review. Too few criteria or a failed review leads to a
 * blocked step that lasts a day and then returns to the step that went wrong.
 */
import { FlowNames, FlowTitles } from '@frontend/kyc-flows/table';
import { APPLICATION, COMPLETED, DAY_MS, defineFlow, givenIn, review } from '../defineFlow';
import { asks, choiceOf, declaration, introduced } from '../form';

const CRITERIA = 'uk_derivatives_eligibility';
const FAILED = 'uk_derivatives_professional_failed';
const LEAST_CRITERIA = 2;

const criteria = choiceOf({
  trades: 'I’ve made 10 large trades in each of the last four quarters',
  portfolio: 'My portfolio is worth over €500,000',
  career: 'I’ve worked in finance for at least a year',
});

/**
 * A box nested in an object of its own, unlike `terms_of_service`, which is the bare box.
 */
const confirmation = asks({ accepted: declaration });

/** In the UK, derivatives are for professional clients only. */
export const ukDerivatives = defineFlow({
  name: FlowNames.UkDerivativesIndividual,
  ...APPLICATION,
  ...givenIn({ ukDerivatives: 'Has to qualify as a professional for derivatives in the UK.' }),
  steps: [
    {
      title: CRITERIA,
      ui: introduced('Your experience', 'Choose all that are true. We’ll ask for proof.'),
      schema: asks({ criteria: { type: 'array', title: '', items: criteria } }),
      // Becomes true after any step back, such as the one from the blocked status below.
      context: ({ retakes }) => ({ is_retake: retakes > 0 }),
    },
    {
      title: 'uk_derivatives_eligibility_status',
      // The set counts a repeated criterion once: `trades` twice has size 1 and is blocked,
      // `trades` and `career` have size 2 and pass.
      when: ({ answers }) => new Set(answers.criteria as string[]).size < LEAST_CRITERIA,
      status: 'blocked',
      waitMs: DAY_MS,
      next: CRITERIA,
    },
    {
      title: 'uk_derivatives_terms_of_service',
      schema: asks({
        uk_derivatives_elective_professional_categorisation: confirmation,
        uk_derivatives_accuracy_confirmation: confirmation,
        uk_derivatives_lose_protection: confirmation,
        terms_of_service: declaration,
      }),
    },
    { title: FlowTitles.IntermediateDocuments, documents: ['ProofOfSourceOfFunds'] },
    {
      ...review('uk_derivatives_professional_documents_pending'),
      next: COMPLETED,
      rejected: FAILED,
    },
    { title: FAILED, status: 'blocked', waitMs: DAY_MS, next: FlowTitles.IntermediateDocuments },
  ],
});
