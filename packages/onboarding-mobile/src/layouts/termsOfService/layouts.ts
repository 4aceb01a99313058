/*
 * Builds the screens on which a customer accepts terms: the staking risk question, and the terms
 * for Bermuda, Canada, Europe, the US and France, with a global version. Three helpers hold the
 * shared shapes, and the exports fill in keys, pictures and labels once, when the module loads.
 * The results are plain data: buttons carry an operation and fields a name, and nothing here runs
 * on a tap. Importing ./texts defines the strings that the keys point to.
 */
import type { ScreenOptions, UiNode } from '@frontend/kyc-flows';
import {
  BUTTONS_ONLY,
  body,
  button,
  CENTRED,
  field,
  foot,
  group,
  illustration,
  inputs,
  keysUnder,
  layout,
  marginGroup,
  NO_CONTINUE,
  noticeScreen,
  picture,
  screen,
  TITLE_ALIGNED,
  text,
  title,
  warningPicture,
} from '../uiSchema';
import './texts';

/**
 * The prefix must end in a dot, since keysUnder only joins strings: 'acknowledge_staking_risk.'
 * and 'Modal.title' give 'acknowledge_staking_risk.Modal.title'. The result is a bare screen node,
 * without the 'ui:layout' wrapper that the terms below have.
 */
function stakingRiskScreen(prefix: string) {
  const key = keysUnder(prefix);
  // The boolean becomes part of the key, so answer(false) reads 'accepted.options.false'.
  // Declining submits the step too, with the value false.
  const answer = (accepted: boolean) =>
    button(
      key(`accepted.options.${accepted}`),
      { name: 'set-and-submit', values: { 'staking_risk.accepted': accepted } },
      { size: 'xxl', emphasis: accepted ? 'high' : 'medium' },
    );
  return noticeScreen({
    options: BUTTONS_ONLY,
    picture: illustration('ProStaking', 140),
    texts: [title(key('Modal.title'), { type: 'heading3' }), body(key('Modal.paragraph'))],
    actions: [body(key('Modal.ToS'), { type: 'body3', ...CENTRED }), answer(true), answer(false)],
  });
}

export const acknowledgeStakingRiskModalUiLayout = stakingRiskScreen('acknowledge_staking_risk.');
export const acknowledgeStakingRiskUsModalUiLayout = stakingRiskScreen(
  'acknowledge_staking_risk_us.',
);

/**
 * Only the checkbox label differs between the two uses. The screen options stay empty, so the
 * continue button isn't hidden as it is in agreement.
 */
const bermudaTerms = (label: string) =>
  layout(
    [
      screen(
        {},
        picture('Documents', 'Documents illustration', 190),
        marginGroup(
          title('kycFlows.Form.bermuda_terms_of_service.Header', { type: 'heading3', ...CENTRED }),
          body('kycFlows.Form.bermuda_terms_of_service.Paragraph', CENTRED),
        ),
        foot(field('terms_of_service')),
      ),
    ],
    { terms_of_service: { 'ui:component': 'checkbox', 'ui:label': label } },
  );

export const bermudaTermsOfService = bermudaTerms('bermuda_terms_of_service');
export const bermudaTermsOfServiceNewUser = bermudaTerms('bermuda_terms_of_service_new_user');

/**
 * Only the risk statement gets a label for Canada; terms_of_service is placed without an entry in
 * the fields.
 */
export const termsOfServiceCanadaUiSchema = layout(
  [
    group(
      { grow: 1 },
      warningPicture(280, 'Canada Terms of Service'),
      marginGroup(title('ONBOARDING:KYC_FLOW:FLOW:TERMS_OF_SERVICE:MODAL:TITLE')),
      inputs(field('platform_risk_statement'), field('terms_of_service')),
    ),
  ],
  { platform_risk_statement: { 'ui:label': 'platform_risk_statement_canada' } },
);

interface Agreement {
  options?: ScreenOptions;
  picture: UiNode;
  texts: UiNode[];
  label?: string;
}

/** Agreeing submits the step. */
export const agreement = ({
  options,
  picture: top,
  texts,
  label = 'agree_and_continue',
}: Agreement) =>
  layout(
    [
      screen(
        { ...NO_CONTINUE, ...options },
        top,
        marginGroup(...texts),
        foot(field('terms_of_service', { spacingBottom: 0 })),
      ),
    ],
    { terms_of_service: { 'ui:component': 'agreement', 'ui:label': label } },
  );

export const termsOfServiceEuropeUiSchema = agreement({
  picture: warningPicture(200),
  texts: [
    title('kycFlows:Form.terms_of_service_europe.title', TITLE_ALIGNED),
    text('kycFlows:Form.terms_of_service_europe.subtitle'),
    text('kycFlows:Form.terms_of_service_europe.body', { spacingHorizontal: 3 }),
    text('kycFlows:Form.terms_of_service_europe.footer'),
  ],
});

/**
 * agreement spreads these options after NO_CONTINUE, so the title is added and hideContinue stays
 * true.
 */
export const termsOfServiceGlobalUiSchema = agreement({
  options: { title: '' },
  picture: warningPicture(200),
  texts: [
    title('kycFlows:Form.terms_of_service_global.title', TITLE_ALIGNED),
    text('kycFlows:Form.terms_of_service_global.subtitle', TITLE_ALIGNED),
    text('kycFlows:Form.terms_of_service_global.footer', TITLE_ALIGNED),
  ],
});

export const termsOfServiceUsUiSchema = agreement({
  picture: warningPicture(),
  texts: [
    title('kycFlows:Form.terms_of_service_us.title', TITLE_ALIGNED),
    text('kycFlows:Form.terms_of_service_us.subtitle', TITLE_ALIGNED),
  ],
});

/**
 * The label takes the place of 'agree_and_continue', so that the sentence beside the control names
 * BCM’s own documents.
 */
export const franceBcmTermsOfServiceUiSchema = agreement({
  picture: warningPicture(),
  texts: [title('bcm_terms_of_service.Form.title'), body('bcm_terms_of_service.Form.intro')],
  label: 'france_bcm_tos',
});
