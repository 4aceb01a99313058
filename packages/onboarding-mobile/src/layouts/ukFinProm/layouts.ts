/*
 * Builds the screens that a UK investor goes through: the figures they declare, the statements
 * they accept, the risk notice after the test, the cool-off and the ways out. Where a step also
 * has a remediation version, both come from one helper and differ in details such as the header
 * style or the regulator's notice. The exports are plain data made at load, so isConsumer and
 * isPay are read once, at that moment. Answers and buttons act only through field names and
 * operations such as 'submit' and 'reset'.
 */
import { isConsumer, isPay } from '@frontend/design-system-core';
import type { Operation, UiNode } from '@frontend/kyc-flows';
import { PUBLIC_WEB_HOST } from '@frontend/linking';
import {
  BUTTONS_ONLY,
  body,
  button,
  CENTRED,
  externalLink,
  field,
  inputs,
  keysUnder,
  layout,
  marginGroup,
  nestedField,
  notice,
  noticeScreen,
  notification,
  picture,
  screen,
  shownWhile,
  TITLE_ALIGNED,
  text,
  title,
  warningPicture,
} from '../uiSchema';
import './texts';

const HEADER = { type: isConsumer ? 'heading4' : 'editorial3' };
const STATEMENT = { type: isConsumer ? 'heading6' : 'label1' };
const PRIMARY = { tone: 'primary' };
const NO_LABEL = { 'ui:label': '' };

/** Also for new investors of high net worth, who have no screen of their own. */
const regulatorNotice = notification({
  text: 'kycFlows.Form.uk_finprom_fca_small',
  tone: 'info',
  direction: 'inline',
  presentation: 'widget',
});

// What the investor declares

const wealthFigure = (source: string, label: string) =>
  shownWhile(
    [{ wealth_source: [{ hasValue: `wealth_source:${source}` }] }],
    inputs(text(label, { spacingBottom: 2 }), field('value')),
  );

/**
 * The value field is placed twice, each time under its own question and condition. Choosing income
 * makes wealth_source 'wealth_source:income', which meets only the first condition, so one
 * question shows at a time. A new source needs a wealthFigure of its own.
 */
export const ukFinPromInvestorHighNetWorthDetailsRemediation = layout([
  screen(
    {},
    nestedField(
      'finprom_high_net_worth_investor_detail',
      [
        marginGroup(
          title('uk_finprom_high_net_worth_investor_details.Form.Header'),
          regulatorNotice,
          text('uk_finprom_high_net_worth_investor_details.Form.Body', PRIMARY),
          field('wealth_source', { spacingBottom: 0 }),
        ),
        wealthFigure('income', 'kycFlows:Form:income_or_assets_options_v2:income:other:label'),
        wealthFigure('assets', 'kycFlows:Form:income_or_assets_options_v2:net_assets:other:label'),
      ],
      { wealth_source: { 'ui:component': 'radio', 'ui:radioConst': true, ...NO_LABEL } },
    ),
  ),
]);

const everyday = keysUnder('uk_finprom_everyday_investor_details.Form.');

/**
 * Gives four nodes as a flat list, to be spread among the inputs. For 'prev_year' they are the
 * question, net_asset_investment_percentage_prev_year, a label and net_asset_prev_year. The label
 * names that last field in dependsOnFields, which ties the two together.
 */
const yearFigures = (year: string, question: string) => [
  text(question, { ...PRIMARY, spacingBottom: 2 }),
  field(`net_asset_investment_percentage_${year}`),
  {
    ...text(`kycFlows.Form.net_asset_${year}.option_label`, { spacingBottom: 2 }),
    dependsOnFields: [`net_asset_${year}`],
  },
  field(`net_asset_${year}`),
];

/**
 * Only the introduction varies. The questions for both years and the field names stay the same, so
 * the two versions collect the same answers.
 */
const everydayDetails = (...introduction: UiNode[]) =>
  layout([
    screen(
      {},
      nestedField('finprom_everyday_investor_detail', [
        marginGroup(...introduction),
        inputs(
          ...yearFigures('prev_year', everyday('past12MonthsA')),
          ...yearFigures(
            'next_year',
            'kycFlows:uk_finprom_everyday_investor_details:Form:past12MonthsB',
          ),
        ),
      ]),
    ),
  ]);

