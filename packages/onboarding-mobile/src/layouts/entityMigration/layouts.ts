/*
 * Lays out the steps a customer sees when an account moves to another provider, needs more
 * documents or has to be emptied. Each export is a value built once, as the module loads, from the
 * uiSchema helpers; no customer data is read here. Headings and buttons carry text keys, and the
 * bare import of './texts' runs the module that defines the wording.
 */
import type { ScreenOptions, UiNode } from '@frontend/kyc-flows';
import { allDocumentScreens } from '../identity/layouts';
import { agreement } from '../termsOfService/layouts';
import {
  body,
  button,
  buttons,
  CENTRED,
  field,
  illustration,
  inputs,
  keysUnder,
  layout,
  marginGroup,
  NO_CONTINUE,
  notice,
  noticeScreen,
  picture,
  screen,
  text,
  title,
  warningPicture,
} from '../uiSchema';
import './texts';

const MAIN_BUTTON = { tone: 'primary', fullWidth: true };

const bcm = keysUnder('kycFlows:nl_be_bcm_migration_remediation:');
const BCM_PICTURE = '/onboarding/flows/bcm/tos.png';
const bcmTerms = [title(bcm('terms_of_service:Form:Header')), text(bcm('disclosure'))];

export const nlBeBcmMigrationRemediationPrivacyConsent = layout(
  [
    screen(
      {},
      picture(BCM_PICTURE, 'Privacy Consent', 200),
      marginGroup(
        title(bcm('privacy_consent:Form:Header')),
        text(bcm('privacy_consent:Form:Description')),
      ),
      inputs(field('bcm_privacy_consent'), text(bcm('privacy_consent:Form:MoreInfo'))),
    ),
  ],
  { bcm_privacy_consent: { 'ui:component': 'radio' } },
);

/**
 * The acceptance sentence sits in texts.ts under
 * kycFlows.Form.nl_be_bcm_migration_remediation.label, so this label and that key have to change
 * together.
 */
export const nlBeBcmMigrationRemediationToS = agreement({
  picture: picture(BCM_PICTURE, 'Terms of Service', 200),
  texts: bcmTerms,
  label: 'nl_be_bcm_migration_remediation',
});

export const nlBeBcmMigrationRemediationTfaSetup = notice({
  options: NO_CONTINUE,
  picture: picture(BCM_PICTURE, 'Terms of Service', 254, 285),
  texts: bcmTerms,
});

/**
 * The notice comes first, then the four screens of allDocumentScreens. Its subtitle lists what
 * will be asked for, so a screen added to or dropped from that array needs new wording too.
 */
export const pilItalySpainIntermediateRemediation = layout([
  noticeScreen({
    picture: warningPicture(),
    texts: [
      title('ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_TITLE.GLOBAL_T3_REMEDIATION'),
      text('ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_SUBTITLE.GLOBAL_T3_REMEDIATION'),
    ],
    // Before the last page, "submit" only turns the page.
    actions: [
      button(
        'ONBOARDING.KYC_FLOW.INVESTOR_QUESTIONNAIRE_BUTTON.GET_STARTED',
        'submit',
        MAIN_BUTTON,
      ),
    ],
  }),
  ...allDocumentScreens,
]);

const vintor = keysUnder('vintor_offboard_withdrawal.Modal.');

export const vintorOffboardWithdrawalUiSchema = notice({
  picture: warningPicture(300, 'Vorlan Verification image'),
  texts: [
    title(vintor('title'), CENTRED),
    body(vintor('paragraph'), CENTRED),
    text(vintor('paragraph2'), CENTRED),
  ],
  actions: [button(vintor('buttonText'), 'exit', MAIN_BUTTON)],
});

/**
 * Options are spread last, so a caller can override the blank title and the validation setting.
 * Extra nodes follow the heading in the order given.
 */
const transferScreen = (
  options: ScreenOptions,
  heading: string,
  paragraph: string,
  ...rest: UiNode[]
) =>
  screen(
    { title: '', validateOnContinue: false, ...options },
    illustration('Documents', 160),
    marginGroup(title(heading), body(paragraph)),
    ...rest,
  );

/**
 * Question and confirmation use the same field name and differ only in the label, so renaming the
 * field affects both steps.
 */
const declaration = (label: string) =>
  field('nesvar_muvt_transfer_declaration', { 'ui:component': 'checkbox', label });

/**
 * Two buttons take the place of the continue button: 'back' puts the decision off, and 'submit'
 * sends the answer, where an empty box means declining.
 */
const transferQuestion = () =>
  layout([
    transferScreen(
      { continueTitle: '', ...NO_CONTINUE },
      '{60a4bbe2-f633-4560-8f2f-15be20734fb6}',
      '{7ac0be15-e0ad-4751-8413-4d9279f8a530}',
      inputs(declaration('{b00ffa73-4b7f-4d10-afc0-fc76dae4e227}')),
      buttons(
        button('{457dc496-5464-4356-bad0-0ea13f252263}', 'back'),
        button('{c7eb8118-ce8f-4dc4-b60c-2bd51680cd78}', 'submit', { emphasis: 'medium' }),
      ),
    ),
  ]);

export const nesvarMuvtTransferQuestionnaire = transferQuestion();
export const nesvarMuvtTransferDeclined = transferQuestion();

/**
 * Unlike the question, this step keeps the continue button and gives it its own wording.
 */
export const nesvarMuvtTransferAccepted = layout([
  transferScreen(
    { continueTitle: '{e8ec1f95-fbac-487b-8a81-83b23e13d65e}' },
    '{e10fd963-5839-4617-b933-b76dadb67d30}',
    '{656a9f7d-ff93-4f90-b978-eeb9cb8b8bee}',
    inputs(
      declaration('{ce3d1955-5002-49cd-b10a-53e6e02f77f2}'),
      field('terms_of_service', {
        label: '{65b617f9-9642-4a47-bc77-0077464bee8a}',
        'ui:title': '',
      }),
      text('{cec793c8-87d3-4c16-b367-b31eaf9d3953}'),
    ),
  ),
]);
