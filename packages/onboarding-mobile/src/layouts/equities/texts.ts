/*
 * Registers the English wording for the stock application when the module loads. Headings,
 * paragraphs and button labels are keyed by step, as in kycFlows.Form.equities_pending.CTA, while
 * field texts are keyed by field name and end in title or label. The layouts beside it build many
 * step keys from parts, so searching them for a full key may find nothing.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

export const equitiesTexts = defineTexts({
  'kycFlows.Form.equities_affiliations.Header': 'Do any of these apply?',
  'kycFlows.Form.equities_affiliations.Paragraph':
    'US rules require us to ask before you trade stocks. For most people, none do.',
  'kycFlows.Form.equities_affiliations.DoesNotApply': 'None of these apply',
  'kycFlows.Form.equities_affiliations.cta.Continue': 'Continue',
  'kycFlows.Form.finra_categories.title': 'I or a close family member…',

  'kycFlows.Form.equities_politician.Header': 'Public office',
  'kycFlows.Form.equities_politician.Paragraph':
    'Tell us who holds, or has held, a senior role in politics, the courts or the military.',
  'kycFlows.Form.self_reported_pep.title': 'Have you held such a role yourself?',
  'kycFlows.Form.self_reported_family_pep.title': 'Family members who have',

  'kycFlows.Form.equities_finra_docs.Header': 'A letter from the firm',
  'kycFlows.Form.equities_finra_docs.Paragraph':
    'Because of your link to a broker or an exchange, its compliance team has to approve this account in writing.',
  'kycFlows.Form.equities_finra_docs.NotificationParagraph':
    'The letter must be signed, name you, and be on the firm’s letterhead.',

  'kycFlows.Form.equities_confirm_docs.Header': 'Confirm your identity',
  'kycFlows.Form.equities_confirm_docs.Paragraph':
    'Our broker needs a current photo ID to open your stock account.',

  'kycFlows.Form.equities_tos.Header': 'Review the agreements',
  'kycFlows.Form.equities_tos.Paragraph':
    'Alpaca, our broker, holds your stocks and carries out your orders.',
  'kycFlows.Form.equities_tos.alpaca_agreement':
    'Its <Link href="equities">Customer Agreement</Link> includes a clause that sends disputes to arbitration.',
  'kycFlows.Form.equities_tos.disclosures':
    'The <Link href="equities">disclosures</Link> explain fees, order routing and risks.',
  'kycFlows.Form.equities_tos.vorlan_equities':
    'The <Link href="equities">{{APP_TITLE}} stock terms</Link> cover trading in this app.',
  'kycFlows.Form.equities_tos.fpsl_opt_in':
    'You also join <Link href="equities">fully paid securities lending</Link>. Shares on loan may not be protected by SIPC. You can opt out at any time.',
  'kycFlows.Form.equities_tos.Agree': 'Agree and open account',
  'kycFlows.Form.alpaca_terms_approval.label': 'I have read and accept these agreements.',
  'kycFlows.Form.alpaca_electronic_signature_consent.label':
    'I sign electronically, with the same effect as signing by hand.',

  'kycFlows.Form.equities_ineligible.Header': 'We can’t offer you stocks',
  'kycFlows.Form.equities_ineligible.Paragraph':
    'Our broker can’t open an account for you at this time. The rest of your account isn’t affected.',
  'kycFlows.Form.equities_ineligible.CTA': 'Done',
  'kycFlows.Form.equities_pending.Header': 'Your application is in review',
  'kycFlows.Form.equities_pending.Paragraph': 'You can trade stocks once it’s approved.',
  'kycFlows.Form.equities_pending.CTA': 'Done',
});
