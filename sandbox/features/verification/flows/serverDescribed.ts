/*
 * Builds an onboarding flow whose screens are described as plain data instead of being laid out by
 * the app. Small builders make nodes of `type`, `props` and `children`, and `form` wraps them as
 * the `ui` of a step. The flow puts its obstacle steps first, each shown in one situation only,
 * then the details, the code, the declaration and a short wait. `givenTo` either names the
 * obstacle to begin at or says whether the customer gets the flow at all. Layout and schema are
 * tied together by field name alone, so a renamed property has to change in both.
 */
import type { KycDataSchema, KycUserAction } from '@frontend/zweb-internal-handlers';
import { defineSituations } from '../../../core/situations';
import { defineFlow, type Step } from '../defineFlow';
import { asks, choiceOf, position } from '../form';

/**
 * The keys type the first entry of each pair in `OBSTACLES`, so an obstacle can't name a situation
 * that isn't listed here.
 */
const { situations, isIn } = defineSituations({
  accountReview:
    'Is asked for a review that the app has never seen, with every kind of component. Its code is 123456.',
  unknownComponent: 'The review asks for a component that the app lacks.',
  brokenDescription: 'The review is described in a way that makes no sense.',
  reviewNeedsTfa: 'The review waits for two-factor authentication.',
  reviewNeedsUnlock: 'The review waits for the settings lock to be lifted.',
  reviewNeedsSupport: 'The review waits for a talk with support.',
  reviewNeedsSignOut: 'The review waits for a sign-out.',
});

/**
 * A node without children keeps `children` undefined, which differs from an empty list.
 */
const node = (type: string, props: object = {}, children?: object[]) => ({ type, props, children });
/**
 * The name has to match a property of the step's schema; nothing here checks that it does.
 */
const field = (name: string, props?: object) => ({ type: 'field', name, props });
const text = (value: string, props?: object) => ({ type: 'text', value, props });
/**
 * The caller's props are spread last, so they can add a gap or replace the default spacing.
 */
const margin = (children: object[], props?: object) =>
  node('group', { spacingHorizontal: '$screen_spacingHorizontal', ...props }, children);
/**
 * The props go to the screen and not to the margin inside it, which is why `hideContinue` can be
 * passed here. The heading comes before the children.
 */
const page = (heading: string, children: object[], props?: object) =>
  node('screen', props, [
    margin([text(heading, { type: '$text_titleHeading', spacingBottom: 5 }), ...children]),
  ]);
/**
 * The layout is typed `unknown` because one obstacle passes an object where the other steps pass a
 * list of screens.
 */
const form = (layout: unknown, fields?: object) => ({
  form: { 'ui:layout:mobile': layout, fields },
});

/**
 * A base for one-line questions; callers spread it and add a format, a data source or a
 * dependency.
 */
const line = (title: string): KycDataSchema => ({ type: 'string', title, maxLength: 80 });

/**
 * The first screen of the details step. It holds no field, so it collects no answer, and its
 * `context-viewer` targets `links`, the key under which that step's context keeps its links.
 */
const introduction = node('screen', { continueTitle: 'Start the review' }, [
  margin(
    [
      node('image', { src: '$image_idVerification', width: 120 }),
      node('badge', { pagination: { current: 1, total: 4 } }),
      text('Your yearly review', { type: '$text_titleHeading' }),
      text('We ask <strong>once a year</strong> whether anything has changed.', {
        tone: 'neutral',
      }),
      node('progress-stepper', {
        steps: [
          {
            key: 'account',
            label: 'Open an account',
            completed: true,
            completedDescription: 'Done',
          },
          { key: 'details', label: 'Update your details', description: 'About three minutes' },
          { key: 'code', label: 'Confirm with a code' },
        ],
      }),
      node('card', { variant: 'on-container' }, [
        node('group', { direction: 'row', gap: '3', align: 'center' }, [
          node('circle-icon', { iconName: 'ShieldTick', tone: 'brand' }),
          node('group', { flex: true }, [
            text('Keep one of these at hand', { type: 'label2' }),
            node('documents-list', { supportedDocuments: ['Passport', 'Driving licence'] }),
          ]),
          node('icon', { iconName: 'Lock', tone: 'neutral' }),
        ]),
      ]),
      node('notification', {
        tone: 'info',
        direction: 'stacked',
        text: 'We’ll never ask for your password here.',
        buttonPropsList: [{ text: 'Ask support', href: 'support', emphasis: 'medium' }],
      }),
      node('context-viewer', { target: 'links' }),
      node('bottom-sheet-button', {
        text: 'Why do we ask?',
        headerKey: 'Why we ask',
        descriptionKey: 'The law requires us to keep what we know about our customers up to date.',
      }),
    ],
    { gap: '4' },
  ),
]);

