/*
 * Chooses the text keys and the alignment of a flow's success screen. Titles and buttons come from
 * two ordered tables of predicates and keys, in which the first row that applies wins, with a
 * general key as the fallback. The subtitle depends on the status and the flow's name instead.
 * Keys are typed against executorTexts, so a misspelt one does not compile.
 */
import { isPro } from '@frontend/design-system-core';
import { FlowNames, FlowPredicates, flowNamed, type KycFlowStatus } from '@frontend/kyc-flows';
import type { TextKey } from '@frontend/monorepo-intl-legacy';
import {
  isBermudaFuturesTradersRemediationFlow,
  isCryptoBundlesOnboardingFlow,
  isEquitiesTraderOnboardingFlow,
  isLatAmIndividualTaxIdRemediationFlow,
  isMifidDerivativesOnboardingFlow,
  isMifidOnboardingFlow,
  isSynergy4bOnboardingFlow,
  isTarselFlow,
  isUKFinPromAssessmentFlow,
  isUKFinPromAssessmentOnboardingFlow,
} from '../../flowKinds';
import type { executorTexts } from '../texts';

interface Completed {
  app?: string;
  name?: string;
  title?: string;
}

type Key = TextKey<typeof executorTexts>;
type Rows = [applies: (flow: Completed) => boolean, key: Key][];

const { isQuillmarkFlow, isTokenizedEquitiesFlow } = FlowPredicates;
const isLiveness = flowNamed(FlowNames.DynamicLiveness);
const isBviRefresh = flowNamed(FlowNames.BviBermudaRefresh, FlowNames.BviRefresh);
const isTaxRemediation = flowNamed(
  FlowNames.RemediationTaxInfo,
  FlowNames.CorporateTaxCrf,
  FlowNames.MifidClientIdCollection,
  FlowNames.BrazilVerifiedCpf,
);
/**
 * Used by both tables and by the centred list, so a change here moves title, button and alignment
 * together.
 */
const isMifidRetail = (flow: Completed) =>
  isMifidOnboardingFlow(flow) || isSynergy4bOnboardingFlow(flow);

/**
 * Put narrow rows above broad ones. In consumer, valmere_mifid_derivatives stops at its own title;
 * in pro it fails that row's app check and goes on to isMifidRetail, which gives it the retail
 * title.
 */
const TITLES: Rows = [
  [isTaxRemediation, 'kycFlows.Form.remediation_policy_us_tax_acknowledgement.success.title'],
  [isLiveness, 'kycFlows.dynamic_liveness.success.title'],
  [isBermudaFuturesTradersRemediationFlow, 'kycFlows.Form.bermuda_futures_traders.success.title'],
  [isTarselFlow, 'tarsel_remediation.Success.title'],
  [
    ({ name, title }) => isUKFinPromAssessmentFlow(name, title),
    'ONBOARDING.KYC_FLOW.UKFINPROM_SUCCESS_TITLE',
  ],
  [
    (flow) => isMifidDerivativesOnboardingFlow(flow) && flow.app === 'consumer',
    'kycFlows.valmere_mifid_derivatives.consumer.success.title',
  ],
  [isMifidRetail, 'kycFlows.Form.mifid_retail_success.title'],
  [isEquitiesTraderOnboardingFlow, 'kycFlows.equities_onboarding.success.title'],
  [isQuillmarkFlow, 'quillmark_success.Form.title'],
  [
    isLatAmIndividualTaxIdRemediationFlow,
    'kycFlows.Form.latam_individual_tax_id_remediation.success.title',
  ],
  [isTokenizedEquitiesFlow, 'trade_tokenized_equities.success.title'],
  [isCryptoBundlesOnboardingFlow, 'kycFlows.crypto_bundles_onboarding.success.title'],
  [isBviRefresh, 'kycFlows.bvi_refresh.success.title'],
];

/**
 * A flow with its own title may have no row here: tarsel_remediation falls through to the general
 * 'Done'. The UK row gives that same key, yet it still matters, as it keeps later rows from being
 * tried.
 */
const BUTTONS: Rows = [
  [isLiveness, 'kycFlows.dynamic_liveness.success.done'],
  [
    ({ name, title }) => isUKFinPromAssessmentOnboardingFlow(name, title),
    'ONBOARDING.KYC_FLOW.DONE',
  ],
  [isBermudaFuturesTradersRemediationFlow, 'kycFlows.Form.bermuda_futures_traders.success.CTA'],
  [
    ({ app, name }) => name === FlowNames.MifidDerivatives && app === 'consumer',
    'kycFlows.valmere_mifid_derivatives.consumer.success.button',
  ],
  [isMifidRetail, 'kycFlows.Form.mifid_retail_success.CTA'],
  [isQuillmarkFlow, 'quillmark_success.Form.button'],
  [isTokenizedEquitiesFlow, 'trade_tokenized_equities.success.button'],
  [isCryptoBundlesOnboardingFlow, 'kycFlows.crypto_bundles_onboarding.success.cta'],
  [isBviRefresh, 'kycFlows.bvi_refresh.success.button'],
];

/**
 * Gives undefined when no row applies and leaves the fallback to the caller.
 */
const firstOf = (rows: Rows, flow: Completed) => rows.find(([applies]) => applies(flow))?.[1];

export const getTitleTextKey = (app?: string, name?: string, title?: string): Key =>
  firstOf(TITLES, { app, name, title }) ?? 'ONBOARDING.KYC_FLOW.SUCCESS_TITLE';

export const getButtonTextKey = (app?: string, name?: string, title?: string): Key =>
  firstOf(BUTTONS, { app, name, title }) ?? 'ONBOARDING.KYC_FLOW.DONE';

export function getSubtitleTextKey(
  _app?: string,
  status?: KycFlowStatus,
  name?: string,
  _title?: string,
): Key {
  // A missing status counts as completed. With no status, Intermediate gets the verified subtitle
  // and other flows the plain one, while a status other than 'completed' gives the pending
  // subtitle whatever the flow.
  if (status && status !== 'completed') return 'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE_PENDING';
  return name === FlowNames.Intermediate
    ? 'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE_VERIFIED'
    : 'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE';
}

export const getNoteTextKey = (name?: string, title?: string): Key | undefined =>
  isTarselFlow({ name, title }) ? 'tarsel_remediation.Success.note' : undefined;

/**
 * These matter only in pro, since elsewhere nothing is left-aligned. BrazilVerifiedCpf, for
 * example, matches the last entry and so stays centred in pro too.
 */
const ALWAYS_CENTRED = [
  isQuillmarkFlow,
  isTokenizedEquitiesFlow,
  isMifidRetail,
  flowNamed(FlowNames.BrazilVerifiedCpf),
];

export const getIsLeftAligned = (name?: string, title?: string): boolean =>
  isPro && !ALWAYS_CENTRED.some((isCentred) => isCentred({ name, title }));
