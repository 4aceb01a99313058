/*
 * Builds the screens of the UK professional client application: the terms to confirm, two refusals
 * and the wait for a document review. The last three share one helper, which puts the UK
 * restriction above a single exit button.
 */
import type { UiNode } from '@frontend/kyc-flows';
import {
  body,
  button,
  CENTRED,
  field,
  group,
  illustration,
  inputs,
  keysUnder,
  layout,
  marginGroup,
  nestedField,
  notice,
  screen,
  title,
} from '../uiSchema';
import './texts';

/**
 * The label has a dot in it, and its text has no '.label' ending: 'accuracy_confirmation' leads to
 * 'kycFlows.Form.uk_derivatives_terms_of_service.accuracy_confirmation'.
 */
const checkbox = (name: string) => ({
  'ui:component': 'checkbox',
  'ui:label': `uk_derivatives_terms_of_service.${name}`,
});

/**
 * These answers are objects with an accepted field inside, so the checkbox is set in the nested
 * schema. terms_of_service is a plain field, and is set in the outer one.
 */
const confirmation = (name: string, label: string) =>
  group({}, nestedField(name, [field('accepted')], { accepted: checkbox(label) }));

export const ukDerivativesElectiveTosUiSchema = layout(
  [
    screen(
      { title: '' },
      marginGroup(
        title('kycFlows:Form:uk_derivatives_terms_of_service:title', { type: 'heading3' }),
        body('kycFlows:Form:uk_derivatives_terms_of_service:paragraph1'),
      ),
      inputs(
        confirmation(
          'uk_derivatives_elective_professional_categorisation',
          'professional_categorisation',
        ),
        confirmation('uk_derivatives_accuracy_confirmation', 'accuracy_confirmation'),
        confirmation('uk_derivatives_lose_protection', 'lose_protection'),
        field('terms_of_service'),
      ),
    ),
  ],
  { terms_of_service: checkbox('terms_of_service') },
);

/**
 * Because actions are passed, noticeScreen hides the continue button, and exit is the only button
 * left.
 */
const state = (top: UiNode, texts: UiNode[], exit: UiNode) =>
  notice({
    options: { title: '' },
    picture: top,
    texts,
    actions: [
      body('kycFlows:Form:uk_derivatives:professional_elective:tooltip:restriction', {
        type: 'body3',
      }),
      exit,
    ],
  });

/**
 * The prefix must end with its separator. The button's key is fixed, so both refusals share the
 * wording 'I understand'.
 */
const refusal = (prefix: string) =>
  state(
    illustration('Warning', 200, { alt: 'UK Derivatives 24H Wait' }),
    [title(`${prefix}title`, { type: 'heading3' }), body(`${prefix}paragraph`)],
    button('kycFlows.Form.uk_derivatives.professional_documents.failed.cta', 'exit', {
      fullWidth: true,
    }),
  );

/**
 * The keys say pending, but the customer has been turned down for now and may answer again later.
 */
export const ukDerivativesIndividualEligibilityStatusBlockedUiSchema = refusal(
  'kycFlows:Form.uk_derivatives_eligibility_status.pending.',
);

export const ukDerivativesProfessionalFailedUiSchema = refusal(
  'kycFlows:Form.uk_derivatives.professional_documents.failed.',
);

const pending = keysUnder('kycFlows:Form:uk_derivatives.professional_documents.pending.');

export const ukDerivativesProfessionalDocumentsPendingUiSchema = state(
  illustration('Pending', 200, { alt: 'UK Derivatives Pending' }),
  [title(pending('title'), { type: 'heading2', ...CENTRED }), body(pending('paragraph'), CENTRED)],
  button('kycFlows.Form.uk_derivatives.professional_documents.pending.done', 'exit', {
    tone: 'primary',
    size: 'lg',
  }),
);
