/*
 * Renders a read-only input inside a touchable, which takes the presses for it. The input is
 * hidden from assistive technology and gets neither touches nor keyboard focus, so the touchable
 * carries the label, the role and the value in its place.
 */
import { TextInput, type TextInputProps, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';

interface FieldButtonProps
  extends Pick<TextInputProps, 'addon' | 'groupPosition' | 'label' | 'placeholder'> {
  accessibilityLabel: string | undefined;
  value: string;
  onPress: () => void;
}

/** Looks like a field, and leads to where its value is chosen. */
export const FieldButton = ({ accessibilityLabel, onPress, ...field }: FieldButtonProps) => (
  <Touchable
    accessibilityLabel={accessibilityLabel}
    accessibilityRole="button"
    aria-valuetext={field.value}
    onPress={onPress}
  >
    <View aria-hidden style={styles.untouchable}>
      <TextInput {...field} readOnly tabIndex={-1} />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
