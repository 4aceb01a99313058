/*
 * Draws the form's fields as inputs joined in one block. The hook makes one controlled component
 * for each field, and `Group` clones it with its `position`, which is then translated into the
 * kit's own words. Each component binds its field to the form by name and picks a dropdown, a
 * phone input or a text input.
 */
import { deferComponent } from '@frontend/app-core';
import { Field } from '@frontend/forms';
import type { ReactNode } from 'react';
import type { Control } from 'react-hook-form';
import { useOneFundingDepComponents } from '../../../context';
import { Group, type GroupPosition } from './Group';
import {
  type FieldValues,
  getKeyboardTypeFromBackendValidationInfo,
  type UiFormField,
} from './uiFormFields';
import type { WithdrawalAddressForm } from './useWithdrawalAddressForm';

function PhoneInputWait() {
  const { SkeletonItem } = useOneFundingDepComponents();
  return <SkeletonItem height={56} width="100%" />;
}

/**
 * The dynamic import keeps the phone input and its number formatting out of this module's static
 * imports, and the skeleton fills its place until they arrive.
 */
const PhoneInput = deferComponent(
  () => import('./PhoneInputWithCountryCode'),
  (module) => module.PhoneInputWithCountryCode,
  PhoneInputWait,
);

/**
 * A lone field has no neighbour to join, so the kit gets no position for it.
 */
const KIT_POSITIONS = {
  top: 'first',
  middle: 'middle',
  bottom: 'last',
  single: undefined,
} as const;

interface FormState extends Pick<WithdrawalAddressForm, 'getLabel' | 'isSubmitting'> {
  control: Control<FieldValues, unknown, unknown>;
}

interface ControlledFieldProps extends FormState {
  field: UiFormField;
  position?: GroupPosition;
}

export function ControlledUiFormFieldComponent({
  field,
  position = 'single',
  control,
  getLabel,
  isSubmitting,
}: ControlledFieldProps) {
  const { DropdownInput, SDKIcon, TextInput } = useOneFundingDepComponents();
  const { fieldName, fieldType, backendValidationInfo: info, sdkIcon } = field;
  const Input = fieldType === 'phone' ? PhoneInput : TextInput;
  // A memo has to arrive exactly as it was given, so its words aren't capitalised although its
  // type is "string".
  const isWords = info?.type === 'string' && fieldName !== 'memo';
  return (
    <Field control={control} name={fieldName}>
      {({ ref, value = field.defaultValue ?? '', onChange }, hasError) => {
        // The default is only shown, not written into the form; `getValuesToSend` falls back on
        // the same one. A field that was emptied holds '' rather than `undefined`, so its default
        // doesn't come back.
        const common = {
          label: getLabel(field),
          value,
          disabled: field.isDisabled,
          // The form takes the new value first, so whatever `onEdit` sets in other fields comes
          // after it.
          onChange(edited: string) {
            onChange(edited);
            field.onEdit?.(edited);
          },
        };
        // The presence of options decides, not the type.
        return info?.options ? (
          <DropdownInput
            {...common}
            error={hasError}
            items={info.options.map(({ value: id, label }) => ({ id, label }))}
            position={KIT_POSITIONS[position]}
          />
        ) : (
          <Input
            {...common}
            ref={ref}
            addonStart={sdkIcon && <SDKIcon icon={sdkIcon} size="sm" />}
            autoCapitalize={isWords ? 'words' : 'none'}
            autoComplete="off"
            autoCorrect={false}
            error={hasError}
            groupPosition={KIT_POSITIONS[position]}
            inputMode={getKeyboardTypeFromBackendValidationInfo(info)}
            readOnly={field.isReadOnly || isSubmitting}
          />
        );
      }}
    </Field>
  );
}

/** The fields as one joined block. */
export function useRenderFundingInputFormFields(
  fields: readonly UiFormField[],
  { control, getLabel, isSubmitting }: FormState,
): ReactNode {
  // No `allowedComponents` is given, so every field counts as a member and gets a position.
  const { Layout } = useOneFundingDepComponents();
  return (
    <Group enabled wrapper={<Layout gap={1} />}>
      {fields.map((field) => (
        <ControlledUiFormFieldComponent
          key={field.fieldName}
          {...{ field, control, getLabel, isSubmitting }}
        />
      ))}
    </Group>
  );
}
