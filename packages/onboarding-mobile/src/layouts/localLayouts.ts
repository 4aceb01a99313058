/*
 * Decides what a verification step looks like when the app, not the server, describes it. Schemas
 * built in the neighbouring modules are gathered into a registry by step title, where an entry
 * further down replaces an earlier one with an equal title. An ordered list of conditional layouts
 * covers steps whose title alone can't decide, and a function finds the introductory screen by
 * flow name, then by step title. The tables are built once, when the module loads; the predicates
 * and getModalUiLayout are what look at a particular flow.
 */
import {
  FlowNames,
  FlowTitles,
  flowNamed,
  type KycFlow,
  SupportedRemediationFlows as Steps,
  type UiNode,
  type UiSchema,
} from '@frontend/kyc-flows';
import type { ExperimentName } from '@frontend/statsig';
import * as migration from './entityMigration/layouts';
import * as equities from './equities/layouts';
import * as identity from './identity/layouts';
import * as mifid from './mifid/layouts';
import * as modals from './modal/layouts';
import * as tarsel from './tarsel/layouts';
import * as terms from './termsOfService/layouts';
import { layout } from './uiSchema';
import * as ukDerivatives from './ukDerivatives/layouts';
import * as uk from './ukFinProm/layouts';

/** The app's own description of each step that the server doesn't describe, by the step's title. */
export const localLayouts: Record<string, UiSchema | undefined> = {
  acknowledge_staking_risk: layout([terms.acknowledgeStakingRiskModalUiLayout]),
  acknowledge_staking_risk_us: layout([terms.acknowledgeStakingRiskUsModalUiLayout]),
  bermuda_terms_of_service: terms.bermudaTermsOfService,
  bermuda_terms_of_service_new_user: terms.bermudaTermsOfServiceNewUser,
  terms_of_service: terms.termsOfServiceCanadaUiSchema,
  europe_terms_of_service: terms.termsOfServiceEuropeUiSchema,
  global_terms_of_service: terms.termsOfServiceGlobalUiSchema,
  us_terms_of_service: terms.termsOfServiceUsUiSchema,
  bcm_terms_of_service: terms.franceBcmTermsOfServiceUiSchema,

  [Steps.TarselTermsOfService.title]: tarsel.tarselTermsOfServiceUiSchema,
  [Steps.TarselTerminalFailure.title]: tarsel.tarselTerminalFailureUiSchema,
  [Steps.TarselVerification.title]: tarsel.tarselVerificationTerms,
  tarsel_verification_expired: tarsel.tarselVerificationExpired,
  tarsel_derivatives_application_soft_failed_nonprofessional:
    tarsel.tarselDerivativesApplicationSoftFailedNonprofessional,
  tarsel_derivatives_remediation: tarsel.tarselDerivativesRemediation,
  tarsel_new_tos_bixo_consumer: tarsel.tarselNewTosBixoConsumer,
  tarsel_processing_tsl: tarsel.tarsel_processing_tsl,

  [Steps.NewUkFinPromEverydayInvestorDetails.title]: uk.ukFinPromInvestorEverydayDetails,
  [Steps.NewUkFinPromHighNetWorthInvestorDetails.title]:
    uk.ukFinPromInvestorHighNetWorthDetailsRemediation,
  [Steps.NewUkFinPromUnderstandStatement.title]: uk.ukFinPromUnderstandStatement,
  [Steps.NewUkFinPromEverydayAcceptStatement.title]: uk.ukFinPromInvestorAcceptStatementEveryday,
  [Steps.NewUkFinPromHighNetWorthAcceptStatement.title]:
    uk.ukFinPromInvestorAcceptStatementHighNetWorth,
  [Steps.NewUKFinPromRiskAssessmentAcknowledgement.title]: uk.ukFinPromAssessmentRiskAcknowledgment,
  [Steps.NewUKFinPromAssessmentLocked.title]: uk.ukFinPromAssessmentRiskAcknowledgmentLocked,
  [Steps.NewUKFinPromCoolOffAcknowledgement.title]: uk.ukFinPromCoolOffAcknowledgementModal,
  [Steps.NewUkFinPromLogout.title]: uk.ukFinPromLogout,
  uk_finprom_logout_high_risk_remediation: uk.ukFinPromLogoutEverydayRemediation,
  uk_finprom_logout_high_net_worth_remediation: uk.ukFinPromLogoutHighNetWorthRemediation,

  [FlowTitles.IntermediateDocuments]: identity.intermediateDocumentsUiSchema,
  [FlowTitles.PviRemediationDocuments]: identity.pviRemediationDocsUiSchema,
  pii_with_plaid_intro: identity.piiWithPlaidIntro,
  pii_with_plaid_kyc_autofill: identity.piiWithPlaidKycAutofill,
  pii_with_plaid_kyc_autofill_phone: identity.piiWithPlaidKycAutofillPhone,
  pvi_remediation_ssn: identity.pviRemediationSsnUiSchema,
  pvi_remediation_ssn_occupation: identity.pviRemediationSsnOccupationUiSchema,
  pvi_remediation_ssn_occupation_address: identity.pviRemediationSsnOccupationAddressUiSchema,
  usa_gather_verified_ssn: identity.usGatherSSN,
  ndv_acknowledgement_us: identity.ndvAcknowledgementUS,
  ndv_acknowledgement_ca: identity.ndvAcknowledgementCA,
  gps_location: identity.gpsLocation,
  client_identifier_national_id_intermediate_policy_mica:
    identity.clientIdentifierNationalIdIntermediatePolicyMica,
  mica_client_identifier_national_id_required_intermediate:
    identity.micaClientIdentifierNationalIdRequiredIntermediate,
  mica_client_identifier_national_id_passport_intermediate:
    identity.micaClientIdentifierNationalIdPassportIntermediate,

  privacy_consent: migration.nlBeBcmMigrationRemediationPrivacyConsent,
  nl_be_bcm_migration_remediation_tfa_setup: migration.nlBeBcmMigrationRemediationTfaSetup,
  [Steps.PilItalySpainIntermediate.title]: migration.pilItalySpainIntermediateRemediation,
  vintor_offboard_withdrawal: migration.vintorOffboardWithdrawalUiSchema,
  nesvar_muvt_transfer_questionnaire: migration.nesvarMuvtTransferQuestionnaire,
  nesvar_muvt_transfer_accepted: migration.nesvarMuvtTransferAccepted,
  nesvar_muvt_transfer_declined: migration.nesvarMuvtTransferDeclined,

  equities_affiliations: equities.equitiesFinraCategories,
  equities_politician: equities.equitiesFinraPoliticallyExposed,
  equities_finra_docs: equities.equitiesFinraDocs,
  equities_confirm_docs: equities.equitiesConfirmDocs,
  equities_tos: equities.equitiesTOS,
  equities_ineligible: equities.equitiesIneligible,
  equities_pending: equities.equitiesPending,

  mifid_reason_for_different_tax_residence: mifid.mifidReasonForDifferentTaxResidence,
  mifid_ssn: mifid.mifidSSN,
  mifid_tax_certification_acknowledgement: mifid.mifidTaxCertification,
  mifid_classification: mifid.mifidClassification,
  mifid_retail_only_classification: mifid.mifidRetailOnlyClassification,
  mifid_terms_of_service: mifid.mifidRetailTermsOfService,
  mifid_professional_in_review: mifid.mifidProfessionalInReview,
  mifid_retail_margin_24h_lock: mifid.mifidRetailMargin24hlock,
  mifid_retail_derivatives_24h_lock: mifid.mifidRetailDerivatives24hlock,
  mifid_retail_opt_in_rewards_24h_lock: mifid.mifidRetailOptInRewards24hlock,
  mifid_retail_tokenized_equities_24h_lock: mifid.mifidRetailTokenizedEquities24hlock,

  uk_derivatives_terms_of_service: ukDerivatives.ukDerivativesElectiveTosUiSchema,
  uk_derivatives_eligibility_status:
    ukDerivatives.ukDerivativesIndividualEligibilityStatusBlockedUiSchema,
  uk_derivatives_professional_documents_pending:
    ukDerivatives.ukDerivativesProfessionalDocumentsPendingUiSchema,
  uk_derivatives_professional_failed: ukDerivatives.ukDerivativesProfessionalFailedUiSchema,
};

