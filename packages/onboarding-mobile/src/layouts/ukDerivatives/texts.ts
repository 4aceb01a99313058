/*
 * Defines the English strings for the UK derivatives screens and for the notices that lead to
 * them. Both the layouts and the guard schemas import this module for its effect, so the table is
 * handed to defineTexts before either builds its data. They refer to the strings by key only. Some
 * entries are web addresses, not wording, put together from SUPPORT_HOST when the module loads.
 */
import { SUPPORT_HOST } from '@frontend/linking';
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Shared by the four 'Link' entries that explain the criteria: blocked, open, opencorp and retake.
 * The one for resubmit_docs leads to the support site itself.
 */
const ARTICLE = `${SUPPORT_HOST}/articles/derivatives-in-the-uk`;

/**
 * Keys under 'Widget.onboarding.' belong to the guard notices, which build them from a state and a
 * suffix: 'retake' gives 'retake.Title', 'retake.CTA' and 'retake.CTA2'. An entry ending in 'Link'
 * is the address for the button whose key it extends, so the two must be renamed together. Buttons
 * that open the flow or use '$ctaPath', such as 'open.CTA', have no such partner.
 * 'docs_pending.Description' appears in the mobile notice only, since the general one shows just
 * the title. The 24 hours named in the refusals are plain wording, and nothing in this table ties
 * them to a real limit.
 */
export const ukDerivativesTexts = defineTexts({
  'kycFlows.Form.uk_derivatives_terms_of_service.title': 'Become a professional client',
  'kycFlows.Form.uk_derivatives_terms_of_service.paragraph1':
    'Professional clients have fewer protections than retail clients. Please read each point before you confirm it.',
  'kycFlows.Form.uk_derivatives_terms_of_service.professional_categorisation':
    'I ask to be treated as an elective professional client.',
  'kycFlows.Form.uk_derivatives_terms_of_service.accuracy_confirmation':
    'What I’ve told you is true, and I’ll report any change.',
  'kycFlows.Form.uk_derivatives_terms_of_service.lose_protection':
    'I understand that I give up retail protections, including limits on leverage, and can lose more than I deposit.',
  'kycFlows.Form.uk_derivatives_terms_of_service.terms_of_service':
    'I have read and accept the <Link>derivatives terms</Link>.',

  'kycFlows.Form.uk_derivatives.professional_elective.tooltip.restriction':
    'In the UK, crypto derivatives may be offered to professional clients only.',
  'kycFlows.Form.uk_derivatives_eligibility_status.pending.title': 'You don’t qualify yet',
  'kycFlows.Form.uk_derivatives_eligibility_status.pending.paragraph':
    'Your answers don’t meet the criteria for a professional client. You can answer again in less than 24 hours.',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.title': 'Documents received',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.paragraph':
    'We’re reviewing them. Come back later for the result.',
  'kycFlows.Form.uk_derivatives.professional_documents.pending.done': 'Done',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.title':
    'We couldn’t confirm that you qualify',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.paragraph':
    'Your documents don’t show that you meet the criteria. You can send others in less than 24 hours.',
  'kycFlows.Form.uk_derivatives.professional_documents.failed.cta': 'I understand',

  'kycFlows.uk_derivatives.Widget.onboarding.blocked.Title':
    'You don’t qualify for derivatives at the moment.',
  'kycFlows.uk_derivatives.Widget.onboarding.blocked.CTA': 'See the criteria',
  'kycFlows.uk_derivatives.Widget.onboarding.blocked.CTALink': ARTICLE,
  'kycFlows.uk_derivatives.Widget.onboarding.open.Title':
    'To trade derivatives in the UK, you need to qualify as a professional client.',
  'kycFlows.uk_derivatives.Widget.onboarding.open.CTA': 'Check if I qualify',
  'kycFlows.uk_derivatives.Widget.onboarding.open.CTA2': 'Learn more',
  'kycFlows.uk_derivatives.Widget.onboarding.open.CTA2Link': ARTICLE,
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.Title':
    'We couldn’t accept your documents. Please send them again.',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.CTA': 'Send documents',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.CTA2': 'Contact support',
  'kycFlows.uk_derivatives.Widget.onboarding.resubmit_docs.CTA2Link': SUPPORT_HOST,
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.Title':
    'To trade derivatives in the UK, your business needs to qualify as a professional client.',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.CTA': 'Apply on the web',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.CTA2': 'Learn more',
  'kycFlows.uk_derivatives.Widget.onboarding.opencorp.CTA2Link': ARTICLE,
  'kycFlows.uk_derivatives.Widget.onboarding.retake.Title':
    'You can take the derivatives assessment again.',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.CTA': 'Try again',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.CTA2': 'Learn more',
  'kycFlows.uk_derivatives.Widget.onboarding.retake.CTA2Link': ARTICLE,
  'kycFlows.uk_derivatives.Widget.onboarding.docs_pending.Title': 'Your documents are in review',
  'kycFlows.uk_derivatives.Widget.onboarding.docs_pending.Description':
    'You can trade derivatives once we’ve accepted them.',
});
