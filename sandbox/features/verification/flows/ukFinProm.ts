/*
 * Declares two flows for the UK's rules on promoting investments, one for new investors and one
 * for renewals. Both are put together from the same lists of steps: first the category and its
 * figures, then the statement and the test. Between the lists stand dead ends for figures that
 * don't fit the chosen category. Conditions read the answers gathered so far, so each must come
 * after the step that asks for what it reads.
 */
import { FlowNames, KycTags, SupportedRemediationFlows as Steps } from '@frontend/kyc-flows/table';
import type { KycDataSchema } from '@frontend/zweb-internal-handlers';
import { defineSituations } from '../../../core/situations';
import { isIn as isAccountIn } from '../../account/situations';
import { DAY_MS, defineFlow, POSTPONABLE, type Run, type Step } from '../defineFlow';
import {
  asks,
  choiceOf,
  declaration,
  type Exam,
  examSchema,
  hasPassed,
  introduced,
  markExam,
} from '../form';

// The UK's rules on financial promotions: a category, its statement, a test, and a day to think.

const CATEGORY = Steps.NewUkFinPromCategory.title;
/**
 * The titles kept in constants are those that other steps or `givenTo` refer to, as well as the
 * steps themselves.
 */
const QUESTIONNAIRE = Steps.NewUKFinPromAssessmentQuestionnaire.title;
const LOCKED = Steps.NewUKFinPromAssessmentLocked.title;
const COOL_OFF = Steps.NewUKFinPromCoolOffAcknowledgement.title;
const LOGOUT = Steps.NewUkFinPromLogout.title;

const HIGH_RISK_LIMIT_PERCENT = 10;
/**
 * The keys are the very values that `wealth_source` can take, so the answer looks up its own
 * minimum.
 */
const LEAST_WEALTH = { 'wealth_source:income': 100_000, 'wealth_source:assets': 250_000 };

/**
 * The right answer comes first in each entry; `examSchema` sorts the choices before they are
 * offered.
 */
const EXAM: Exam = {
  most_to_lose: ['How much of your investment could you lose?', 'All of it', 'Half at most'],
  compensation: ['Who compensates you if your crypto loses its value?', 'Nobody', 'The government'],
  selling: ['Can you always sell when you want to?', 'No, that depends on demand', 'Yes, always'],
};

const { situations, isIn } = defineSituations({
  ukNewInvestor: 'Is new in the UK, and has the investor’s statement, test and cool-off to come.',
  ukReassessment: 'Has to renew their statement and test under the UK’s rules.',
  ukAssessmentLocked: 'Has failed the UK’s test twice, and may try again in a day.',
});

const percentage: KycDataSchema = { type: 'number', minimum: 0, maximum: 100 };
const pounds: KycDataSchema = { type: 'integer', minimum: 0 };

/**
 * Returns a condition for a step's `when`. Before the category is answered it is false for each
 * category.
 */
const isCategory = (category: string) => (run: Run) => run.answers.investor_category === category;
const isEveryday = isCategory('everyday');
const isWealthy = isCategory('high_net_worth');

/**
 * Either year is enough, and the limit itself is too much: 10 is caught, 9.9 is not.
 */
function investsTooMuch(run: Run): boolean {
  const figures = run.answers.finprom_everyday_investor_detail as Record<string, number>;
  // The category is tested first because a high-net-worth investor has no such figures, and
  // reading a year from undefined would throw.
  return (
    isEveryday(run) &&
    ['prev', 'next'].some(
      (year) =>
        Number(figures[`net_asset_investment_percentage_${year}_year`]) >= HIGH_RISK_LIMIT_PERCENT,
    )
  );
}

/**
 * The minimum itself is enough: an income of 100,000 passes and 99,999 doesn't, while assets need
 * 250,000.
 */
function ownsTooLittle(run: Run): boolean {
  const wealth = run.answers.finprom_high_net_worth_investor_detail as {
    wealth_source: keyof typeof LEAST_WEALTH;
    value: number;
  };
  // As above, the category guards the read, since an everyday investor never gave this detail.
  return isWealthy(run) && wealth.value < LEAST_WEALTH[wealth.wealth_source];
}

/** Only starting over leads away from it. */
const deadEnd = (title: string, when: Step['when']): Step => ({ title, when, next: title });

/**
 * The category decides which details follow: `none` meets the dead end, and the other two each
 * have a step guarded by their own condition.
 */
const declarationSteps: Step[] = [
  {
    title: CATEGORY,
    ui: introduced(
      'What kind of investor are you?',
      'UK rules require us to ask before you trade.',
    ),
    schema: asks({
      investor_category: {
        type: 'string',
        title: '',
        oneOf: [
          {
            const: 'everyday',
            title: 'Everyday investor',
            description: 'Less than 10% of my net assets goes into high-risk investments.',
          },
          {
            const: 'high_net_worth',
            title: 'High-net-worth investor',
            description: 'I earn £100,000 a year, or have net assets of £250,000.',
          },
          { const: 'none', title: 'Neither of these' },
        ],
      },
    }),
  },
  deadEnd(LOGOUT, isCategory('none')),
  {
    title: Steps.NewUkFinPromEverydayInvestorDetails.title,
    when: isEveryday,
    schema: asks({
      finprom_everyday_investor_detail: asks({
        net_asset_investment_percentage_prev_year: percentage,
        net_asset_prev_year: pounds,
        net_asset_investment_percentage_next_year: percentage,
        net_asset_next_year: pounds,
      }),
    }),
  },
  {
    title: Steps.NewUkFinPromHighNetWorthInvestorDetails.title,
    when: isWealthy,
    schema: asks({
      finprom_high_net_worth_investor_detail: asks({
        wealth_source: choiceOf({
          'wealth_source:income': 'wealth_source:income',
          'wealth_source:assets': 'wealth_source:assets',
        }),
        value: { ...pounds, title: 'Amount (£)' },
      }),
    }),
  },
];

