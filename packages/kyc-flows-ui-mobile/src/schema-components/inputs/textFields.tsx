/*
 * Draws the fields that are typed into: plain text, numbers and phone numbers. The number and
 * phone fields wrap SchemaTextField and hand it a text to show that can differ from the answer
 * they report, so that reading the input doesn't rewrite it during typing. Their keyboard and
 * autofill settings travel in the input prop.
 */
import { TextInput, type TextInputProps } from '@frontend/design-system-ui-kit-mobile';
import {
  getCallingCode,
  readPhoneNumber,
  useTypedPhoneNumber,
} from '@frontend/formatting-core/phone';
import { useCountriesIndex } from '@frontend/monorepo-intl-legacy';
import { useState } from 'react';
import { useTranslation } from '../../texts';
import { useKycFlowCollectionContext } from '../collectionContext';
import { getOwnName } from '../texts/textKeys';
import { FieldFrame, type FieldProps, getFieldPosition } from './FieldFrame';
import { getFieldName, getLabelKey, getPlaceholder } from './fieldTexts';

type AutofillHints = Pick<TextInputProps, 'autoComplete' | 'textContentType'>;

/**
 * Looked up by the last part of a field's path, so a name such as "address.city" finds "city" too.
 * A name that isn't listed adds nothing and leaves autofill off.
 */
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
  // The order of the props matters. Autofill hints come after the line that turns autofill off, so
  // that known names turn it on again, and input comes last, so that a wrapping field overrides
  // everything before it.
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
        {...input}
      />
    </FieldFrame>
  );
}

export function SchemaNumberField({ value, onChange, ...props }: FieldProps<number>) {
  // The text as typed, since "1." and "1.0" are both the number 1.
  const [text, setText] = useState('');
  // Number reads an empty text as 0, so an emptied box is caught first and answers undefined. Text
  // such as "1.2.3" answers NaN.
  const toNumber = (typed: string) => (typed === '' ? undefined : Number(typed));
  return (
    <SchemaTextField
      {...props}
      input={{ inputMode: 'formattedNumber' }}
      onChange={(typed = '') => {
        // The typed text shows for as long as it still reads as the field's value. After "1." the
        // answer is 1, and "1." also reads as 1, so the point stays. If the form then sets 5, the
        // two differ and "5" shows. Object.is takes NaN as equal to itself, so unreadable text
        // also stays while the field holds NaN.
        setText(typed);
        onChange(toNumber(typed));
      }}
      value={Object.is(toNumber(text), value) ? text : String(value ?? '')}
    />
  );
}

/** What was understood of a number, or else how to write one. */
function usePhoneHint(value: string, home: string | undefined): string {
  const { t } = useTranslation();
  const { countries } = useCountriesIndex();
  const number = readPhoneNumber(value, home);
  // A number without a known country name shows alone, since the filter drops the missing part and
  // its separator.
  if (number) return [number.shown, countries[number.country ?? '']].filter(Boolean).join(' · ');
  const code = getCallingCode(home);
  // The hint with an example code needs both a home country and its calling code; lacking either,
  // the general wording shows.
  if (!home || !code) return t('kycFlows.Form.phone.placeholder');
  return t('kycFlows.Form.phone.hint', { country: countries[home] ?? home, code });
}

/**
 * Takes a number as it is written in the customer's country, or with a country code. The answer is
 * the international form, and what is no whole number stays as typed, which passes for none.
 */
export function SchemaPhoneField({ value = '', onChange, field, ...props }: FieldProps<string>) {
  const { accountCountry } = useKycFlowCollectionContext();
  // The box shows text, while value remains the answer. The hint is worked out from the answer,
  // and a description of the field's own takes its place.
  const { text, onType } = useTypedPhoneNumber({ value, onChange, country: accountCountry });
  const hint = usePhoneHint(value, accountCountry);
  return (
    <SchemaTextField
      {...props}
      field={{ ...field, description: field.description ?? hint }}
      input={{ autoComplete: 'tel', inputMode: 'tel', textContentType: 'telephoneNumber' }}
      onChange={(typed = '') => onType(typed)}
      value={text}
    />
  );
}
