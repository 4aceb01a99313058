import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';

/** Fonts are files of one weight each, and the value styles are the body styles at weight 500. */
const MEDIUM = { body1: 'value1', body2: 'value2' } as const;

export const GlintBoldText = ({
  type,
  ...props
}: Omit<TextProps, 'type'> & { type: keyof typeof MEDIUM }) => (
  <Text {...props} type={MEDIUM[type]} />
);