/**
 * One step with four screens, so a single schema covers the answers of them all. Everything is
 * required except `position` and `relatives`, and `is_accurate` must be true, not merely answered.
 */
const details: Step = {
  title: 'review_details',
  context: {
    links: [{ title: 'How we use your data', url: 'https://vorlan.example/legal/privacy' }],
  },
  schema: asks(
    {
      first_name: { type: 'string' },
      last_name: { type: 'string' },
      dob: { type: 'string', format: 'date' },
      email: { ...line('E-mail for statements'), format: 'email' },
      phone: { type: 'string', format: 'phone' },
      nationality: { type: 'string', format: 'country' },
      birth_city: { ...line('City of birth'), datasource: 'cities' },
      home: asks({
        address1: { type: 'string', format: 'address' },
        city: { type: 'string' },
        postal_code: { type: 'string' },
      }),
      position,
      employment: {
        ...choiceOf({ employed: 'Employed', retired: 'Retired' }),
        title: 'Employment',
      },
      employer: { ...line('Employer'), dependsOn: [{ employment: [{ hasValue: 'employed' }] }] },
      invested_share: {
        type: 'integer',
        title: 'Share of savings invested (%)',
        minimum: 0,
        maximum: 100,
      },
      funds: {
        type: 'array',
        title: 'Where does your money come from?',
        allowCustom: true,
        items: {
          type: 'string',
          oneOf: [
            {
              const: 'salary',
              title: 'Salary',
              description: 'Wages or a pension',
              badge: 'Common',
            },
            { const: 'savings', title: 'Savings' },
          ],
        },
      },
      tax_countries: {
        type: 'array',
        title: 'Where you pay tax',
        items: { type: 'string', format: 'country' },
      },
      is_politician: { type: 'boolean', title: 'Do you hold a public office?' },
      relatives: {
        type: 'array',
        title: 'Relatives in public office',
        maxItems: 3,
        items: asks({ first_name: { type: 'string' }, last_name: { type: 'string' } }),
      },
      is_accurate: { type: 'boolean', const: true, title: 'My answers are complete and true.' },
    },
    ['position', 'relatives'],
  ),
  ui: form(
    [
      introduction,
      page(
        'About you',
        [
          ...['first_name', 'last_name', 'dob', 'email', 'phone', 'nationality', 'birth_city'].map(
            (name) => field(name),
          ),
        ],
        { exitConfirmationDialogProps: {} },
      ),
      page('Where you live', [
        field('home'),
        text('If you’re at home, sharing your location speeds up the review.', {
          type: 'body2',
          tone: 'neutral',
          spacingBottom: 3,
        }),
        field('position'),
      ]),
      page('Your finances', [
        ...['employment', 'employer', 'invested_share', 'funds', 'tax_countries'].map((name) =>
          field(name),
        ),
        node('divider', { spacingVertical: 3 }),
        ...['is_politician', 'relatives', 'is_accurate'].map((name) => field(name)),
      ]),
    ],
    {
      first_name: { 'ui:position': 'top' },
      last_name: { 'ui:position': 'bottom' },
      is_politician: { 'ui:component': 'radio' },
    },
  ),
  refuse: ({ answers }) =>
    String(answers.email).endsWith('.invalid')
      ? { field: 'email', msg: 'No mail reaches this address' }
      : undefined,
};

/**
 * `resend` is optional and `code` depends on it being false, so one step takes either a code or a
 * request for a new one.
 */
