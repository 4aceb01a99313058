/*
 * Gives the English wording of the Tarsel steps, including the labels of their declaration fields.
 * The layouts name such a field without passing a label; its words stand here under the field's
 * own name, with the ending label. Link targets are short names such as support or termsTarsel,
 * not addresses, and the doubled braces around APP_TITLE mark a value to be put in later.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * The field tarsel_migration_user_declaration is asked for on two screens, the general terms and
 * the Bixo welcome, so its label has to make sense on both. The target termsTarsel serves the
 * account terms and the identity check's terms alike, so pointing that name elsewhere moves the
 * two links together. Some layouts write a key with colons, as in
 * kycFlows:ndv_acknowledgement_us:Form:ContinueButton for the dotted entry here; when a part is
 * renamed, both spellings have to follow.
 */
export const tarselTexts = defineTexts({
  'tarsel_terms_of_service.Form.title': 'Accept Tarsel’s terms',
  'tarsel_terms_of_service.Form.intro':
    'We need your agreement to both points before we can move your account.',
  'kycFlows.Form.tarsel_terms_of_service.BottomText':
    'If you’d rather not move, <Link href="support">contact support</Link> and we’ll help you withdraw your funds.',
  'kycFlows.Form.tarsel_migration_user_declaration.label':
    'I agree to my account moving to Tarsel, and accept its <Link href="termsTarsel">Terms of Service</Link>.',
  'kycFlows.Form.tarsel_gdpr_user_declaration.label':
    'I agree to my personal data being passed to Tarsel, as its <Link href="privacyTarsel">Privacy Notice</Link> describes.',

  'kycFlows.tarsel_terminal_failure.Modal.title': 'We couldn’t verify you',
  'kycFlows.tarsel_terminal_failure.Modal.subtitle':
    'Tarsel can’t offer you an account, so you can no longer trade or deposit. Your funds are still yours. <Link href="support">Contact support</Link> and we’ll help you withdraw them.',
  'tarsel_terminal_failure.Modal.buttonText': 'I understand',

  'kycFlows.Form.tarsel_verification_expired.title': 'Verify your identity again',
  'kycFlows.Form.tarsel_verification_expired.NotificationTitle': 'Your verification has expired',
  'kycFlows.Form.tarsel_verification_expired.NotificationBody':
    'It wasn’t finished in time. Have your ID ready and start again.',
  'kycFlows.Form.tarsel_verification_expired.Button': 'Start again',

  'kycFlows.Form.tarsel_verification_terms.title': 'Your identity check',
  'kycFlows.Form.tarsel_verification_terms.Intro':
    'A verification partner checks your identity on Tarsel’s behalf. We pass on only the details it needs to do so.',
  'kycFlows.Form.web_id_terms_user_declaration.label':
    'I accept the <Link href="termsTarsel">terms of the identity check</Link>, and agree to my details being shared for it.',
  'kycFlows.Form.tarsel_verification.ProcessingParagraph':
    'We’re checking your details. You can wait here or come back later.',

  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.title':
    'Derivatives aren’t available to you yet',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.paragraph':
    'Tarsel offers derivatives to professional clients only, and your answers don’t meet the criteria. Tell us if your situation changes.',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.contact':
    'Contact support',
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.learnMore':
    'Learn about derivatives',

  'kycFlows.Form.tarsel_derivatives_remediation.title': 'Keep trading derivatives',
  'kycFlows.Form.tarsel_derivatives_remediation.paragraph':
    'Tarsel has to confirm that you qualify as a professional client before you open new positions.',
  'kycFlows.Form.tarsel_derivatives_remediation.paragraph2': 'You’ll finish this on our website.',
  'kycFlows.Form.tarsel_derivatives_remediation.buttonText': 'Start verification',

  'kycFlows.Form.tarsel_new_tos_bixo_consumer.title': 'Welcome from Bixo',
  'kycFlows.Form.tarsel_new_tos_bixo_consumer.description':
    'Your Bixo account is moving to {{APP_TITLE}}, where Tarsel provides it. Accept the new terms to carry on.',
  'kycFlows.ndv_acknowledgement_us.Form.ContinueButton': 'Continue',
});
