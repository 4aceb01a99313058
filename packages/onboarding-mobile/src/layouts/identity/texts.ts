/*
 * Registers the English wording for the identity steps when the module loads. The layouts beside
 * it reach these entries in varying forms: 'kycFlows:Form:pii_with_plaid_intro:title' and
 * 'kycFlows:Form.ssn_or_itin.title' have colons where the keys here have dots. A search for the
 * use of a key should therefore allow for both separators.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Under a field name, pattern and const match JSON Schema keywords and hold the message for a
 * value that fails them: ssn.pattern asks for all nine digits, and
 * assert_country_section_valid.const sends people who moved abroad to support. The _ca ending
 * marks the variants that ndvAcknowledgementCA picks. ES and IT after national_id are country
 * codes, each with that country's format, so eight digits and a letter for Spain. The industry
 * title belongs to the occupation field, which borrows it.
 */
export const identityTexts = defineTexts({
  'kycFlows.Form.pii_with_plaid_intro.title': 'Verify in a minute',
  'kycFlows.Form.pii_with_plaid_intro.label':
    'Plaid can fill in your details for you, so there’s less to type.',
  'kycFlows.Form.pii_with_plaid_intro.disclaimer':
    'By continuing, you agree to Plaid sharing your details with us, as our <Link href="privacy">Privacy Notice</Link> describes.',
  'kycFlows.Form.pii_with_plaid_intro.continue': 'Continue with Plaid',

  'kycFlows.Form.ssn_or_itin.title': 'Your SSN or ITIN',
  'kycFlows.Form.ssn_or_itin.subtitle':
    'US law requires your Social Security number or Individual Taxpayer Identification Number.',
  'kycFlows.Form.ssn_or_itin.subtext': 'Giving it won’t affect your credit score.',
  'kycFlows.Form.ssn_or_itin.placeholder': '000-00-0000',
  'kycFlows.Form.ssn.pattern': 'Enter all nine digits.',
  'kycFlows.Form.occupation.subtitle': 'Choose what comes closest to your work.',
  'kycFlows.Form.industry.title': 'Industry',
  'kycFlows.Form.assert_country_section_valid.label': 'Do you still live in the United States?',
  'kycFlows.Form.assert_country_section_valid.const':
    'If you’ve moved abroad, contact support and we’ll update your account.',

  'kycFlows.usa_gather_verified_ssn.Form.Header': 'Confirm your tax number',
  'kycFlows.usa_gather_verified_ssn.Form.Paragraph':
    'Enter it exactly as it stands on your card or IRS letter.',
  'kycFlows.usa_gather_verified_ssn.Form.Notification':
    'Changed your name, or don’t have a number yet? We can help.',
  'contact_support.buttonText': 'Contact support',

  'kycFlows.ndv_acknowledgement.Modal.title': 'You’re verified',
  'kycFlows.ndv_acknowledgement.Modal.paragraph':
    'Your account has starter limits for now. Add a photo ID whenever you want to raise them.',
  'kycFlows.ndv_acknowledgement.Modal.title_ca': 'Your account is ready',
  'kycFlows.ndv_acknowledgement.Modal.paragraph_ca':
    'We’ve confirmed your identity, with no documents needed. Deposit money to make your first trade.',
  'kycFlows.ndv_acknowledgement.Modal.button': 'Deposit',
  'kycFlows.ndv_acknowledgement.Modal.button2': 'Get higher limits',

  'kycFlows.gps_location.Modal.paragraph':
    'If you’re at home, share your location to confirm your address without a document.',
  'kycFlows.gps_location.Modal.paragraph2': 'We read it once, and don’t track you afterwards.',

  'kycFlows.Form.mica_client_identifier.header': 'Your national identifier',
  'kycFlows.Form.mica_client_identifier.description':
    'EU rules require us to keep it with the records of your orders. Which one we need depends on your nationality.',
  'kycFlows.Form.mica_client_identifier.country': 'Country',
  'kycFlows.Form.mica_client_identifier.passport_number': 'Passport number',
  'kycFlows.Form.mica_client_identifier.no_passport_number': 'I don’t have a passport',
  'kycFlows.Form.client_identifier.national_id.title': 'Number',
  'kycFlows.Form.client_identifier.passport.title': 'Number',
  'kycFlows.Form.national_id.ES': 'Your NIF: eight digits and a letter',
  'kycFlows.Form.national_id.IT': 'Your codice fiscale: 16 letters and digits',
});
