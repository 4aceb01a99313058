/*
 * Lays out the steps of a stock account application: broker affiliations, political roles, the
 * compliance letter, the identity check, the agreements and the two outcomes. A step name leads to
 * its texts through keysOf, and heading turns it into a title and a paragraph. Answers are
 * collected by field name, and settings for those fields travel in the second argument of layout
 * or the third of nestedField.
 */
import type { UiNode } from '@frontend/kyc-flows';
import {
  body,
  button,
  buttons,
  CENTRED,
  documentScreen,
  field,
  foot,
  group,
  inputs,
  keysUnder,
  layout,
  marginGroup,
  NO_CONTINUE,
  nestedField,
  notice,
  noticeScreen,
  notification,
  picture,
  SCREEN_TITLE,
  screen,
  text,
  title,
} from '../uiSchema';
import './texts';

/**
 * keysOf('equities_tos')('Agree') stands for 'kycFlows.Form.equities_tos.Agree'; the last dot
 * belongs to the prefix, so suffixes begin without one.
 */
const keysOf = (step: string) => keysUnder(`kycFlows.Form.${step}.`);

/**
 * Returns two nodes in an array, so callers spread it. The props go to both title and paragraph,
 * and on the title they override SCREEN_TITLE.
 */
const heading = (step: string, props?: UiNode['props']) => [
  title(keysOf(step)('Header'), { ...SCREEN_TITLE, ...props }),
  body(keysOf(step)('Paragraph'), props),
];

const affiliations = keysOf('equities_affiliations');
const AFFILIATION_BUTTON = { size: 'xxl', tone: 'primary' };

export const equitiesFinraCategories = layout([
  screen(
    NO_CONTINUE,
    marginGroup(title(affiliations('Header')), body(affiliations('Paragraph'))),
    inputs(field('finra_categories')),
    buttons(
      // Whatever was ticked before must not be declared along with "none".
      button(
        affiliations('DoesNotApply'),
        { name: 'set-and-submit', values: { finra_categories: [] } },
        { ...AFFILIATION_BUTTON, emphasis: 'medium' },
      ),
      button(affiliations('cta.Continue'), 'submit', AFFILIATION_BUTTON),
    ),
  ),
]);

const LABEL_INSIDE = { labelInside: true };

/**
 * The position settings of first_name and last_name follow the order of the two fields in the
 * group, so reordering the fields means changing the settings as well.
 */
export const equitiesFinraPoliticallyExposed = layout(
  [
    screen(
      {},
      marginGroup(...heading('equities_politician')),
      inputs(
        field('self_reported_pep', LABEL_INSIDE),
        nestedField(
          'self_reported_family_pep',
          [group({}, field('first_name', LABEL_INSIDE), field('last_name', LABEL_INSIDE))],
          {
            first_name: {
              'ui:label': 'first_name',
              'ui:position': 'top',
              'ui:groupPosition': 'first',
            },
            last_name: {
              'ui:label': 'last_name',
              'ui:position': 'bottom',
              'ui:groupPosition': 'last',
            },
          },
        ),
      ),
    ),
  ],
  {
    self_reported_pep: { 'ui:component': 'radio' },
    self_reported_family_pep: {
      'ui:component': 'dynamic-list',
      'ui:title': 'self_reported_family_pep',
    },
  },
);

export const equitiesFinraDocs = layout([
  screen(
    NO_CONTINUE,
    marginGroup(
      ...heading('equities_finra_docs'),
      notification({
        tone: 'info',
        text: 'kycFlows.Form.equities_finra_docs.NotificationParagraph',
        spacingBottom: 5,
      }),
    ),
    field('Business', { grow: 1 }),
  ),
]);

/**
 * The texts are not built with heading(), which would hand 'heading4' to the paragraph as well as
 * the title.
 */
export const equitiesConfirmDocs = layout([
  noticeScreen({
    picture: picture('$image_idVerification', 'Verify Identity', 200),
    texts: [
      title('kycFlows.Form.equities_confirm_docs.Header', { type: 'heading4', ...CENTRED }),
      body('kycFlows.Form.equities_confirm_docs.Paragraph', CENTRED),
    ],
  }),
  documentScreen('Identity'),
]);

const terms = keysOf('equities_tos');
/**
 * Each name is a suffix under kycFlows.Form.equities_tos, shown in this order. The approval
 * checkbox speaks of "these agreements", so a name added here falls under that consent and needs a
 * text of its own.
 */
const AGREEMENTS = ['alpaca_agreement', 'disclosures', 'vorlan_equities', 'fpsl_opt_in'];

export const equitiesTOS = layout(
  [
    screen(
      { continueTitle: terms('Agree') },
      marginGroup(...heading('equities_tos'), ...AGREEMENTS.map((name) => text(terms(name)))),
      foot(field('alpaca_terms_approval'), field('alpaca_electronic_signature_consent')),
    ),
  ],
  {
    alpaca_terms_approval: { 'ui:groupPosition': 'first' },
    alpaca_electronic_signature_consent: { 'ui:groupPosition': 'last' },
  },
);

/**
 * Ends the application: the one button exits instead of submitting. A step passed here needs
 * Header, Paragraph and CTA texts.
 */
const outcome = (step: string, top: UiNode) =>
  notice({
    options: { title: ' ', paragraph: '' },
    picture: top,
    texts: heading(step, CENTRED),
    actions: [button(keysOf(step)('CTA'), 'exit', { tone: 'primary', size: 'lg' })],
  });

export const equitiesIneligible = outcome(
  'equities_ineligible',
  picture('Warning', 'Warning Logo', 200),
);
export const equitiesPending = outcome('equities_pending', picture('Pending', 'Pending Logo', 200));
