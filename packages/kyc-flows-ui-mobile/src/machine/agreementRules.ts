/**
 * Holds rules that depend on a flow's name: which agreements submit on acceptance, and which flows
 * have their own button text.
 */
const AGREEMENT_FLOWS = [
  'bcm_terms_of_service',
  'us_terms_of_service',
  'global_terms_of_service',
  'europe_terms_of_service',
  'terms_of_service',
  'nl_be_bcm_migration_remediation',
  'nl_be_bcm_migration_tos_policy',
  'france_pl_bcm_remediation',
  'acknowledge_staking_risk',
  'acknowledge_staking_risk_us',
];

/**
 * Both the name and the title must be listed, though not as the same entry. A missing one defaults
 * to an empty string and gives false.
 */
export const shouldSubmitOnAgreement = (field: string, flowName = '', flowTitle = ''): boolean =>
  field === 'terms_of_service' &&
  AGREEMENT_FLOWS.includes(flowName) &&
  AGREEMENT_FLOWS.includes(flowTitle);

export function getButtoni18nKey(flowName: string | undefined, index: number): string | undefined {
  // `tarsel_terms_of_service` has its own text at index 0 but not at index 1, where the caller's
  // default applies.
  const hasOwnKey =
    flowName === 'tarsel_terminal_failure' ||
    (flowName === 'tarsel_terms_of_service' && index === 0);
  return hasOwnKey ? `${flowName}.Modal.buttonText` : undefined;
}
