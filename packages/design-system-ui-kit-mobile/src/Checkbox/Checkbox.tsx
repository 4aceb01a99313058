/*
 * Joins the parts of a checkbox: `useCheckboxStyle` picks measures and colours, `LabelledMark`
 * lays out the texts and takes the press, and `MarkShape` draws the box around the tick. The
 * component keeps no selection of its own; `selected` comes in and `onChange` only reports a
 * press.
 */
import { CheckSmall } from '@frontend/design-system-icons';
import { IconSlot, useIsPressed } from '../primitives';
import { LabelledMark, type MarkProps } from './LabelledMark';
import { MarkShape } from './MarkShape';
import { useCheckboxStyle } from './useCheckboxStyle';

export interface CheckboxProps extends MarkProps {
  /** Leave it out inside a row that takes the press and has the role "checkbox" itself. */
  onChange?: () => void;
}

export function Checkbox({ onChange, emphasis = 'high', size = 'md', ...props }: CheckboxProps) {
  const { selected, error, label, description } = props;
  const look = useCheckboxStyle({ emphasis, hasLabel: Boolean(label || description), size });
  const { borderRadius, iconMargin, iconSize } = look;
  const { isPressed, onPressedChange } = useIsPressed();
  const state = selected ? 'checked' : 'unchecked';
  // A press wins over an error. The result completes a key of `look`: selected and pressed gives
  // `checkedHoverBackgroundColor`, while unselected and at rest gives `uncheckedBackgroundColor`.
  const mood = (isPressed && 'Hover') || (error && 'Error') || '';
  const backgroundColor = look[`${state}${mood}BackgroundColor`];
  return (
    <LabelledMark
      {...props}
      activeOpacity={1}
      look={{ ...look, markSize: iconSize }}
      onPress={onChange}
      onPressedChange={onPressedChange}
      role="checkbox"
    >
      <MarkShape
        error={error}
        selected={selected}
        size={iconSize}
        style={{ backgroundColor, borderRadius, marginVertical: iconMargin }}
      >
        <IconSlot color={look.iconColor} icon={CheckSmall} size={iconSize} />
      </MarkShape>
    </LabelledMark>
  );
}
