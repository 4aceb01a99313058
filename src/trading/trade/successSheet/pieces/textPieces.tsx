/*
 * Sets the text styles of the sheet's title, description and action rows, each with a limit on its
 * lines. The title alone measures its words against the screen and picks between two type sizes.
 */
import { Foundation, useAppDimensions, useTypeStyle } from '@frontend/design-system-core';
import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';

type Props = Pick<TextProps, 'children' | 'tone'>;

/** Of a letter or digit, in font sizes. */
const LETTER_WIDTH = 0.55;

/** In smaller letters where an amount would otherwise break before its unit. */
export function SuccessSheetTitle(props: Props) {
  const { fontSize } = useTypeStyle('editorial2');
  const { width, fontScale } = useAppDimensions();
  // Divided by the font scale, so that it compares with the unscaled `fontSize`.
  const room = (width - 2 * Foundation.spacing[5]) / fontScale;
  // Only a plain space splits, so an amount tied to its unit by a no-break space counts as one
  // word. Children that aren't a string give no words and keep the larger type.
  const words = typeof props.children === 'string' ? props.children.split(' ') : [];
  // With a font size of 40 and room for 340, a word of 16 characters comes to 352 and is too wide,
  // while one of 15 comes to 330 and fits.
  const isTooWide = words.some(({ length }) => length * fontSize * LETTER_WIDTH > room);
  return (
    <Text
      accessibilityRole="header"
      numberOfLines={4}
      textAlign="center"
      type={isTooWide ? 'editorial3' : 'editorial2'}
      {...props}
    />
  );
}

export const SuccessSheetDescription = ({ tone = 'neutral', children }: Props) => (
  <Text numberOfLines={3} textAlign="center" tone={tone} type="body2">
    {children}
  </Text>
);

export const SuccessSheetActionTitle = (props: Props) => (
  <Text numberOfLines={2} type="label2" {...props} />
);

export const SuccessSheetActionDescription = ({ tone = 'neutral', children }: Props) => (
  <Text numberOfLines={2} tone={tone} type="body3">
    {children}
  </Text>
);
