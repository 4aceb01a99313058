import { TextInput, type TextInputProps } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { getOwnName } from '../texts/textKeys';
import { FieldFrame, type FieldProps, getFieldPosition } from './FieldFrame';
import { getFieldName, getLabelKey, getPlaceholder } from './fieldTexts';

type AutofillHints = Pick<TextInputProps, 'autoComplete' | 'textContentType'>;

const AUTOFILL_HINTS = new Map<string, AutofillHints>([
  ['first_name', { autoComplete: 'given-name', textContentType: 'givenName' }],
  ['last_name', { autoComplete: 'family-name', textContentType: 'familyName' }],
  ['address1', { autoComplete: 'street-address', textContentType: 'streetAddressLine1' }],
  ['city', { autoComplete: 'postal-address-locality', textContentType: 'addressCity' }],
  ['postal_code', { autoComplete: 'postal-code', textContentType: 'postalCode' }],
]);

export const getAutocompleteProps = (fieldName: string): AutofillHints =>
  AUTOFILL_HINTS.get(fieldName) ?? {};

export function SchemaTextField({
  input,
  ...props
}: FieldProps<string> & { input?: TextInputProps }) {
  const { name, field, value = '', onChange, onBlur, error } = props;
  const label = getFieldName(props);
  const isEmail = field.format === 'email';
  return (
    <FieldFrame {...props}>
      <TextInput
        accessibilityLabel={label}
        // Neither the browser nor the keyboard is to remember a tax or document number.
        autoComplete="off"
        autoCorrect={false}
        {...getAutocompleteProps(getOwnName(name))}
        {...(isEmail && { autoCapitalize: 'none', inputMode: 'email' })}
        error={Boolean(error)}
        groupPosition={getFieldPosition(props)}
        label={getLabelKey(props) === '' ? undefined : label}
        onChange={onChange}
        onEndEditing={onBlur}
        placeholder={getPlaceholder(props.placeholder)}
        value={value}
        variant="default"
        {...input}
      />
    </FieldFrame>
  );
}

export function SchemaNumberField({ value, onChange, ...props }: FieldProps<number>) {
  // The text as typed, since "1." and "1.0" are both the number 1.
  const [text, setText] = useState('');
  const toNumber = (typed: string) => (typed === '' ? undefined : Number(typed));
  return (
    <SchemaTextField
      {...props}
      input={{ inputMode: 'formattedNumber' }}
      onChange={(typed = '') => {
        setText(typed);
        onChange(toNumber(typed));
      }}
      value={Object.is(toNumber(text), value) ? text : String(value ?? '')}
    />
  );
}

/** The answer is the international form: a plus and digits. */
export const SchemaPhoneField = ({ onChange, ...props }: FieldProps<string>) => (
  <SchemaTextField
    placeholder="phone.placeholder"
    {...props}
    input={{ autoComplete: 'tel', inputMode: 'tel', textContentType: 'telephoneNumber' }}
    onChange={(typed = '') => onChange(typed && `+${typed.replace(/\D/g, '')}`)}
  />
);
