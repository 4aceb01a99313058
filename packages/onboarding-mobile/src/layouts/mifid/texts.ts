/*
 * Holds the English wording of the MiFID screens, handed to defineTexts as the module loads. The
 * layouts refer to entries by key, and often build the key from a prefix and a last word, so a
 * search for the whole key can miss the place where it is used. Some entries carry tags that must
 * survive an edit, and the link target is a name, eeaTerms, in place of an address.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * A key can't be renamed here alone. The prefix kycFlows.Form.mifid_classification., for instance,
 * is completed with header and description, so both category groups need both endings. The
 * mifid_retail_pending group serves four locks and therefore must not name one product. Its title
 * says less than 24 hours, which stays true however far into a one-day lock the client comes back.
 */
export const mifidTexts = defineTexts({
  'kycFlows.Form.mifid_reason_for_different_tax_residence.header': 'About your tax residence',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.description':
    'You don’t pay tax in the country where you live. We have to record why.',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.title': 'What’s the reason?',
  'kycFlows.Form.mifid_reason_for_different_tax_residence.other_reason.placeholder':
    'Explain in a few words',

  'kycFlows.Form.mifid_tax_residency_ids.header': 'Your tax number',
  'kycFlows.Form.mifid_tax_residency_ids.country': 'Country',
  'kycFlows.Form.mifid_tax_residency_ids.notification.title': 'Not sure which number?',
  'kycFlows.Form.mifid_tax_residency_ids.notification.text':
    'The OECD lists each country’s tax numbers, and where to find yours.',
  'kycFlows.Form.mifid_tax_residency_ids.notification.buttonText': 'See the list',
  'kycFlows.Form.mifid_ssn.country_united_states': 'United States',
  'kycFlows.Form.mifid_ssn.ssn_title': 'SSN or ITIN',

  'kycFlows.Form.mifid_tax_certification_acknowledgement.header': 'Certify your tax details',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.printed_date_title': 'Date',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.timestamp': '<Today/>',
  'kycFlows.Form.mifid_tax_certification_acknowledgement.acknowledged':
    'I certify that my tax details are true and complete, and will report any change within 30 days. I understand they may be shared with tax authorities.',

  'kycFlows.Form.classification.title': 'Treat me as a',
  'kycFlows.Form.mifid_classification.header': 'Your client category',
  'kycFlows.Form.mifid_classification.description':
    'Your category decides how far EU rules protect you. Most people are retail clients.',
  'kycFlows.Form.mifid_retail_only_classification.header': 'You’ll be a retail client',
  'kycFlows.Form.mifid_retail_only_classification.description':
    'We offer this product to retail clients only, who have the highest level of protection under EU rules.',

  'kycFlows.Form.mifid_terms_of_service.header': 'Terms for retail clients',
  'kycFlows.Form.mifid_terms_of_service.description':
    'These products are complex, and you can lose money quickly. The terms explain the risks, the costs and how we carry out your orders.',
  'kycFlows.Form.mifid_terms_of_service.acknowledged':
    'I have read and accept the <Link href="eeaTerms">terms and risk disclosures</Link>.',

  'kycFlows.Form.mifid_professional_in_review.pending.title': 'We’re reviewing your request',
  'kycFlows.Form.mifid_professional_in_review.pending.description':
    'We’re checking that you qualify as a professional client. Come back later for the result.',
  'kycFlows.Form.mifid_professional_in_review.pending.buttonText': 'Done',

  'kycFlows.Form.mifid_retail_pending.title': 'You can take the test again in less than 24 hours',
  'kycFlows.Form.mifid_retail_pending.description':
    'Your answers suggest this product may not be right for you yet. Read up on how it works, then take the test again.',
  'kycFlows.Form.mifid_retail_pending.learnMore': 'Learn more',
  'kycFlows.Form.mifid_retail_pending.contact': 'Contact support',
});
