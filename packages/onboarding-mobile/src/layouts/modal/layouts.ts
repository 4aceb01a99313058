/*
 * Builds the introductory screens that come ahead of a flow's form, each as a single node and not
 * as a whole schema. Small helpers fix the shared parts: a warning picture, centred texts, and a
 * continue button with its own title or a pair of link buttons. Everything is assembled once on
 * load, and the bare import of the texts module runs the definitions behind the keys.
 */
import type { UiNode } from '@frontend/kyc-flows';
import { derivativesRemediationNotice } from '../tarsel/layouts';
import {
  body,
  CENTRED,
  keysUnder,
  linkButton,
  noticeScreen,
  picture,
  TITLE_ALIGNED,
  text,
  title,
  warningPicture,
} from '../uiSchema';
import './texts';

// One screen each, which says why a flow is asked for before its form shows.

const plain = (texts: UiNode[], actions?: UiNode[]) =>
  noticeScreen({ picture: warningPicture(), texts, actions });

const centredTexts = (heading: string, paragraph: string) => [
  title(heading, CENTRED),
  body(paragraph, CENTRED),
];

const centred = (prefix: string) => plain(centredTexts(`${prefix}title`, `${prefix}paragraph`));

/**
 * The prefix must have title, paragraph and buttonText entries. The generic and post_t2 groups
 * have no buttonText, so they go through centred, which needs just the first two. The warning
 * picture is used only when no other is passed.
 */
const withOwnButton = (prefix: string, top = warningPicture()) =>
  noticeScreen({
    options: { continueTitle: `${prefix}buttonText` },
    picture: top,
    texts: centredTexts(`${prefix}title`, `${prefix}paragraph`),
  });

const continueOrSignOut = (goOn: string, signOut: string) => [
  linkButton(goOn, 'continue'),
  linkButton(signOut, 'sign-out', { emphasis: 'medium', tone: 'info' }),
];

export const tarselRemediationModalUiLayout = plain([
  title('tarsel_remediation.Modal.title'),
  body('$tarsel_remediation_modal_paragraph'),
  text('tarsel_remediation.Modal.paragraph2'),
]);

/**
 * The notice goes without options here, whereas the step with the same content adds BUTTONS_ONLY.
 */
export const tarselDerivativesRemediationModalUiLayout = noticeScreen(derivativesRemediationNotice);

export const tarselTermsOfServiceModalUiLayout = plain([
  title('$tarsel_terms_of_service_modal_title'),
  body('$tarsel_terms_of_service_modal_paragraph'),
  body('tarsel_terms_of_service.Modal.paragraph2'),
]);

export const postT2ModalUiLayout = centred('post_t2.Modal.');
export const genericModalUiLayout = centred('generic.Modal.');

export const franceBcmTermsOfServiceModalUiLayout = plain(
  [title('bcm_terms_of_service.Modal.title'), body('bcm_terms_of_service.Modal.paragraph')],
  continueOrSignOut(
    'bcm_terms_of_service.Modal.buttonText',
    'bcm_terms_of_service.Modal.button2Text',
  ),
);

export const franceVaspModalUiLayout = plain([
  title('france_pl_bcm_remediation.Modal.title'),
  body('france_pl_bcm_remediation.Modal.paragraph'),
]);

export const finishVerifyingModalUiLayout = noticeScreen({
  options: { continueTitle: 'finish_verifying.Modal.buttonText' },
  picture: warningPicture(),
  texts: [
    title('finish_verifying.Modal.title', TITLE_ALIGNED),
    body('finish_verifying.Modal.paragraph', TITLE_ALIGNED),
    body('finish_verifying.Modal.paragraph2', TITLE_ALIGNED),
  ],
});

/**
 * These keys end in Title and Paragraph with capitals. The centred helper adds lower-case endings
 * and would ask for keys that aren't defined, so the full keys are passed instead.
 */
export const usGatherSSNModalUiLayout = plain(
  centredTexts(
    'kycFlows.usa_gather_verified_ssn.Modal.Title',
    'kycFlows.usa_gather_verified_ssn.Modal.Paragraph',
  ),
);

const policy = keysUnder('kycFlows.nl_be_bcm_migration_tos_policy.terms_of_service.Modal.');

export const nlBeBcmMigrationTosPolicyUiLayout = plain(
  [title(policy('Title')), body(policy('Paragraph'))],
  continueOrSignOut(policy('CTA'), policy('CTA2')),
);

export const ndvGetHigherLimitsRemediationModalUiLayout = withOwnButton(
  'ndv_get_higher_limits_remediation.Modal.',
  picture('$image_idVerification', 'Vorlan ID verification image', 300),
);

export const moreInfoNeededModalUiLayout = withOwnButton('fallback_remediation.Modal.');