export const ukFinPromInvestorEverydayDetails = everydayDetails(
  title(everyday('Header'), HEADER),
  body(everyday('Paragraph')),
);

/**
 * No HEADER here, so the title falls back to the '$text_titleHeading' type set by title.
 */
export const ukFinPromInvestorEverydayDetailsRemediation = everydayDetails(
  title(everyday('Header')),
  regulatorNotice,
  body(everyday('Paragraph'), PRIMARY),
);

const understand = keysUnder('uk_finprom_investor_understand_statement.Form.');

/**
 * The condition looks at the answer itself, so the same field decides whether its own input or the
 * confirmation is shown.
 */
const whileUnderstood = (isUnderstood: boolean, node: UiNode) =>
  shownWhile(
    [
      {
        finprom_understand_statement: [
          { propertyMatch: { finprom_understand_statement: isUnderstood } },
        ],
      },
    ],
    node,
  );

/**
 * Extra notices go between the title and the four paragraphs. The numbers become key endings,
 * EverydayBody1 to EverydayBody4, so a fifth paragraph needs both a number here and a text.
 */
const understandStatement = (...notices: UiNode[]) =>
  layout([
    screen(
      { continueTitle: understand('Button'), hideOrphans: true },
      marginGroup(
        title(understand('Header')),
        ...notices,
        ...[1, 2, 3, 4].map((place) => text(understand(`EverydayBody${place}`), { type: 'body2' })),
      ),
      whileUnderstood(false, inputs(field('finprom_understand_statement'))),
      // The box goes once it is ticked, and would leave the customer unsure whether that counted.
      whileUnderstood(
        true,
        inputs(
          notification({
            text: 'kycFlows.Form.finprom_understand_statement.accepted',
            tone: 'positive',
          }),
        ),
      ),
    ),
  ]);

export const ukFinPromUnderstandStatement = understandStatement();
export const ukFinPromUnderstandStatementRemediation = understandStatement(regulatorNotice);

/**
 * The caller's props come last and win over those set here, which in turn win over the defaults in
 * button. Start over, for instance, passes 'medium' and so loses the default 'high' emphasis.
 */
const wideButton = (label: string, operation: Operation, props?: UiNode['props']) =>
  button(label, operation, { fullWidth: true, tone: 'primary', ...props });

/**
 * Returns a screen node and not a layout, so that the everyday version can add field settings when
 * it wraps it.
 */
function acceptScreen(accept: string, startOver: string, texts: UiNode[]) {
  const size = isConsumer ? 'xl' : 'lg';
  const actions = [
    wideButton(accept, 'submit', { size }),
    wideButton(startOver, 'reset', { size, emphasis: 'medium' }),
  ];
  // The screen places no field: accepting is the 'submit' operation itself. BUTTONS_ONLY therefore
  // hides the orphans as well as the continue button.
  return noticeScreen({ options: BUTTONS_ONLY, texts, actions });
}

const everydayAccept = keysUnder('uk_finprom_everyday_investor_accept_statement.Form.');

export const ukFinPromInvestorAcceptStatementEveryday = layout(
  [
    acceptScreen(everydayAccept('Button'), everydayAccept('StartOver'), [
      title(everydayAccept('Header'), HEADER),
      body(everydayAccept('EverydayBody1')),
      text(everydayAccept('EverydayBody2'), STATEMENT),
      text(everydayAccept('EverydayBody3'), STATEMENT),
    ]),
  ],
  { finprom_accept_statement: { 'ui:component': 'text' } },
);

/**
 * Without a header the title keeps its default type, which is all that sets the remediation
 * version apart.
 */
function highNetWorthStatement(header?: UiNode['props']) {
  const key = keysUnder('uk_finprom_high_net_worth_investor_accept_statement.Form.');
  const texts = [title(key('Header'), header), text(key('Body1')), text(key('Body2'))];
  return layout([acceptScreen(key('Agree'), key('StartOver'), texts)]);
}

