import type { TextInput, TextInputProps } from 'react-native';
import type { TouchableProps } from '../Touchable';

/** Writes to the field past React, for code that sets its text directly. */
export const writeToField = (field: TextInput, props: TextInputProps) =>
  field.setNativeProps(props);

/** What the surface around the field needs besides its press. */
export const surfaceProps: TouchableProps = {};
