/*
 * Registers the English wording for the migration and offboarding steps when the module loads. The
 * layouts beside it refer to these entries by key, so a renamed key has to be changed in both
 * places. They import the module without using entityMigrationTexts, and so rely on the
 * defineTexts call itself.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The layouts write some of these keys in another form. bcm('disclosure') asks for a path with
 * colons where the key here has dots, and '{60a4bbe2-f633-4560-8f2f-15be20734fb6}' has braces
 * there but none here. The href of a Link is a name such as eeaTerms, not an address, and the tags
 * have to survive any rewording. The transfer question tells customers that an empty box declines,
 * so that sentence holds only as long as the checkbox may be left empty.
 */
export const entityMigrationTexts = defineTexts({
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.Header': 'Your data and BCM',
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.Description':
    'BCM now serves our customers in the Netherlands and Belgium. It can reuse the details you’ve already verified with us.',
  'kycFlows.nl_be_bcm_migration_remediation.privacy_consent.Form.MoreInfo':
    'The <Link href="privacy">Privacy Notice</Link> explains how your data is used.',
  'kycFlows.Form.bcm_privacy_consent.title': 'May we share them with BCM?',
  'kycFlows.nl_be_bcm_migration_remediation.terms_of_service.Form.Header':
    'Your account is moving to BCM',
  'kycFlows.nl_be_bcm_migration_remediation.disclosure':
    'BCM’s terms apply from the day your account moves. Your balances and history stay as they are, and you sign in as before.',
  'kycFlows.Form.nl_be_bcm_migration_remediation.label':
    'By continuing, you accept BCM’s <Link href="eeaTerms">Terms of Service</Link>.',

  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_TITLE.GLOBAL_T3_REMEDIATION':
    'We need a few documents',
  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_SUBTITLE.GLOBAL_T3_REMEDIATION':
    'Rules in your country require a photo ID, a photo of your face, proof of your address and proof of where your funds come from.',
  'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_BUTTON.GET_STARTED': 'Get started',

  'vintor_offboard_withdrawal.Modal.title': 'Please withdraw your funds',
  'vintor_offboard_withdrawal.Modal.paragraph':
    'Vintor no longer provides accounts where you live, so you can’t trade or deposit any more.',
  'vintor_offboard_withdrawal.Modal.paragraph2':
    'Your funds are still yours. <Link href="vintorOffBoardingLearnMore">See how to withdraw them</Link>.',
  'vintor_offboard_withdrawal.Modal.buttonText': 'I understand',

  // The question of the transfer from Nesvar to MUVT
  '60a4bbe2-f633-4560-8f2f-15be20734fb6': 'Move your account to MUVT?',
  '7ac0be15-e0ad-4751-8413-4d9279f8a530':
    'MUVT is taking over from Nesvar as the provider of your account. Tick the box to move with your balances, or leave it empty to decline.',
  'b00ffa73-4b7f-4d10-afc0-fc76dae4e227': 'I want my account to move to MUVT.',
  '457dc496-5464-4356-bad0-0ea13f252263': 'Decide later',
  'c7eb8118-ce8f-4dc4-b60c-2bd51680cd78': 'Send my answer',

  // Its confirmation
  'e10fd963-5839-4617-b933-b76dadb67d30': 'Confirm your move',
  '656a9f7d-ff93-4f90-b978-eeb9cb8b8bee':
    'Your balances and history move with you, free of charge.',
  'ce3d1955-5002-49cd-b10a-53e6e02f77f2':
    'I instruct Nesvar to transfer my assets and personal data to MUVT.',
  '65b617f9-9642-4a47-bc77-0077464bee8a':
    'I have read and accept MUVT’s <Link>Terms of Service</Link>.',
  'cec793c8-87d3-4c16-b367-b31eaf9d3953': 'Questions? <Link href="support">Contact support</Link>.',
  'e8ec1f95-fbac-487b-8a81-83b23e13d65e': 'Move my account',
});
