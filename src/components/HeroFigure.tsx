/*
 * Splits a formatted amount into its parts and dims those behind the whole number, on one line
 * that shrinks to fit.
 */
import { Text, type TextProps } from '@frontend/design-system-ui-kit-mobile';
import type { FormattableValue, useAssetFormatter } from '@frontend/formatting-core';

/**
 * Where 1,234.56 is split as Intl does it, "." and "56" are dimmed, while "1", "," and "234" keep
 * their tone.
 */
const FRACTION = new Set(['decimal', 'fraction']);

interface HeroFigureProps extends Pick<TextProps, 'skeleton' | 'testID' | 'type'> {
  value: FormattableValue;
  format: ReturnType<typeof useAssetFormatter>;
}

/** The one large amount at the top of a screen, with its fraction dimmed. */
export const HeroFigure = ({ value, format, ...props }: HeroFigureProps) => (
  <Text {...props} adjustsFontSizeToFit numberOfLines={1} skeletonWidth={200}>
    {format.toParts(value).map((part) =>
      FRACTION.has(part.type) ? (
        <Text key={part.type} tone="dimmed">
          {part.value}
        </Text>
      ) : (
        part.value
      ),
    )}
  </Text>
);
