/*
 * Defines the English strings for the terms of service screens in one flat table. The layouts
 * beside it import the module only for its effect, so the table is handed to defineTexts before
 * any of those layouts is built. The two sides are joined by key alone: the layouts hold keys,
 * never the wording, and a key renamed on one side has to be renamed on the other. The exported
 * table itself isn't used by those layouts.
 */
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Keys are written with dots here, while some layouts write colons:
 * 'kycFlows:Form.terms_of_service_us.title' there is 'kycFlows.Form.terms_of_service_us.title'
 * here. Others are put together in code, so a search for the whole key finds only this table: the
 * staking keys are a prefix plus a suffix, and their last part, true or false, comes from a
 * boolean. A field's 'ui:label' is just the middle of its key, as 'france_bcm_tos' is in
 * 'kycFlows.Form.france_bcm_tos.label'. Keep <Link>, its href names and {{APP_TITLE}} as they are
 * when the wording changes, and the \n between bullet points.
 */
export const termsOfServiceTexts = defineTexts({
  'acknowledge_staking_risk.Modal.title': 'Before you stake',
  'acknowledge_staking_risk.Modal.paragraph':
    'Staked assets can be locked for a time, and you can’t sell them while their price moves. Rewards aren’t guaranteed, and a network penalty can cost you part of what you staked.',
  'acknowledge_staking_risk.Modal.ToS':
    'By accepting, you agree to the staking section of our <Link>Terms of Service</Link>.',
  'acknowledge_staking_risk.accepted.options.true': 'I accept the risks',
  'acknowledge_staking_risk.accepted.options.false': 'Decline',
  'acknowledge_staking_risk_us.Modal.title': 'Staking in the United States',
  'acknowledge_staking_risk_us.Modal.paragraph':
    'Staked assets aren’t insured by the FDIC or protected by SIPC. They can be locked for a time, rewards aren’t guaranteed and may be taxable, and a network penalty can cost you part of what you staked.',
  'acknowledge_staking_risk_us.Modal.ToS':
    'By accepting, you agree to the US staking section of our <Link>Terms of Service</Link>.',
  'acknowledge_staking_risk_us.accepted.options.true': 'I accept the risks',
  'acknowledge_staking_risk_us.accepted.options.false': 'Decline',

  'kycFlows.Form.bermuda_terms_of_service.Header': 'Terms of our Bermuda company',
  'kycFlows.Form.bermuda_terms_of_service.Paragraph':
    'Our company in Bermuda provides these services to you. Please read its terms before you continue.',
  'kycFlows.Form.bermuda_terms_of_service.label':
    'I agree to my account moving to the Bermuda company, and accept its <Link>Terms of Service</Link>.',
  'kycFlows.Form.bermuda_terms_of_service_new_user.label':
    'I have read and accept the Bermuda company’s <Link>Terms of Service</Link>.',

  'ONBOARDING.KYC_FLOW.FLOW.TERMS_OF_SERVICE.MODAL.TITLE': 'Our terms for Canada have changed',
  'kycFlows.Form.platform_risk_statement_canada.label':
    'I have read the <Link href="canadaOnboardingToS">Risk Statement</Link>, and understand that I could lose all the money I put into crypto.',
  'kycFlows.Form.terms_of_service.label':
    'I have read and accept the <Link>Terms of Service</Link>.',

  'kycFlows.Form.terms_of_service_europe.title': 'New terms for Europe',
  'kycFlows.Form.terms_of_service_europe.subtitle':
    'We’ve updated our terms to follow the EU’s rules on crypto-assets. They now explain:',
  'kycFlows.Form.terms_of_service_europe.body':
    '• how we keep your assets safe\n• how we carry out your orders\n• how to make a complaint',
  'kycFlows.Form.terms_of_service_europe.footer':
    'By continuing, you accept the <Link href="eeaTerms">Terms of Service</Link> and confirm you’ve read the <Link href="privacy">Privacy Notice</Link>.',
  'kycFlows.Form.terms_of_service_global.title': 'We’ve updated our terms',
  'kycFlows.Form.terms_of_service_global.subtitle':
    'Please take a moment to read them. You need to accept them to keep using {{APP_TITLE}}.',
  'kycFlows.Form.terms_of_service_global.footer':
    'By continuing, you accept the <Link>Terms of Service</Link> and confirm you’ve read the <Link href="privacy">Privacy Notice</Link>.',
  'kycFlows.Form.terms_of_service_us.title': 'New terms for the US',
  'kycFlows.Form.terms_of_service_us.subtitle':
    'Please read the updated <Link>Terms of Service</Link>, including how disputes are resolved. You need to accept them to keep using {{APP_TITLE}}.',

  'bcm_terms_of_service.Form.title': 'Accept the BCM terms',
  'bcm_terms_of_service.Form.intro':
    'Once you accept, BCM provides your account in France. Your balances and history stay as they are.',
  'kycFlows.Form.france_bcm_tos.label':
    'By continuing, you accept BCM’s <Link href="eeaTerms">Terms of Service</Link> and confirm you’ve read its <Link href="privacy">Privacy Notice</Link>.',
});
