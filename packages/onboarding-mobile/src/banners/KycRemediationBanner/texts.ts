/*
 * Holds the English wording of the remediation banners and the translation hook bound to it. The
 * banners look texts up by key, and the type of this table also limits which keys a banner
 * description may name. Some keys are written out where they are used, while others are put
 * together from a prefix, a name and a suffix, so a plain search for the full key can miss a use.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Renaming a key means changing the code that builds it too. The TARSEL_BANNER keys are completed
 * with FAILED, LOCKED, RESTRICTED or OPEN, and each of these needs both a TITLE and a SUBTITLE.
 * They have no button text, since those banners share BANNER_BUTTON. The {{country}} placeholder
 * must keep its name, because the caller passes a value called `country`. YOUR_COUNTRY stands in
 * for it at the start of the sentence, hence its capital: “Your country: local rules require a few
 * more details from you”.
 */
export const remediationTexts = defineTexts({
  'kycFlows.acknowledge_incident.Banner.Button': 'Read the notice',
  'kycFlows.acknowledge_incident.Banner.Paragraph':
    'Something has happened that concerns your account. Please read what it means for you.',
  'kycFlows.acknowledge_incident.Banner.Title': 'An important notice about your account',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Button': 'Add tax ID',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Paragraph':
    'Local rules require us to hold your tax identification number.',
  'kycFlows.latam_individual_tax_id_remediation.Banner.Title': 'Add your tax ID',
  'ndv_get_higher_limits_remediation.Modal.buttonText': 'Add my ID',
  'ndv_get_higher_limits_remediation.Modal.paragraph':
    'You’ve reached the limits of an account without documents. A photo ID raises them.',
  'ndv_get_higher_limits_remediation.Modal.title': 'Add an ID to raise your limits',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.BODY':
    'Confirm your details to go on using your account.',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.DOCUMENTS_BODY':
    'Send us your documents to go on using your account.',
  'ONBOARDING.IDENTITY_REMEDIATION_REQUIRED.REVAMPED_TITLE': 'We need to confirm it’s you',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.CTA': 'Review the terms',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.PARAGRAPH':
    'Read and accept them to go on using your account.',
  'ONBOARDING.KYC_FLOW.FLOW.GLOBAL_TERMS_OF_SERVICE.BANNER.TITLE': 'We’ve updated our terms',
  'ONBOARDING.KYC_FLOW.FLOW.NL_BE_BCM_MIGRATION_REMEDIATION_NON_BLOCKING.BANNER.PARAGRAPH':
    'For now, you can go on as usual.',
  'ONBOARDING.KYC_FLOW.FLOW.NL_BE_BCM_MIGRATION_REMEDIATION_NON_BLOCKING.BANNER.TITLE':
    'Your account is moving to our local company',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.BUTTON': 'Review the change',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.SUBTITLE': 'Accept its terms to go on using your account.',
  'ONBOARDING.KYC_FLOW.FRANCE_BCM_BANNER.TITLE': 'A new company serves customers in France',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.FAILED.SUBTITLE': 'See what this means for your assets.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.FAILED.TITLE': 'We couldn’t move your account',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.LOCKED.SUBTITLE':
    'Finish the move to our partner to open it again.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.LOCKED.TITLE': 'Your account is locked',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.OPEN.SUBTITLE':
    'Confirm your details and accept the new terms to keep full access.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.OPEN.TITLE': 'Your account is moving to our partner',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.RESTRICTED.SUBTITLE':
    'Finish the move to our partner to lift the restriction.',
  'ONBOARDING.KYC_FLOW.TARSEL_BANNER.RESTRICTED.TITLE': 'Your account is restricted',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.BUTTON': 'Confirm SSN',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.SUBTITLE':
    'US tax rules require us to hold it. It takes a minute.',
  'ONBOARDING.KYC_FLOW.US_GATHER_SSN_BANNER.TITLE': 'Confirm your Social Security number',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.BUTTON': 'Get started',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.SUBTITLE': 'Confirm your details to go on trading.',
  'ONBOARDING.KYC_FLOW.VINTOR_BANNER.TITLE': 'Finish moving your Vintor account',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.BUTTON': 'Learn more',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.SUBTITLE':
    'We can no longer serve this account. You can still withdraw all that it holds.',
  'ONBOARDING.KYC_FLOW.VINTOR_OFFBOARD_WITHDRAWAL_BANNER.TITLE': 'Withdraw your assets',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.BANNER_BUTTON': 'Continue',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.BANNER_TEXT':
    '{{country}}: local rules require a few more details from you',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.GLOBAL_T3_REMEDIATION_BANNER_TEXT':
    'Verify your identity with your documents to keep full access',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.ITALY_VASP_REMEDIATION_BANNER_TEXT':
    'Italy’s rules require a few more details from you',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.SPAIN_VASP_REMEDIATION_BANNER_TEXT':
    'Spain’s rules require a few more details from you',
  'ONBOARDING.REMEDIATION_QUESTIONNAIRE.YOUR_COUNTRY': 'Your country',
});
/**
 * Banners in this folder take `t` from here and not from the `texts` module one folder up, which
 * serves other banners. A key used with this hook therefore has to be added to the table above.
 */
export const { useTranslation } = remediationTexts;
