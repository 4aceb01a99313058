import type { KycDataSchema } from '@frontend/zweb-internal-handlers';
import type { Run, Step } from './defineFlow';

/** A schema that requires every property but the optional ones. */
export const asks = (
  properties: Record<string, KycDataSchema>,
  optional: readonly string[] = [],
): KycDataSchema => ({
  type: 'object',
  properties,
  required: Object.keys(properties).filter((name) => !optional.includes(name)),
});

/** From each answer to the text that offers it. */
export const choiceOf = (titles: Record<string, string>): KycDataSchema => ({
  type: 'string',
  oneOf: Object.entries(titles).map(([value, title]) => ({ const: value, title })),
});

/** One screen with its options, a heading and a sentence. */
export const described = (props: object, heading: string, sentence: string, ...more: object[]) => ({
  form: {
    'ui:layout': [
      {
        type: 'screen',
        props,
        children: [
          {
            type: 'group',
            props: { spacingHorizontal: '$screen_spacingHorizontal', gap: '2' },
            children: [
              { type: 'text', value: heading, props: { type: '$text_titleHeading' } },
              { type: 'text', value: sentence, props: { type: 'body1', tone: 'neutral' } },
              ...more,
            ],
          },
        ],
      },
    ],
  },
});

/** The app adds the step's fields below the sentence, and its own button. */
export const introduced = (heading: string, sentence: string, ...more: object[]) =>
  described({}, heading, sentence, ...more);

/** A box that has to be ticked. */
export const declaration: KycDataSchema = { type: 'boolean', const: true };

export const ssn: KycDataSchema = { type: 'string', pattern: '^\\d{3}-?\\d{2}-?\\d{4}$' };

export const refuseUnissuedSsn: Step['refuse'] = ({ answers }) =>
  /^(000|666)/.test(String(answers.ssn))
    ? { field: 'ssn', msg: 'No such number was issued' }
    : undefined;

const degrees = (most: number): KycDataSchema => ({
  type: 'number',
  minimum: -most,
  maximum: most,
});

export const position: KycDataSchema = {
  ...asks({ latitude: degrees(90), longitude: degrees(180) }),
  format: 'gps_location',
};

export const occupation = choiceOf({
  employed: 'Employed',
  self_employed: 'Self-employed',
  student: 'Student',
  retired: 'Retired',
  unemployed: 'Not working',
});

/** Each question with its right answer first. */
export type Exam = Record<string, [question: string, right: string, ...wrong: string[]]>;

/** The answers are offered in the order of the alphabet, which gives nothing away. */
export const examSchema = (exam: Exam) =>
  asks(
    Object.fromEntries(
      Object.entries(exam).map(([name, [title, ...choices]]) => [
        name,
        {
          type: 'string',
          title,
          oneOf: choices.toSorted().map((text) => ({ const: text, title: text })),
        },
      ]),
    ),
  );

export const markExam = (exam: Exam, { answers }: Run) =>
  Object.entries(exam).map(([name, [question, right]]) => ({
    question,
    answer: answers[name],
    correct: answers[name] === right,
  }));

export const hasPassed = (exam: Exam, run: Run) =>
  markExam(exam, run).every(({ correct }) => correct);
