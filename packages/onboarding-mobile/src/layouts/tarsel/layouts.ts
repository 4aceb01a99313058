/*
 * Builds the Tarsel steps: terms to accept, the identity check, its expiry, refusal, processing
 * and the derivatives notices. Forms go through layout and screen, while most screens that only
 * inform go through notice, which yields a whole schema as well. One notice is kept as a plain
 * object of its parts, so that it can become a step here and an introductory screen among the
 * modal layouts. Importing the texts module runs the definitions that the keys rely on.
 */
import {
  BUTTONS_ONLY,
  body,
  CENTRED,
  field,
  foot,
  illustration,
  inputs,
  keysUnder,
  layout,
  linkButton,
  marginGroup,
  NO_CONTINUE,
  notice,
  noticeScreen,
  notification,
  picture,
  screen,
  text,
  title,
  warningPicture,
} from '../uiSchema';
import './texts';

export const tarselTermsOfServiceUiSchema = layout([
  screen(
    {},
    marginGroup(
      title('tarsel_terms_of_service.Form.title'),
      body('tarsel_terms_of_service.Form.intro'),
    ),
    inputs(
      field('tarsel_migration_user_declaration'),
      field('tarsel_gdpr_user_declaration'),
      body('kycFlows.Form.tarsel_terms_of_service.BottomText', { type: 'caption2' }),
    ),
  ),
]);

/**
 * These keys have a colon after kycFlows where the texts file has a dot, so a search for one
 * spelling misses the other.
 */
export const tarselTerminalFailureUiSchema = notice({
  options: { validateOnContinue: true },
  texts: [
    title('kycFlows:tarsel_terminal_failure.Modal.title'),
    text('kycFlows:tarsel_terminal_failure.Modal.subtitle', { type: 'body2' }),
  ],
});

const expired = keysUnder('kycFlows.Form.tarsel_verification_expired.');

export const tarselVerificationExpired = notice({
  options: { hideOrphans: true, validateOnContinue: true, continueTitle: expired('Button') },
  texts: [
    title(expired('title')),
    notification({
      tone: 'negative',
      title: expired('NotificationTitle'),
      text: expired('NotificationBody'),
    }),
  ],
});

export const tarselVerificationTerms = layout([
  screen(
    {},
    marginGroup(
      title('kycFlows.Form.tarsel_verification_terms.title'),
      text('kycFlows.Form.tarsel_verification_terms.Intro'),
    ),
    inputs(field('web_id_terms_user_declaration')),
  ),
]);

const softFailed = keysUnder(
  'kycFlows.Form.tarsel_derivatives_application_soft_failed_nonprofessional.',
);

export const tarselDerivativesApplicationSoftFailedNonprofessional = notice({
  options: BUTTONS_ONLY,
  picture: warningPicture(),
  texts: [title(softFailed('title')), body(softFailed('paragraph'))],
  actions: [
    linkButton(softFailed('contact'), 'support', { size: 'xl', emphasis: 'medium' }),
    linkButton(softFailed('learnMore'), 'tarselAboutDerivatives', { size: 'xl' }),
  ],
});

const remediation = keysUnder('kycFlows.Form.tarsel_derivatives_remediation.');

/** Shown both as a step and as a modal. */
export const derivativesRemediationNotice = {
  picture: warningPicture(),
  texts: [
    title(remediation('title')),
    body(remediation('paragraph')),
    text(remediation('paragraph2')),
  ],
  actions: [linkButton(remediation('buttonText'), 'verify')],
};

/**
 * noticeScreen gives a node, and layout turns it into the schema that a step needs. Options come
 * after the spread, so they would win over any that the shared notice gained.
 */
export const tarselDerivativesRemediation = layout([
  noticeScreen({ ...derivativesRemediationNotice, options: BUTTONS_ONLY }),
]);

/**
 * Asks for the same declaration as the general Tarsel terms screen, so a change to that field's
 * label has to suit both. The continue title uses a key from the US acknowledgement's group.
 */
export const tarselNewTosBixoConsumer = layout([
  screen(
    { continueTitle: 'kycFlows:ndv_acknowledgement_us:Form:ContinueButton' },
    illustration('$tos_remediation_image', 160),
    marginGroup(
      title('kycFlows.Form.tarsel_new_tos_bixo_consumer.title', { type: 'heading3', ...CENTRED }),
      body('kycFlows.Form.tarsel_new_tos_bixo_consumer.description', CENTRED),
    ),
    foot(field('tarsel_migration_user_declaration')),
  ),
]);

export const tarsel_processing_tsl = notice({
  options: NO_CONTINUE,
  picture: picture('/onboarding/flows/tsl/pending.png', 'Warning Icon', 200),
  texts: [text('kycFlows.Form.tarsel_verification.ProcessingParagraph', CENTRED)],
});