/**
 * Its one field is listed as optional, so `required` is empty.
 */
const statement = asks({ finprom_accept_statement: { type: 'string' } }, [
  'finprom_accept_statement',
]);

/**
 * Only the statement that fits the category is shown. The rest of the list is the same for both,
 * and the summary must directly follow the questionnaire, which reaches it by naming no next step.
 */
const assessmentSteps: Step[] = [
  { title: Steps.NewUkFinPromEverydayAcceptStatement.title, when: isEveryday, schema: statement },
  {
    title: Steps.NewUkFinPromHighNetWorthAcceptStatement.title,
    when: isWealthy,
    schema: statement,
  },
  {
    title: Steps.NewUkFinPromUnderstandStatement.title,
    schema: asks({ finprom_understand_statement: declaration }),
  },
  {
    title: QUESTIONNAIRE,
    ui: introduced('Do you know the risks?', 'You need to get every answer right.'),
    schema: examSchema(EXAM),
    // False on the first attempt and true after the summary has led back here.
    context: ({ retakes }) => ({ is_retake: retakes > 0 }),
    // A pass jumps over the summary and the lock. A first failure has `retakes` at 0, so undefined
    // leads to the summary, whose way back raises it to 1. A second failure then finds 1 and goes
    // to the lock.
    next(run) {
      if (hasPassed(EXAM, run)) return Steps.NewUKFinPromRiskAssessmentAcknowledgement.title;
      return run.retakes > 0 ? LOCKED : undefined;
    },
  },
  {
    title: Steps.NewUKFinPromAssessmentSummary.title,
    ui: introduced('Not quite', 'You can try once more today.', {
      type: 'assessment-summary',
      props: { spacingTop: 3 },
    }),
    // Marks the answers just submitted, which are kept until the next attempt replaces them.
    context: (run) => ({ assessment: markExam(EXAM, run) }),
    next: QUESTIONNAIRE,
  },
  {
    title: LOCKED,
    status: 'blocked',
    ui: introduced(
      'You can try again in less than 24 hours',
      'You didn’t pass this time. Use the day to read up on the risks of crypto.',
    ),
    waitMs: DAY_MS,
    next: QUESTIONNAIRE,
  },
  { title: Steps.NewUKFinPromRiskAssessmentAcknowledgement.title },
];

/**
 * Pending, so submissions have no effect and the step ends by itself after a day.
 */
const coolOff: Step = {
  title: COOL_OFF,
  status: 'pending',
  tags: [KycTags.CoolOff],
  waitMs: DAY_MS,
};

/**
 * Two steps share the cool-off title: the first waits, and the second is open and has to be
 * submitted. A lookup by title finds the first, so the waiting one must stay ahead.
 */
export const ukFinPromOnboarding = defineFlow({
  name: FlowNames.UkFinPromOnboarding,
  ...POSTPONABLE,
  barsTrading: true,
  situations,
  // Yields a boolean in either case, so this flow starts at the category.
  givenTo: (resident) =>
    isIn(resident, 'ukNewInvestor') ||
    (resident.customer.country === 'GB' && resident.customer.needsVerification === true),
  steps: [
    ...declarationSteps,
    deadEnd(LOGOUT, (run) => investsTooMuch(run) || ownsTooLittle(run)),
    ...assessmentSteps,
    coolOff,
    { title: COOL_OFF },
  ],
});

/**
 * Unlike onboarding, it has a separate dead end for each category. Its cool-off applies only to
 * customers in `tradingCoolOff`; for others the flow completes after the acknowledgement.
 */
export const ukFinPromRemediation = defineFlow({
  name: FlowNames.UkFinPromRemediation,
  ...POSTPONABLE,
  barsTrading: true,
  // The order sets the priority: a running cool-off comes before a lock, and a lock before a
  // renewal. The first two return a title, so the customer starts in the middle of the flow
  // without having answered the earlier steps.
  givenTo(resident) {
    if (isAccountIn(resident, 'tradingCoolOff')) return COOL_OFF;
    return isIn(resident, 'ukAssessmentLocked') ? LOCKED : isIn(resident, 'ukReassessment');
  },
  steps: [
    ...declarationSteps,
    deadEnd('uk_finprom_logout_high_risk_remediation', investsTooMuch),
    deadEnd('uk_finprom_logout_high_net_worth_remediation', ownsTooLittle),
    ...assessmentSteps,
    { ...coolOff, when: (run) => isAccountIn(run, 'tradingCoolOff') },
  ],
});
