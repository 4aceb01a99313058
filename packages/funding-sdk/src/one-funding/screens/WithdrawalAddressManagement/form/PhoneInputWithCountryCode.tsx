/*
 * Splits one phone number between a country dropdown and a text field for its national part, and
 * reports every change as a whole number. The number stays with the caller; the only state kept
 * here is the country last chosen.
 */
import type { TextInputProps } from '@frontend/design-system-ui-kit-mobile';
import { readPhoneNumber, useTypedPhoneNumber } from '@frontend/formatting-core/phone';
import { getCountryDisplayName } from '@frontend/monorepo-intl-legacy';
import { useState } from 'react';
import { useOneFundingDepComponents } from '../../../context';
import { useTranslation } from '../texts';

/** Of the countries whose payment schemes name an account by its phone. No code begins another. */
export const CountryCode = {
  US: '+1',
  MX: '+52',
  AR: '+54',
  BR: '+55',
  CO: '+57',
  GB: '+44',
  PL: '+48',
  AU: '+61',
} as const;

type Country = keyof typeof CountryCode;
const COUNTRIES = Object.keys(CountryCode) as Country[];

const findCountry = (number: string) =>
  COUNTRIES.find((country) => number.startsWith(CountryCode[country]));

/** Its value is the whole number: "+5511912345678". A code alone chooses the country. */
export function PhoneInputWithCountryCode({ value = '', onChange, ...input }: TextInputProps) {
  const { t } = useTranslation();
  const { DropdownInput, Layout, TextInput } = useOneFundingDepComponents();
  const [chosen, setChosen] = useState<Country>(findCountry(value) ?? 'US');
  // A code in the value wins over the choice, so a typed or pasted "+55..." moves the dropdown to
  // BR. `chosen` counts only while no known code is there, as with an empty value.
  const country = findCountry(value) ?? chosen;
  const isCodeOnly = value === CountryCode[country];
  const { text, onType } = useTypedPhoneNumber({
    value: isCodeOnly ? '' : value,
    onChange: (number) => onChange?.(number),
    country,
    form: 'national',
  });

  function choose(next: Country) {
    setChosen(next);
    // `next` is passed along because `country` still holds the old choice until the next render.
    onType(readPhoneNumber(text)?.national ?? text, next);
  }

  // `groupPosition` and `inputMode` come after `input`, so they override what the caller passes.
  return (
    <Layout gap={1}>
      <DropdownInput
        items={COUNTRIES.map((id) => ({
          id,
          label: `${getCountryDisplayName(id)} (${CountryCode[id]})`,
        }))}
        label={t('OneFunding.Addresses.CountryCode')}
        onChange={(id) => choose(id as Country)}
        position="top"
        value={country}
      />
      <TextInput {...input} groupPosition="last" inputMode="tel" onChange={onType} value={text} />
    </Layout>
  );
}