/** Layouts that stand in for a step's usual one in one variant of an experiment. */
export const experimentLayouts: {
  /**
   * Title and variant are plain strings, so a misspelt one still compiles. While the list is
   * empty, it puts no layout in place of another.
   */
  title: string;
  experiment: ExperimentName;
  variant: string;
  uiSchema: UiSchema;
}[] = [];

type Applies = (flow: KycFlow) => boolean;

/**
 * Ties a ready-made schema to one step title and one further test. For example, a flow titled
 * terms_of_service gets the migration layout only if isBcmMigration holds as well; under another
 * name this entry passes it over, and the registry's terms_of_service entry, the Canadian one, is
 * left to serve it. Flows that match share the same schema object, so it mustn't be changed in
 * place.
 */
const variant = (title: string, holds: Applies, uiSchema: UiSchema) => ({
  // The title is compared first, so the further test runs only for flows at the right step.
  applies: (flow: KycFlow) => flow.title === title && holds(flow),
  uiSchema,
});

/**
 * Three steps have a layout of their own in this flow, while the same titles in other flows keep
 * the registry's. The high-net-worth details step isn't among them, because the registry already
 * gives it the remediation layout whatever the flow.
 */
const isUkRemediation = flowNamed(FlowNames.UkFinPromRemediation);
/**
 * These flows can share the title terms_of_service with the Canadian terms, so the flow name has
 * to tell them apart. A further migration flow whose terms step has that title must be added here,
 * or it falls through to the Canadian layout.
 */
