/**
 * The backend's names for its flows, and the titles of their steps, that the app treats specially.
 * Every predicate comes from here, and the development backend builds its flows from the same.
 */
export const FlowNames = {
  AcknowledgeIncident: 'acknowledge_incident',
  AcknowledgeStakingRisk: 'acknowledge_staking_risk',
  AcknowledgeStakingRiskUs: 'acknowledge_staking_risk_us',
  BcmTermsOfService: 'bcm_terms_of_service',
  BermudaFuturesCorpTraders: 'bermuda_futures_corp_traders',
  BermudaFuturesDci: 'bermuda_futures_dci',
  BermudaFuturesTraders: 'bermuda_futures_traders',
  BrazilVerifiedCpf: 'brazil_verified_cpf_remediation',
  BviBermudaRefresh: 'bvi_bermuda_refresh',
  BviRefresh: 'bvi_refresh',
  CaAccountAppropriateness: 'ca_account_appropriateness',
  CanadaTermsOfService: 'terms_of_service',
  CorporateTaxCrf: 'corporate_tax_crf',
  DynamicLiveness: 'dynamic_liveness',
  DynamicLivenessRemediation: 'dynamic_liveness_remediation',
  EquitiesOnboarding: 'equities_onboarding',
  EuCryptoBundles: 'eu_crypto_bundles',
  EuropeTermsOfService: 'europe_terms_of_service',
  EURowIntermediate: 'eu_row_intermediate_remediation',
  EURowVoluntaryIntermediate: 'eu_row_voluntary_intermediate_remediation',
  FranceBcmRemediation: 'france_pl_bcm_remediation',
  GlobalTermsOfService: 'global_terms_of_service',
  /** The verification that every new customer goes through. */
  Intermediate: 'intermediate',
  ItalyVasp: 'italy_vasp_remediation',
  LatAmIndividualTaxId: 'latam_individual_tax_id_remediation',
  MifidClientIdCollection: 'valmere_mifid_holdex_client_id_collection_remediation',
  MifidDerivatives: 'valmere_mifid_derivatives',
  MifidMargin: 'valmere_mifid_margin',
  MifidOptInRewards: 'valmere_mifid_opt_in_rewards',
  MifidUnifiedEquities: 'valmere_mifid_unified_equities',
  NdvGetHigherLimits: 'ndv_get_higher_limits',
  NdvGetHigherLimitsRemediation: 'ndv_get_higher_limits_remediation',
  NlBeBcmMigration: 'nl_be_bcm_migration_remediation',
  NlBeBcmMigrationNonBlocking: 'nl_be_bcm_migration_remediation_non_blocking',
  NlBeBcmMigrationTosPolicy: 'nl_be_bcm_migration_tos_policy',
  PilItalySpainIntermediate: 'pil_italy_spain_intermediate_remediation',
  PostT2: 'post_t2',
  ProCorporate: 'pro_corporate_remediation',
  PviRemediation: 'pvi_remediation',
  QuillmarkEuIndividual: 'quillmark_eu_individual',
  QuillmarkIndividual: 'quillmark_individual',
  RemediationTaxInfo: 'remediation_tax_info',
  RowIntermediate: 'row_intermediate_remediation',
  SpainVasp: 'spain_vasp_remediation',
  Synergy4b: 'synergy_4b_onboarding',
  TarselDerivativesRemediation: 'tarsel_derivatives_remediation',
  TarselRemediation: 'tarsel_remediation',
  TarselTerminalFailure: 'tarsel_terminal_failure',
  TarselTermsOfService: 'tarsel_terms_of_service',
  TokenizedEquities: 'trade_tokenized_equities',
  UkDerivativesCorporate: 'uk_derivatives_corporate',
  UkDerivativesIndividual: 'uk_derivatives_individual',
  UkFinPromOnboarding: 'uk_finprom_onboarding',
  UkFinPromRemediation: 'uk_finprom_remediation',
  UsGatherSsn: 'usa_gather_verified_ssn',
  USIntermediate: 'us_intermediate_remediation',
  UsTermsOfService: 'us_terms_of_service',
  VintorOffboardWithdrawal: 'vintor_offboard_withdrawal',
  VintorRemediation: 'vintor_remediation',
} as const;

export const FlowTitles = {
  BermudaContactSupport: 'bermuda_contact_support',
  ClientAssessment: 'client_assessment',
  IntermediateDocuments: 'intermediate_docs',
  PostT2: 'post_t2',
  PviRemediationDocuments: 'pvi_remediation_docs',
  QuillmarkFailed: 'failed_to_onboard_user_to_quillmark',
  QuillmarkWaiting: 'wait_onboarding',
} as const;

const step = <Name extends string, Title extends string>(name: Name, title: Title) => ({
  name,
  title,
});
const ukStep = <Title extends string>(title: Title) => step(FlowNames.UkFinPromRemediation, title);
const tarselStep = <Title extends string>(title: Title) => step(FlowNames.TarselRemediation, title);
const documentsOf = <Name extends string>(name: Name) =>
  step(name, FlowTitles.IntermediateDocuments);