const code: Step = {
  title: 'review_code',
  schema: asks(
    {
      code: {
        type: 'string',
        format: 'otp',
        minLength: 6,
        maxLength: 6,
        dependsOn: [{ resend: [{ hasValue: false }] }],
      },
      resend: { type: 'boolean', format: 'resend' },
    },
    ['resend'],
  ),
  ui: form([
    page('Enter the code we sent you', [field('code'), field('resend')], { hideContinue: true }),
  ]),
  // A missing or empty code gets through, because a request to resend comes without one. Of the
  // codes that are given, `123456` passes and `000000` is refused.
  refuse: ({ answers }) =>
    answers.code && answers.code !== '123456' ? { field: 'code', msg: 'Wrong code' } : undefined,
  // Naming its own title enters the step again, which also counts as a retake. Answers pile up
  // between submissions, so `resend` may still be true when the code arrives; the test for a
  // missing code lets that submission move on.
  next: ({ answers }) => (answers.resend && !answers.code ? 'review_code' : undefined),
};

/**
 * The screen hides its own continue button and gives the box the label `agree_and_continue`
 * instead. The entries in `assessment` have the same three keys as those `markExam` returns.
 */
const declaration: Step = {
  title: 'review_declaration',
  schema: asks({ declaration: { type: 'boolean', const: true } }),
  context: {
    assessment: [{ question: 'Is your phone number confirmed?', answer: 'Yes', correct: true }],
  },
  ui: form([
    node('screen', { hideContinue: true }, [
      margin(
        [
          node('illustration', { asset: 'Documents' }),
          { type: 'gradient-text', value: 'One last thing', props: { type: 'heading3' } },
          node('assessment-summary'),
          node('toggle', { ctas: { on: 'Details hidden', off: 'Details shown' }, hidden: true }),
          node('link-button', { text: 'Read the terms', href: 'terms', emphasis: 'medium' }),
        ],
        { gap: '4', flex: true },
      ),
      margin([
        field('declaration', { 'ui:component': 'agreement', label: 'agree_and_continue' }),
        node('button', {
          text: 'Start over',
          operation: 'reset',
          emphasis: 'none',
          size: '$button_size',
        }),
      ]),
    ]),
  ]),
};

/**
 * Its status isn't open, so submissions are ignored. Entered at 10,000 ms, it is passed by the
 * first look at the flow from 13,000 ms on, and as the last step it then completes the flow.
 */
const checking: Step = {
  title: 'review_checking',
  status: 'processing',
  waitMs: 3000,
  ui: form([
    page('Checking your answers', [node('spinner', { minHeight: 320 })], { hideContinue: true }),
  ]),
};

/**
 * Shared by the two obstacles that have a schema.
 */
const signature = asks({ signature: { type: 'string' } });
/**
 * The title is derived from the action, so `enable_2fa` gives `review_enable_2fa`. There is no
 * schema or layout, only the action the app is told of.
 */
const waitsFor = (userAction: KycUserAction): Step => ({
  title: `review_${userAction}`,
  userAction,
});

/** Each stands in front of the review, for the customers in its situation. */
const OBSTACLES: [keyof typeof situations, Step][] = [
  [
    'unknownComponent',
    {
      title: 'review_signature',
      schema: signature,
      ui: form([page('Sign here', [field('signature', { 'ui:component': 'signature-pad' })])]),
    },
  ],
  [
    'brokenDescription',
    { title: 'review_broken', schema: signature, ui: form({ screens: 'none' }) },
  ],
  ['reviewNeedsTfa', waitsFor('enable_2fa')],
  ['reviewNeedsUnlock', waitsFor('disable_settings_lock')],
  ['reviewNeedsSupport', waitsFor('contact_support')],
  ['reviewNeedsSignOut', waitsFor('logout')],
];

/** The app has neither a layout nor a text for it. */
export const accountReview = defineFlow({
  name: 'account_review',
  type: 'onboarding',
  modality: 'non-blocking',
  situations,
  // The first obstacle in list order wins, and its title becomes the starting step. With none, the
  // boolean decides: true starts at the first step whose condition holds, which is `details`. A
  // customer who is in `accountReview` as well and leaves the obstacle's situation changes from a
  // title to true, and `Progress` then begins the flow afresh.
  givenTo: (resident) =>
    OBSTACLES.find(([situation]) => isIn(resident, situation))?.[1].title ??
    isIn(resident, 'accountReview'),
  steps: [
    ...OBSTACLES.map(
      ([situation, step]): Step => ({ ...step, when: (run) => isIn(run, situation) }),
    ),
    details,
    code,
    declaration,
    checking,
  ],
});
