/*
 * Supplies the English words for the introductory screens through one defineTexts call that runs
 * on import. Keys fall into groups by screen, and the layouts pick the parts of a group by the
 * endings of its keys, so an ending matters as much as the group's name. The values are plain
 * strings: the doubled braces around APP_TITLE are a placeholder that nothing in this module fills
 * in.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The two groups that start with kycFlows end their keys in Title and Paragraph, and the others in
 * title and paragraph. Keys are case-sensitive, so making them uniform here breaks the layouts
 * unless both sides change together. The generic and finish_verifying texts are each shown for
 * several flows, so they have to stay free of details that fit just one country.
 */
export const modalTexts = defineTexts({
  'tarsel_remediation.Modal.title': 'Verify your identity with Tarsel',
  'tarsel_remediation.Modal.paragraph':
    'Tarsel now provides your account, and the law requires it to check who you are.',
  'tarsel_remediation.Modal.paragraph2': 'Have your ID ready. It takes a few minutes.',
  'tarsel_terms_of_service.Modal.title': 'Your account is moving to Tarsel',
  'tarsel_terms_of_service.Modal.paragraph':
    'Tarsel will provide {{APP_TITLE}}’s services in your country from now on.',
  'tarsel_terms_of_service.Modal.paragraph2': 'Your balances and history stay as they are.',
  'tarsel_terms_of_service.Modal.buttonText': 'Review the terms',
  'post_t2.Modal.title': 'A few more questions',
  'post_t2.Modal.paragraph': 'Your answers complete your profile, as the law requires of us.',
  'generic.Modal.title': 'Update your details',
  'generic.Modal.paragraph':
    'Rules in your country have changed, and we need a little more from you.',
  'bcm_terms_of_service.Modal.title': 'New terms for France',
  'bcm_terms_of_service.Modal.paragraph':
    'BCM is taking over our services in France. Review and accept its terms to keep using your account.',
  'bcm_terms_of_service.Modal.buttonText': 'Review the terms',
  'bcm_terms_of_service.Modal.button2Text': 'Sign out',
  'france_pl_bcm_remediation.Modal.title': 'Keep your account in France',
  'france_pl_bcm_remediation.Modal.paragraph':
    'French rules require a registered provider to hold your account, so we’re moving it to BCM.',
  'finish_verifying.Modal.title': 'Finish verifying your account',
  'finish_verifying.Modal.paragraph': 'We’re missing some of your documents.',
  'finish_verifying.Modal.paragraph2': 'Have a photo ID and a recent proof of address ready.',
  'finish_verifying.Modal.buttonText': 'Finish verifying',
  'kycFlows.usa_gather_verified_ssn.Modal.Title': 'We need your tax number',
  'kycFlows.usa_gather_verified_ssn.Modal.Paragraph':
    'We couldn’t match the one on file with IRS records, and need it for your tax forms.',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.Title':
    'New terms for the Netherlands and Belgium',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.Paragraph':
    'Review and accept BCM’s terms to keep using your account.',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.CTA': 'Review the terms',
  'kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.CTA2': 'Sign out',
  'ndv_get_higher_limits_remediation.Modal.title': 'Add an ID to raise your limits',
  'ndv_get_higher_limits_remediation.Modal.paragraph':
    'You’ve reached the limits of an account without documents. A photo ID raises them.',
  'ndv_get_higher_limits_remediation.Modal.buttonText': 'Add my ID',
  'fallback_remediation.Modal.title': 'We need more information',
  'fallback_remediation.Modal.paragraph':
    'To keep your account open, please give us a few more details.',
  'fallback_remediation.Modal.buttonText': 'Get started',
});
