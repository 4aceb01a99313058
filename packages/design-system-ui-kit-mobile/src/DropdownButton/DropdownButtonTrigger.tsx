/*
 * Turns press state, the open state from context and the presence of a value into colours and
 * measures, and hands them to `DropdownFace`. The ground colour is split off from the rest and
 * painted by a view that fills the space behind the content.
 */
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsPressed } from '../primitives';
import { DropdownFace, type DropdownFaceProps, hasValue } from './DropdownFace';
import { MenuOpenContext } from './Menu';
import { useDropdownButtonStyles } from './useDropdownButtonStyle';

export type DropdownButtonTriggerProps = DropdownFaceProps;

/** The face of the older `DropdownButton`, which keeps its pressed look while its menu is open. */
export function DropdownButtonTrigger({
  emphasis = 'medium',
  size = 'lg',
  ...props
}: DropdownButtonTriggerProps) {
  const { isPressed, onPressedChange } = useIsPressed();
  // Undefined where no provider sets it; `active` then falls back to its default of false unless
  // the button is pressed.
  const isOpen = use(MenuOpenContext);
  const { backgroundColor, ...look } = useDropdownButtonStyles({
    active: isPressed || isOpen,
    emphasis,
    selected: hasValue(props.value),
    size,
  });
  return (
    <DropdownFace
      {...props}
      look={look}
      onPressedChange={onPressedChange}
      renderGround={(corners) => (
        <View style={[StyleSheet.absoluteFill, corners, { backgroundColor }]} />
      )}
      size={size}
    />
  );
}
