import type { TextInputProps } from '@frontend/design-system-ui-kit-mobile';
import { getCountryDisplayName } from '@frontend/monorepo-intl-legacy';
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

/** Its value is the whole number: "+5511912345678". */
export function PhoneInputWithCountryCode({ value = '', onChange, ...input }: TextInputProps) {
  const { t } = useTranslation();
  const { DropdownInput, Layout, TextInput } = useOneFundingDepComponents();
  const code = Object.values(CountryCode).find((each) => value.startsWith(each)) ?? CountryCode.US;
  const number = value.startsWith(code) ? value.slice(code.length) : value;
  const items = Object.entries(CountryCode).map(([country, id]) => ({
    id,
    label: `${getCountryDisplayName(country)} (${id})`,
  }));
  return (
    <Layout gap={1}>
      <DropdownInput
        items={items}
        label={t('OneFunding.Addresses.CountryCode')}
        onChange={(chosen) => onChange?.(chosen + number)}
        position="top"
        value={code}
      />
      <TextInput
        {...input}
        groupPosition="last"
        inputMode="tel"
        onChange={(typed) => onChange?.(code + typed.replace(/\D/g, ''))}
        value={number}
      />
    </Layout>
  );
}
