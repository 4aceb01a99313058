/*
 * Answers what kind of KYC flow a given flow is. Most of the predicates are built from lists by
 * flowNamed, which goes by the flow's name, or flowTitled, which goes by its title, and the wider
 * ones join several of these with "or". Some take a flow and others take a loose name and title,
 * which they wrap in an object before asking the same predicates. The predicates hold no state, so
 * they can be called in any order. Kinds may overlap, so a match with one does not rule out
 * another.
 */
import {
  type FlowKind,
  FlowNames,
  FlowPredicates,
  SupportedRemediationFlows as Flows,
  flowNamed,
  flowTitled,
  isFlowToCollectDocs,
} from '@frontend/kyc-flows';

/**
 * Goes by title alone, so it recognises these steps whatever the name of the flow they stand in.
 */
export const isNewUKFinPromCategorisationFlow = flowTitled(
  Flows.NewUkFinPromCategory.title,
  Flows.NewUkFinPromEverydayAcceptStatement.title,
  Flows.NewUkFinPromHighNetWorthAcceptStatement.title,
  Flows.NewUkFinPromEverydayInvestorDetails.title,
  Flows.NewUkFinPromHighNetWorthInvestorDetails.title,
  Flows.NewUkFinPromUnderstandStatement.title,
  Flows.NewUkFinPromLogout.title,
  Flows.NewUKFinPromCategoryRemediationAlternate.title,
);

/**
 * The assessment steps, kept apart from the categorisation titles above because the assessment
 * checks below must accept these and not those.
 */
export const isNewUKFinPromAssessmentQuestionnaireFlow = flowTitled(
  Flows.NewUKFinPromAssessmentLocked.title,
  Flows.NewUKFinPromRiskAssessmentAcknowledgement.title,
  Flows.NewUKFinPromAssessmentQuestionnaire.title,
  Flows.NewUKFinPromAssessmentSummary.title,
  Flows.NewUKFinPromCoolOffAcknowledgement.title,
);

/**
 * Covers onboarding and remediation alike. A caller that has to tell them apart must look at the
 * name itself, as isUKFinPromAssessmentOnboardingFlow does.
 */
const hasUKFinPromName = flowNamed(FlowNames.UkFinPromOnboarding, FlowNames.UkFinPromRemediation);

/** By title too, since the UK's steps may also stand inside another flow. */
export const isUKFinPromFlow = (flow: FlowKind): boolean =>
  hasUKFinPromName(flow) ||
  isNewUKFinPromCategorisationFlow(flow) ||
  isNewUKFinPromAssessmentQuestionnaireFlow(flow);

/**
 * Narrower than isUKFinPromFlow: a flow known only by a categorisation title passes there but not
 * here. Name and title are tested separately, and either one is enough.
 */
export const isUKFinPromAssessmentFlow = (name?: string, title?: string): boolean =>
  hasUKFinPromName({ name }) || isNewUKFinPromAssessmentQuestionnaireFlow({ title });

/**
 * The remediation name is ruled out first, because the assessment check would accept it. So a
 * remediation flow gives false even with a questionnaire title, while a flow of another name, or
 * of none, gives true with that same title.
 */
export const isUKFinPromAssessmentOnboardingFlow = (name?: string, title?: string): boolean =>
  name !== FlowNames.UkFinPromRemediation && isUKFinPromAssessmentFlow(name, title);

/**
 * Some of these flows are told by name and others by title, hence two lists. A new one belongs in
 * the list for the field that identifies it.
 */
const hasTarselName = flowNamed(
  Flows.TarselTerminalFailure.name,
  Flows.TarselTermsOfService.name,
  FlowNames.TarselRemediation,
);
const hasTarselTitle = flowTitled(
  Flows.TarselDocuments.title,
  Flows.TarselVerification.title,
  Flows.TarselFinancialInfo.title,
  Flows.TarselProductUsage.title,
  Flows.TarselPii.title,
);
/**
 * Either list is enough, so a flow with an unlisted name still counts when its title is listed.
 */
export const isTarselFlow = (flow: FlowKind): boolean =>
  hasTarselName(flow) || hasTarselTitle(flow);

/**
 * Compares names, although the entries come from the same table whose titles are used further up.
 */
export const isGlobalT3RemediationFlow = flowNamed(
  Flows.EURowIntermediate.name,
  Flows.USIntermediate.name,
  Flows.EURowVoluntaryIntermediate.name,
  Flows.PilItalySpainIntermediate.name,
  Flows.RowIntermediate.name,
);

/**
 * One name for each regional version of the terms. Terms flows with other names, such as
 * TarselTermsOfService, are not covered by this list.
 */
export const isLegalFlow = flowNamed(
  FlowNames.CanadaTermsOfService,
  FlowNames.EuropeTermsOfService,
  FlowNames.GlobalTermsOfService,
  FlowNames.UsTermsOfService,
);

/**
 * Takes a bare title and wraps it as a flow. The default lets callers pass an undefined title, so
 * isFlowToCollectDocs is still handed a string.
 */
export const isDocumentsFlow = (title = ''): boolean => isFlowToCollectDocs({ title });

export const isAcknowledgeIncidentRemediationFlow = flowNamed(FlowNames.AcknowledgeIncident);
/**
 * Matches the non-blocking migration only; other BCM flows need a check of their own.
 */
export const isBcmNonBlockingFlow = flowNamed(FlowNames.NlBeBcmMigrationNonBlocking);
/**
 * The flow behind this predicate is called PviRemediation, which is the name to search for
 * elsewhere.
 */
export const isIdentificationRemediationFlow = flowNamed(FlowNames.PviRemediation);
export const isItalyVaspRemediationFlow = flowNamed(FlowNames.ItalyVasp);
export const isLatAmIndividualTaxIdRemediationFlow = flowNamed(FlowNames.LatAmIndividualTaxId);
/**
 * A flow that passes here also passes isMifidOnboardingFlow below, so code that treats derivatives
 * specially has to ask this one first.
 */
export const isMifidDerivativesOnboardingFlow = flowNamed(FlowNames.MifidDerivatives);
/**
 * The wider check: derivatives or unified equities.
 */
export const isMifidOnboardingFlow = flowNamed(
  FlowNames.MifidDerivatives,
  FlowNames.MifidUnifiedEquities,
);
export const isNDVGetHigherLimitsRemediationFlow = flowNamed(
  FlowNames.NdvGetHigherLimitsRemediation,
);
export const isSpainVaspFlow = flowNamed(FlowNames.SpainVasp);
export const isSynergy4bOnboardingFlow = flowNamed(FlowNames.Synergy4b);
export const isUSGatherSSNRemediationFlow = flowNamed(FlowNames.UsGatherSsn);
export const isVintorFlow = flowNamed(FlowNames.VintorRemediation);
export const isVintorOffboardWithdrawal = flowNamed(FlowNames.VintorOffboardWithdrawal);

/**
 * Passed on from the shared package so that callers find them beside the others. The last one is
 * renamed on the way: isEuCryptoBundlesOnboardingFlow there is isCryptoBundlesOnboardingFlow here.
 */
export const {
  isBermudaFuturesTradersRemediationFlow,
  isEquitiesTraderOnboardingFlow,
  isEuCryptoBundlesOnboardingFlow: isCryptoBundlesOnboardingFlow,
} = FlowPredicates;
