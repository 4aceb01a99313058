/*
 * Declares the flows that concern Tarsel: accepting terms, an identity check, a final refusal and
 * two flows about derivatives. Each is a list of steps passed to `defineFlow` with shared settings
 * spread in. Only the identity check writes its own `givenTo`, because it can begin at two
 * different steps.
 */
import {
  FlowNames,
  FlowTitles,
  SupportedRemediationFlows as Steps,
} from '@frontend/kyc-flows/table';
import { defineSituations } from '../../../core/situations';
import { BLOCKING, defineFlow, givenIn, POSTPONABLE, REVIEW_MS, review } from '../defineFlow';
import { asks, declaration } from '../form';

/**
 * Both the title of a step and the target of a rejection, so the two must stay the same string.
 */
const EXPIRED = 'tarsel_verification_expired';

/**
 * Both boxes have to be ticked in the same submission.
 */
export const tarselTerms = defineFlow({
  name: FlowNames.TarselTermsOfService,
  ...BLOCKING,
  ...givenIn({ tarselTerms: 'Is being moved to Tarsel.' }),
  steps: [
    {
      title: Steps.TarselTermsOfService.title,
      schema: asks({
        tarsel_migration_user_declaration: declaration,
        tarsel_gdpr_user_declaration: declaration,
      }),
    },
  ],
});

/**
 * Takes only the first of the two declarations that `tarselTerms` asks for.
 */
export const bixoTerms = defineFlow({
  name: 'tarsel_new_tos_bixo_consumer',
  ...BLOCKING,
  ...givenIn({ bixoTerms: 'Comes from Bixo, and has to accept Tarsel’s terms.' }),
  steps: [
    {
      title: 'tarsel_new_tos_bixo_consumer',
      schema: asks({ tarsel_migration_user_declaration: declaration }),
    },
  ],
});

const { situations, isIn } = defineSituations({
  tarselVerification: 'Has to have their identity checked by Tarsel.',
  tarselExpired: 'Began Tarsel’s identity check, and let it expire.',
});

/**
 * The expired step comes first and leads on to the check. A rejection during processing returns
 * there.
 */
export const tarselVerification = defineFlow({
  name: FlowNames.TarselRemediation,
  ...BLOCKING,
  situations,
  // Expiry is tested first and gives true, which starts at the expired step. Otherwise the title
  // skips that step and starts at the check itself, and a customer in neither situation gets
  // false.
  givenTo: (resident) =>
    isIn(resident, 'tarselExpired') ||
    (isIn(resident, 'tarselVerification') && Steps.TarselVerification.title),
  steps: [
    { title: EXPIRED },
    {
      title: Steps.TarselVerification.title,
      schema: asks({ web_id_terms_user_declaration: declaration }),
    },
    { title: 'tarsel_processing_tsl', status: 'processing', waitMs: REVIEW_MS, rejected: EXPIRED },
  ],
});

/**
 * Blocked and without a wait, so time alone doesn't move a customer past it.
 */
export const tarselFailure = defineFlow({
  name: FlowNames.TarselTerminalFailure,
  ...BLOCKING,
  ...givenIn({ tarselFailure: 'Has been turned down by Tarsel for good.' }),
  steps: [{ title: Steps.TarselTerminalFailure.title, status: 'blocked' }],
});

/** The app sends the customer to the website for it; `passFlowStep` stands in for that. */
export const tarselDerivativesRemediation = defineFlow({
  name: FlowNames.TarselDerivativesRemediation,
  ...POSTPONABLE,
  ...givenIn({
    tarselDerivativesProof: 'Trades derivatives with Tarsel, and has to prove again that they may.',
  }),
  steps: [
    { title: FlowTitles.IntermediateDocuments, documents: ['ProofOfSourceOfFunds'] },
    review('tarsel_derivatives_review'),
  ],
});

/** Also on the website. Here it always ends with a refusal. */
export const tarselDerivativesApplication = defineFlow({
  name: 'tarsel_derivatives_application',
  ...POSTPONABLE,
  ...givenIn({
    tarselDerivatives: 'Has to apply to Tarsel for derivatives, and is no professional.',
  }),
  steps: [
    { title: 'tarsel_derivatives_remediation', status: 'blocked' },
    { title: 'tarsel_derivatives_application_soft_failed_nonprofessional', status: 'blocked' },
  ],
});
