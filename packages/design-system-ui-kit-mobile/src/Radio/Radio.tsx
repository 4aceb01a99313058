/*
 * Draws a radio mark with the parts that checkboxes use, giving them the measures and colours from
 * `useRadioStyle`. It keeps no state: whether it is selected comes from the props, and a press is
 * only passed on.
 */
import { Foundation, useTextColor } from '@frontend/design-system-core';
import { View } from 'react-native';
import { LabelledMark, type MarkProps } from '../Checkbox/LabelledMark';
import { MarkShape } from '../Checkbox/MarkShape';
import { useRadioStyle } from './useRadioStyle';

export interface RadioProps extends MarkProps {
  /** Leave it out inside a row that takes the press and has the role "radio" itself. */
  onPress?: () => void;
}

/** The mark of one choice among several. */
export function Radio({ onPress, emphasis = 'high', size = 'md', ...props }: RadioProps) {
  // Both are read here but stay in `props`, so `LabelledMark` receives them too. `emphasis` and
  // `size` are taken out and take effect through `look`.
  const { selected, error } = props;
  const look = useRadioStyle({ selected, emphasis, size, error });
  const { backgroundColor, buttonOffset, buttonSize, selectionDotSize } = look;
  const labelColor = useTextColor({ tone: 'primary' });
  const descriptionColor = useTextColor({ tone: 'neutral' });
  // Turns the spacing step into points, which is what `gap` carries.
  const gap = Foundation.spacing[look.contentGap];
  const borderRadius = Foundation.borderRadius.round;
  return (
    <LabelledMark
      {...props}
      look={{ ...look, markSize: buttonSize, gap, labelColor, descriptionColor }}
      onPress={onPress}
      role="radio"
    >
      <MarkShape
        error={error}
        selected={selected}
        size={buttonSize}
        style={{ backgroundColor, borderRadius, marginVertical: buttonOffset }}
      >
        <View
          style={{
            width: selectionDotSize,
            height: selectionDotSize,
            borderRadius,
            backgroundColor: look.selectionDotColor,
          }}
        />
      </MarkShape>
    </LabelledMark>
  );
}
