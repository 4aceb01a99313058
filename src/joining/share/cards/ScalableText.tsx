import { type Tone, typeStyle, useTextThemeRaw } from '@frontend/design-system-core';
import { Text } from '@frontend/design-system-ui-kit-mobile';

const TYPES = ['heroNumber', 'heading1', 'heading2', 'heading3', 'heading4'] as const;

/** Of a digit, in shares of the type's size. */
const CHARACTER_WIDTH = 0.6;

interface ScalableTextProps {
  value: string;
  tone?: Tone;
  /** In layout points: a narrow card takes a smaller type than the length alone would. */
  room?: number;
}

/** The longer the figure, the smaller it is written. */
export function ScalableText({ value, tone = 'primary', room }: ScalableTextProps) {
  const theme = useTextThemeRaw();
  const byLength = Math.min(Math.max(value.length - 12, 0), 3);
  const fitting = TYPES.findIndex(
    (type, place) =>
      place >= byLength &&
      (!room || value.length * CHARACTER_WIDTH * typeStyle(type, theme).fontSize <= room),
  );
  return (
    <Text numberOfLines={1} tone={tone} type={TYPES.at(fitting)}>
      {value}
    </Text>
  );
}