const isBcmMigration = flowNamed(
  FlowNames.NlBeBcmMigration,
  FlowNames.NlBeBcmMigrationNonBlocking,
  FlowNames.NlBeBcmMigrationTosPolicy,
);
/**
 * Anything but 'open' counts as waiting, a missing or newly added status included. Two things
 * depend on this: the cool-off step then shows the locked screen, the same schema that the
 * registry gives for the locked assessment, and getModalUiLayout returns nothing. Narrowing the
 * test changes both.
 */
const isWaiting: Applies = ({ status }) => status !== 'open';

/** Layouts that more than the title chooses. The first that applies goes before the registry. */
export const conditionalLayouts = [
  variant('terms_of_service', isBcmMigration, migration.nlBeBcmMigrationRemediationToS),
  variant(
    Steps.NewUkFinPromEverydayInvestorDetails.title,
    isUkRemediation,
    uk.ukFinPromInvestorEverydayDetailsRemediation,
  ),
  variant(
    Steps.NewUkFinPromUnderstandStatement.title,
    isUkRemediation,
    uk.ukFinPromUnderstandStatementRemediation,
  ),
  variant(
    Steps.NewUkFinPromHighNetWorthAcceptStatement.title,
    isUkRemediation,
    uk.ukFinPromInvestorAcceptStatementHighNetWorthRemediation,
  ),
  variant(
    Steps.NewUKFinPromCoolOffAcknowledgement.title,
    isWaiting,
    uk.ukFinPromAssessmentRiskAcknowledgmentLocked,
  ),
];

/**
 * Keyed by flow name, so the introduction is the same whichever step the flow has reached. Four
 * intermediate flows share the finish-verifying screen, and the Italian and Spanish flows the
 * generic one, so an edit to either layout reaches all of its flows. A name without an entry is no
 * error: the lookup gives undefined and the search goes on by title.
 */
const modalsByName: Record<string, UiNode | undefined> = {
  [FlowNames.BcmTermsOfService]: modals.franceBcmTermsOfServiceModalUiLayout,
  [FlowNames.EURowIntermediate]: modals.finishVerifyingModalUiLayout,
  [FlowNames.EURowVoluntaryIntermediate]: modals.finishVerifyingModalUiLayout,
  [FlowNames.FranceBcmRemediation]: modals.franceVaspModalUiLayout,
  [FlowNames.ItalyVasp]: modals.genericModalUiLayout,
  [FlowNames.NdvGetHigherLimitsRemediation]: modals.ndvGetHigherLimitsRemediationModalUiLayout,
  [FlowNames.NlBeBcmMigrationTosPolicy]: modals.nlBeBcmMigrationTosPolicyUiLayout,
  [FlowNames.PostT2]: modals.postT2ModalUiLayout,
  [FlowNames.RowIntermediate]: modals.finishVerifyingModalUiLayout,
  [FlowNames.SpainVasp]: modals.genericModalUiLayout,
  [FlowNames.TarselTermsOfService]: modals.tarselTermsOfServiceModalUiLayout,
  [FlowNames.UsGatherSsn]: modals.usGatherSSNModalUiLayout,
  [FlowNames.USIntermediate]: modals.finishVerifyingModalUiLayout,
  [FlowNames.TarselDerivativesRemediation]: modals.tarselDerivativesRemediationModalUiLayout,
};

/** For flows of several steps, of which only one is to be introduced. */
const modalsByTitle: Record<string, UiNode | undefined> = {
  [FlowTitles.PviRemediationDocuments]: modals.moreInfoNeededModalUiLayout,
  [Steps.TarselVerification.title]: modals.tarselRemediationModalUiLayout,
};

/** The screen that opens a local layout. Whoever waits, or is between two documents, has seen it. */
export function getModalUiLayout(flow: KycFlow): UiNode | undefined {
  // A flow may have no next step, or one without document checks. The empty list then makes the
  // pending test below false instead of letting it throw.
  const documents = flow.next?.document_verifications?.verifications ?? [];
  // One pending document is enough, even in an open flow: with two documents, one pending and one
  // not, no introduction is returned. The check comes before the lookups, so it holds for flows
  // found by name and by title alike.
  if (isWaiting(flow) || documents.some(({ status }) => status === 'pending')) return undefined;
  // The name wins over the title, so a flow listed by name gets that screen even if its current
  // title has an entry too. An undefined result means that there is nothing to introduce.
  return modalsByName[flow.name] ?? modalsByTitle[flow.title];
}