export const ukFinPromInvestorAcceptStatementHighNetWorth = highNetWorthStatement(HEADER);
export const ukFinPromInvestorAcceptStatementHighNetWorthRemediation = highNetWorthStatement();

// After the test

const risk = keysUnder('uk_finprom_assessment_risk_acknowledgment.Form.');

/**
 * Gives only the picture and texts, and leaves the options to the caller. The paragraph is a stem:
 * 'PendingCoolOffBody' reads PendingCoolOffBody1 and PendingCoolOffBody2.
 */
const riskNotice = (pictureWidth: number, paragraph: string) => ({
  picture: picture(
    '$image_verificationSuccess',
    'Vorlan Investor Assessment Checkmark',
    pictureWidth,
  ),
  texts: [
    title(risk('Header'), CENTRED),
    text(risk(`${paragraph}1`)),
    text(risk(`${paragraph}2`)),
    notification({
      tone: 'neutral',
      presentation: 'widget',
      direction: 'stacked',
      title: risk('GuideToRisks'),
      text: risk('ImproveKnowledge'),
      buttonPropsList: [
        externalLink(risk('LearnMore'), `${PUBLIC_WEB_HOST}/legal/uk/investor-education`),
      ],
    }),
  ],
});

/**
 * With no actions, noticeScreen adds no NO_CONTINUE, so the continue button stays and leads on
 * from here.
 */
export const ukFinPromAssessmentRiskAcknowledgment = notice({
  options: { hideOrphans: true },
  ...riskNotice(isPay ? 220 : 300, 'Body'),
});

/**
 * Hides the continue button and passes no actions, so the layout offers no way forward. What
 * remains is the link to learn more.
 */
export const ukFinPromAssessmentRiskAcknowledgmentLocked = notice({
  options: BUTTONS_ONLY,
  ...riskNotice(280, 'PendingCoolOffBody'),
});

const coolOff = keysUnder('uk_finprom_cool_off_acknowledgement.Form.');

/**
 * Continuing submits the step, while the second button signs the customer out without submitting.
 */
export const ukFinPromCoolOffAcknowledgementModal = notice({
  options: BUTTONS_ONLY,
  picture: warningPicture(),
  texts: [title(coolOff('title')), body(coolOff('paragraph'))],
  actions: [
    button(coolOff('buttonText'), 'submit', { size: 'md' }),
    button(coolOff('Signout'), 'sign-out', { size: 'md', emphasis: 'medium', tone: 'neutral' }),
  ],
});

// Those who may not go on

const logoutRemediation = (prefix: string) =>
  notice({
    picture: warningPicture(200, 'Vorlan Verification image'),
    texts: [
      title(`${prefix}:Form:Header`, TITLE_ALIGNED),
      text(`${prefix}:Form:Body`, TITLE_ALIGNED),
      text(`${prefix}:Form:Body2`, TITLE_ALIGNED),
    ],
    actions: [
      wideButton(`${prefix}.Form.StartOver`, 'reset'),
      wideButton(`${prefix}.Form.Button`, 'reset-and-logout'),
    ],
  });

/**
 * The prefix has no separator at its end, unlike those given to keysUnder, because
 * logoutRemediation adds ':Form:' or '.Form.' itself.
 */
export const ukFinPromLogoutEverydayRemediation = logoutRemediation(
  'uk_finprom_logout_high_risk_remediation',
);
export const ukFinPromLogoutHighNetWorthRemediation = logoutRemediation(
  'uk_finprom_logout_high_net_worth_remediation',
);

/**
 * Unlike the remediation versions, this one offers no new start: its one button resets and logs
 * out.
 */
export const ukFinPromLogout = notice({
  picture: warningPicture(300, 'Vorlan Verification image'),
  texts: [
    title('uk_finprom_logout:Form:Header', CENTRED),
    text('uk_finprom_logout:Form:Body', CENTRED),
  ],
  actions: [wideButton('uk_finprom_logout.Form.Button', 'reset-and-logout')],
});
