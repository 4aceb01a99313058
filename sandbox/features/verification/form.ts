import type { KycDataSchema } from '@frontend/zweb-internal-handlers';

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

/** One screen with a heading and a sentence. The app adds the step's fields below them. */
export const introduced = (heading: string, sentence: string) => ({
  form: {
    'ui:layout': [
      {
        type: 'screen',
        children: [
          {
            type: 'group',
            props: { spacingHorizontal: '$screen_spacingHorizontal', gap: '2' },
            children: [
              { type: 'text', value: heading, props: { type: '$text_titleHeading' } },
              { type: 'text', value: sentence, props: { type: 'body1', tone: 'neutral' } },
            ],
          },
        ],
      },
    ],
  },
});