export const SupportedRemediationFlows = {
  NewUkFinPromCategory: ukStep('uk_finprom_investor_category'),
  NewUkFinPromEverydayAcceptStatement: ukStep('uk_finprom_everyday_investor_accept_statement'),
  NewUkFinPromHighNetWorthAcceptStatement: ukStep(
    'uk_finprom_high_net_worth_investor_accept_statement',
  ),
  NewUkFinPromEverydayInvestorDetails: ukStep('uk_finprom_everyday_investor_details'),
  NewUkFinPromHighNetWorthInvestorDetails: ukStep('uk_finprom_high_net_worth_investor_details'),
  NewUkFinPromUnderstandStatement: ukStep('uk_finprom_investor_understand_statement'),
  NewUkFinPromLogout: ukStep('uk_finprom_logout'),
  NewUKFinPromCategoryRemediationAlternate: ukStep('uk_finprom_investor_category_remediation'),

  NewUKFinPromAssessmentLocked: ukStep('uk_finprom_assessment_risk_acknowledgment_locked'),
  NewUKFinPromRiskAssessmentAcknowledgement: ukStep('uk_finprom_assessment_risk_acknowledgment'),
  NewUKFinPromAssessmentQuestionnaire: ukStep('uk_finprom_assessment_questionnaire'),
  NewUKFinPromAssessmentSummary: ukStep('uk_finprom_assessment_summary'),
  NewUKFinPromCoolOffAcknowledgement: ukStep('uk_finprom_cool_off_acknowledgement'),

  TarselTerminalFailure: step(FlowNames.TarselTerminalFailure, 'tarsel_terminal_failure'),
  TarselTermsOfService: step(FlowNames.TarselTermsOfService, 'tarsel_terms_of_service'),
  TarselDocuments: tarselStep('tarsel_docs'),
  TarselVerification: tarselStep('tarsel_verification_terms'),
  TarselFinancialInfo: tarselStep('tarsel_financial_info'),
  TarselProductUsage: tarselStep('tarsel_product_usage'),
  TarselPii: tarselStep('tarsel_pii'),

  EURowIntermediate: documentsOf(FlowNames.EURowIntermediate),
  USIntermediate: documentsOf(FlowNames.USIntermediate),
  EURowVoluntaryIntermediate: documentsOf(FlowNames.EURowVoluntaryIntermediate),
  PilItalySpainIntermediate: step(
    FlowNames.PilItalySpainIntermediate,
    'pil_italy_spain_intermediate_docs',
  ),
  RowIntermediate: documentsOf(FlowNames.RowIntermediate),
};

/** The flows that each feature asks for. Any other feature asks for the flow of its own name. */
export const FEATURE_FLOWS: Record<string, readonly string[] | undefined> = {
  uk_derivatives: [FlowNames.UkDerivativesIndividual, FlowNames.UkDerivativesCorporate],
  quillmark: [FlowNames.QuillmarkIndividual, FlowNames.QuillmarkEuIndividual],
};

/** They verify the account as a whole, and nobody trades before they are done. */
export const ACCOUNT_FLOWS: readonly string[] = [
  FlowNames.CaAccountAppropriateness,
  FlowNames.Intermediate,
  FlowNames.PostT2,
  FlowNames.UkFinPromOnboarding,
];

/** They open one product each, and are offered where it is. */
export const PRODUCT_FLOWS: readonly string[] = [
  FlowNames.AcknowledgeStakingRisk,
  FlowNames.AcknowledgeStakingRiskUs,
  FlowNames.DynamicLiveness,
  FlowNames.EquitiesOnboarding,
  FlowNames.EuCryptoBundles,
  FlowNames.MifidDerivatives,
  FlowNames.MifidMargin,
  FlowNames.MifidOptInRewards,
  FlowNames.MifidUnifiedEquities,
  FlowNames.NdvGetHigherLimits,
  FlowNames.QuillmarkEuIndividual,
  FlowNames.QuillmarkIndividual,
  FlowNames.Synergy4b,
  FlowNames.TokenizedEquities,
  FlowNames.UkDerivativesCorporate,
  FlowNames.UkDerivativesIndividual,
];

/** The bit that marks each product in the attribute "mifid-product". */
export const KycAttributesData: { 'mifid-status': Record<string, number | undefined> } = {
  'mifid-status': { derivatives: 1, equities: 2, crypto_bundles: 4 },
};

/** The tags of the profile's `access.user_kyc`. */
export const KycTags = {
  CoolOff: 'onboarding-cool-off',
  Equities: 'trade-equities',
  EquitiesBroker: 'trade-equities-alpaca',
  EquitiesLending: 'trade-equities-lending',
  Funding: 'funding',
  NdvWithdrawalLimit: 'ndv-limit-withdrawal',
  Trading: 'trading',
} as const;
