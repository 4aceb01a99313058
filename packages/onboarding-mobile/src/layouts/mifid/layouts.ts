/*
 * Builds the screens of the MiFID questions, from tax residence to client category and retail
 * terms, and the notices for a pending review or a test that can't be retaken yet. Each exported
 * schema is put together from the uiSchema helpers as the module loads, and isPro is read once at
 * that moment to choose the type sizes. Screens hold text keys, not words; the bare import of the
 * texts module runs its definitions, and must stay although no name is taken from it.
 */
import { isPro } from '@frontend/design-system-core';
import { EU_WEB_HOST, SUPPORT_HOST } from '@frontend/linking';
import {
  body,
  button,
  CENTRED,
  countryRow,
  externalLink,
  field,
  inputs,
  keysUnder,
  layout,
  linkButton,
  marginGroup,
  nestedField,
  notice,
  notification,
  picture,
  SCREEN_TITLE,
  screen,
  text,
  title,
} from '../uiSchema';
import './texts';

const SECTION_HEADER = { type: isPro ? 'editorial4' : 'heading4' };
const CAPTION = { type: isPro ? 'label1' : 'heading6' };
const ABOVE_INPUT = { ...CAPTION, spacingBottom: 2 };

const ABOUT_TAX_NUMBERS =
  'https://www.oecd.org/tax/automatic-exchange/crs-implementation-and-assistance/tax-identification-numbers/index.htm';

/**
 * Puts the group's prefix before a short key, so reason('header') stands for
 * kycFlows.Form.mifid_reason_for_different_tax_residence.header. The prefix has to keep its final
 * dot.
 */
const reason = keysUnder('kycFlows.Form.mifid_reason_for_different_tax_residence.');

export const mifidReasonForDifferentTaxResidence = layout([
  screen(
    {},
    nestedField(
      'reason_for_different_tax_residence',
      [
        marginGroup(title(reason('header'), SECTION_HEADER), body(reason('description'))),
        inputs(
          text(reason('title'), ABOVE_INPUT),
          field('reason'),
          field('other_reason', { placeholder: reason('other_reason.placeholder') }),
        ),
      ],
      { reason: { 'ui:component': 'single-select', 'ui:label': '' } },
    ),
  ),
]);

const taxIds = keysUnder('kycFlows.Form.mifid_tax_residency_ids.');

/**
 * Only the country's name and the field's title come from the mifid_ssn texts. The rest is the
 * general tax-number group, so rewording that group changes this US screen.
 */
export const mifidSSN = layout([
  screen(
    {},
    marginGroup(
      title(taxIds('header'), SECTION_HEADER),
      countryRow(text(taxIds('country'), CAPTION), 'kycFlows.Form.mifid_ssn.country_united_states'),
    ),
    inputs(
      text('kycFlows.Form.mifid_ssn.ssn_title', ABOVE_INPUT),
      field('ssn'),
      notification({
        tone: 'info',
        direction: 'stacked',
        title: taxIds('notification.title'),
        text: taxIds('notification.text'),
        buttonPropsList: [externalLink(taxIds('notification.buttonText'), ABOUT_TAX_NUMBERS)],
      }),
    ),
  ),
]);

const certification = keysUnder('kycFlows.Form.mifid_tax_certification_acknowledgement.');

/**
 * The date is itself a text, made of the Today tag, so no date passes through this schema. The
 * checkbox label leaves out kycFlows.Form., which the texts file has in front of the same key.
 */
export const mifidTaxCertification = layout([
  screen(
    {},
    nestedField(
      'mifid_tax_certification_acknowledgement',
      [
        marginGroup(title(certification('header'), SCREEN_TITLE)),
        inputs(
          text(certification('printed_date_title'), CAPTION),
          body(certification('timestamp'), { type: 'body2' }),
        ),
        inputs(field('acknowledged')),
      ],
      {
        acknowledged: {
          'ui:component': 'checkbox',
          'ui:label': 'mifid_tax_certification_acknowledgement.acknowledged',
        },
      },
    ),
  ),
]);

/**
 * The prefix must end in a dot, since header and description are added straight to it. The two
 * screens built this way differ in those texts alone: both fill questionnaire.classification, and
 * the choices offered aren't set here.
 */
const classification = (prefix: string) =>
  layout([
    screen(
      {},
      nestedField(
        'questionnaire',
        [
          marginGroup(title(`${prefix}header`, SECTION_HEADER), body(`${prefix}description`)),
          inputs(field('classification')),
        ],
        { classification: { 'ui:component': 'radio' } },
      ),
    ),
  ]);

export const mifidClassification = classification('kycFlows.Form.mifid_classification.');
export const mifidRetailOnlyClassification = classification(
  'kycFlows.Form.mifid_retail_only_classification.',
);

/**
 * This field isn't nested, so its label goes to layout() and not to a nestedField.
 */
export const mifidRetailTermsOfService = layout(
  [
    screen(
      {},
      marginGroup(
        title('kycFlows.Form.mifid_terms_of_service.header', SCREEN_TITLE),
        body('kycFlows.Form.mifid_terms_of_service.description'),
      ),
      inputs(field('terms_of_service')),
    ),
  ],
  { terms_of_service: { 'ui:label': 'mifid_terms_of_service.acknowledged' } },
);

const centredTexts = (prefix: string) => [
  title(`${prefix}title`, { ...SCREEN_TITLE, ...CENTRED }),
  body(`${prefix}description`, CENTRED),
];

const clocks = picture(
  '/illustrations/vds/Pending_dark.png',
  'Illustration of three minimalist clocks',
  200,
);

/**
 * Adds priority to a copy of the picture. Without the inner spread, the props that picture() set
 * would be lost.
 */
export const mifidProfessionalInReview = notice({
  picture: { ...clocks, props: { ...clocks.props, priority: true } },
  texts: centredTexts('kycFlows.Form.mifid_professional_in_review.pending.'),
  actions: [button('kycFlows.Form.mifid_professional_in_review.pending.buttonText', 'exit')],
});

/**
 * Four products share these words and differ only in the article behind the first button. The 24
 * hours are just wording: nothing here counts them, so the lock has to begin and end elsewhere.
 */
const dayLock = (article: string) =>
  notice({
    texts: centredTexts('kycFlows.Form.mifid_retail_pending.'),
    actions: [
      linkButton('kycFlows.Form.mifid_retail_pending.learnMore', article, {
        size: 'xl',
        target: '_blank',
      }),
      linkButton('kycFlows.Form.mifid_retail_pending.contact', 'support', {
        size: 'xl',
        emphasis: 'medium',
      }),
    ],
  });

const DERIVATIVES_ARTICLE = `${SUPPORT_HOST}/hc/articles/perps-and-options`;

export const mifidRetailMargin24hlock = dayLock(`${SUPPORT_HOST}/hc/articles/margin`);
export const mifidRetailDerivatives24hlock = dayLock(DERIVATIVES_ARTICLE);
export const mifidRetailOptInRewards24hlock = dayLock(DERIVATIVES_ARTICLE);
export const mifidRetailTokenizedEquities24hlock = dayLock(
  `${EU_WEB_HOST}/corvane-europe-digital-solutions/support/articles/holdex/appropriateness-test`,
);
