import {
  Checkbox,
  type CheckboxProps,
  FieldError,
  PasswordInput,
  TextInput,
  type TextInputProps,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import {
  type Control,
  type ControllerRenderProps,
  type FieldPath,
  type FieldPathByValue,
  type FieldValues,
  useController,
} from 'react-hook-form';

interface Binding<Values extends FieldValues, Name> {
  control: Control<Values, unknown, unknown>;
  name: Name;
}

export interface FieldProps<Values extends FieldValues, Name extends FieldPath<Values>>
  extends Binding<Values, Name> {
  children: (field: ControllerRenderProps<Values, Name>, hasError: boolean) => ReactNode;
}

/** Binds any control to a field of a form, and shows the field's error below it. */
export function Field<Values extends FieldValues, Name extends FieldPath<Values>>({
  control,
  name,
  children,
}: FieldProps<Values, Name>) {
  const { field, fieldState } = useController({ control, name });
  return (
    <FieldError text={fieldState.error?.message}>{children(field, fieldState.invalid)}</FieldError>
  );
}

export type TextFieldProps<Values extends FieldValues> = Binding<
  Values,
  FieldPathByValue<Values, string | undefined>
> &
  Omit<TextInputProps, 'defaultValue' | 'error' | 'onChange' | 'onEndEditing' | 'ref' | 'value'> & {
    /** Hides the text until the customer asks to see it. */
    isSecret?: boolean;
  };

export function TextField<Values extends FieldValues>({
  control,
  name,
  isSecret,
  ...input
}: TextFieldProps<Values>) {
  const Input = isSecret ? PasswordInput : TextInput;
  return (
    <Field control={control} name={name}>
      {({ value, onChange, onBlur, ref }, hasError) => (
        <Input
          {...input}
          error={hasError}
          // A browser's keyboard has letters in any mode.
          onChange={(text) =>
            onChange(input.inputMode === 'numeric' ? text.replace(/\D/g, '') : text)
          }
          onEndEditing={onBlur}
          ref={ref}
          value={value ?? ''}
        />
      )}
    </Field>
  );
}

export function CheckboxField<Values extends FieldValues>({
  control,
  name,
  ...checkbox
}: Binding<Values, FieldPathByValue<Values, boolean>> &
  Omit<CheckboxProps, 'error' | 'onChange' | 'selected'>) {
  return (
    <Field control={control} name={name}>
      {({ value, onChange }, hasError) => (
        <Checkbox
          {...checkbox}
          error={hasError}
          onChange={() => onChange(!value)}
          selected={value}
        />
      )}
    </Field>
  );
}
