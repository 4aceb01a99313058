/*
 * Hands a form's submit action down to its text fields through a context, so that a field can
 * submit without being given the handler itself.
 */
import {
  TextInput as DesignSystemTextInput,
  focusNextField,
  Form as PlainForm,
  type TextInputProps,
  useTypedKeys,
} from '@frontend/design-system-ui-kit-mobile';
import type { FormProps } from '@frontend/funding-sdk';
import { createContext, use, useRef } from 'react';
import { View } from 'react-native';
import { FIELD_SIZE } from './controls';

const SubmitContext = createContext<FormProps['onSubmit']>(undefined);

/** Submits with a field's done key, and with Enter in the last field or where the keypad does the typing. */
export function Form({ onSubmit, children }: FormProps) {
  const frame = useRef<View>(null);
  // Returns true for Enter even when there is no onSubmit to call.
  useTypedKeys(frame, (key) => {
    if (key === 'Enter') onSubmit?.();
    return key === 'Enter';
  });
  return (
    <SubmitContext value={onSubmit}>
      <PlainForm>
        <View ref={frame}>{children}</View>
      </PlainForm>
    </SubmitContext>
  );
}

/**
 * The done key first tries to move to the next field and submits if that fails; outside a Form it
 * then does nothing. Props come last, so a field's own onSubmitEditing replaces this.
 */
export function TextInput(props: TextInputProps) {
  const submit = use(SubmitContext);
  return (
    <DesignSystemTextInput
      onSubmitEditing={() => focusNextField() || submit?.()}
      size={FIELD_SIZE}
      {...props}
    />
  );
}
