/*
 * Defines the English wording of the executor's own screens and joins it with the form texts of
 * the UI package. The submit views and the questionnaire screen import this module without using a
 * name from it, just to have it evaluated, so the call has to stay at the top level. successTexts
 * imports only the type, from which it derives the keys that its tables may use.
 */
import { kycFormTexts } from '@frontend/kyc-flows-ui-mobile';
import { defineTexts } from '@frontend/monorepo-intl-legacy';

/**
 * Views and tables refer to these keys as plain strings, so renaming one means changing its uses
 * as well. Several keys share a wording, such as the five that read 'Done', but each can be
 * reworded without touching the others. The pending subtitle is shown for every known status
 * except 'completed', so its words have to fit all of those outcomes. In the settings lock
 * subtitle, the Link tags enclose the words 'Turn it off', and a new wording needs to keep the
 * pair.
 */
export const executorTexts = defineTexts(
  {
    'ONBOARDING.KYC_FLOW.DONE': 'Done',
    'ONBOARDING.KYC_FLOW.SUCCESS_TITLE': 'You’re all set',
    'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE': 'Thanks. We have everything we need.',
    'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE_PENDING': 'There’s nothing more for you to do right now.',
    'ONBOARDING.KYC_FLOW.SUCCESS_SUBTITLE_VERIFIED':
      'Your identity is verified. Thank you for your patience.',
    'ONBOARDING.KYC_FLOW.UKFINPROM_SUCCESS_TITLE': 'Assessment complete',
    'ONBOARDING.KYC_FLOW.ERROR_TITLE': 'We couldn’t verify your details',
    'ONBOARDING.KYC_FLOW.ERROR_SUBTITLE': 'Contact support and we’ll help you finish.',
    'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.TITLE': 'Your assessment is locked for now',
    'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.SUBTITLE':
      'UK rules ask us to check that you understand the risks of crypto. Until you’ve passed, you can’t trade.',
    'ONBOARDING.KYC_FLOW.QUESTIONNAIRE.BUTTON': 'Continue',
    'contact_support.title': 'We need to talk to you',
    'contact_support.subtitle':
      'We can’t finish this step in the app. Contact support and we’ll help.',
    'contact_support.buttonText': 'Contact support',
    'enable_tfa.title': 'Turn on two-factor authentication',
    'enable_tfa.subtitle': 'Add a second step to your sign-in, then come back here to continue.',
    'enable_tfa.buttonText': 'Set it up',
    'general.Logout': 'Sign out',
    'global_settings_lock.title': 'Your settings are locked',
    'global_settings_lock.subtitle':
      'The global settings lock keeps your details from being changed. <Link>Turn it off</Link> to continue.',
    'global_settings_lock.buttonText': 'How to turn it off',
    'kycFlows.LogOut.Header': 'Sign out to continue',
    'kycFlows.LogOut.Paragraph':
      'Your account is being updated. Sign in again to pick up where you left off.',
    'kycFlows.Form.bermuda_futures_traders.success.title': 'Your futures details are up to date',
    'kycFlows.Form.bermuda_futures_traders.success.CTA': 'Done',
    'kycFlows.Form.latam_individual_tax_id_remediation.success.title': 'Your tax number is saved',
    'kycFlows.Form.mifid_retail_success.title': 'You’re ready to trade',
    'kycFlows.Form.mifid_retail_success.CTA': 'Done',
    'kycFlows.Form.remediation_policy_us_tax_acknowledgement.success.title':
      'Your details are up to date',
    'kycFlows.bvi_refresh.success.title': 'Your account is up to date',
    'kycFlows.bvi_refresh.success.button': 'Done',
    'kycFlows.crypto_bundles_onboarding.success.title': 'Bundles are unlocked',
    'kycFlows.crypto_bundles_onboarding.success.cta': 'Continue',
    'kycFlows.dynamic_liveness.success.title': 'We’ve confirmed it’s you',
    'kycFlows.dynamic_liveness.success.done': 'Done',
    'kycFlows.equities_onboarding.success.title': 'Your stock account is approved',
    'kycFlows.valmere_mifid_derivatives.consumer.success.title': 'Futures are unlocked',
    'kycFlows.valmere_mifid_derivatives.consumer.success.button': 'Continue',
    'quillmark_success.Form.title': 'Your application is complete',
    'quillmark_success.Form.button': 'Continue',
    'tarsel_remediation.Success.title': 'Your account is up to date',
    'tarsel_remediation.Success.note':
      'It can take a few minutes until every feature is open again.',
    'trade_tokenized_equities.success.title': 'Tokenized stocks are unlocked',
    'trade_tokenized_equities.success.button': 'Continue',
  },
  kycFormTexts,
);
