import { FlowNames, FlowTitles } from './flowTable';

/** As much of a flow as tells its kind. */
export type FlowKind = { name?: string; title?: string } | null | undefined;

export const flowNamed =
  (...names: string[]) =>
  (flow: FlowKind): boolean =>
    names.includes(flow?.name ?? '');

export const flowTitled =
  (...titles: string[]) =>
  (flow: FlowKind): boolean =>
    titles.includes(flow?.title ?? '');

export const FlowPredicates = {
  /** Lifts the limits of a customer who has shown no document yet. */
  isNdvFlow: flowNamed(FlowNames.NdvGetHigherLimits, FlowNames.NdvGetHigherLimitsRemediation),
  isEquitiesTraderOnboardingFlow: flowNamed(FlowNames.EquitiesOnboarding),
  isEuCryptoBundlesOnboardingFlow: flowNamed(FlowNames.EuCryptoBundles),
  isBermudaFuturesTradersRemediationFlow: flowNamed(FlowNames.BermudaFuturesTraders),
  isBermudaFuturesCorpTradersRemediationFlow: flowNamed(FlowNames.BermudaFuturesCorpTraders),
  isBermudaFuturesDciRemediationFlow: flowNamed(FlowNames.BermudaFuturesDci),
  isProCorporateRemediationFlow: flowNamed(FlowNames.ProCorporate),
  isBermudaFuturesFlowContactSupport: flowTitled(FlowTitles.BermudaContactSupport),
  isQuillmarkFlow: flowNamed(FlowNames.QuillmarkIndividual, FlowNames.QuillmarkEuIndividual),
  isTokenizedEquitiesFlow: flowNamed(FlowNames.TokenizedEquities),
};

/** No remediation prompt offers these: they concern products of other apps. */
export const hiddenRemediationFlows = [
  FlowPredicates.isBermudaFuturesTradersRemediationFlow,
  FlowPredicates.isBermudaFuturesCorpTradersRemediationFlow,
  FlowPredicates.isBermudaFuturesDciRemediationFlow,
  FlowPredicates.isProCorporateRemediationFlow,
];

export const hiddenRemediationFlowsFilter = (flow: FlowKind): boolean =>
  !hiddenRemediationFlows.some((isHidden) => isHidden(flow));

const CLIENT_ASSESSMENTS = [
  [FlowNames.Intermediate, FlowTitles.PostT2],
  [FlowNames.CaAccountAppropriateness, FlowTitles.ClientAssessment],
  [FlowNames.PostT2, FlowTitles.PostT2],
];

export const isClientAssessmentQuestionnaire = (flow: FlowKind): boolean =>
  CLIENT_ASSESSMENTS.some(([name, title]) => flow?.name === name && flow?.title === title);
