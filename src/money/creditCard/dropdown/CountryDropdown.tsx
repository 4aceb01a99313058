/*
 * Lets the customer pick a country from the localized list, or shows it locked when it is fixed. A
 * choice isn't reported through a callback: it travels as `newCountryCode` to the route that the
 * caller names, and comes back in as `countryCode` from there.
 */
import { Lock } from '@frontend/design-system-icons';
import { Notification, TextInput } from '@frontend/design-system-ui-kit-mobile';
import { useCountriesIndex } from '@frontend/monorepo-intl-legacy';
import type { OpenableRoute } from '../../../base/navigation';
import { Dropdown, type DropdownOption } from './Dropdown';

interface CountryDropdownProps {
  countryCode: string | undefined;
  label: string;
  title?: string;
  searchHint?: string;
  /** Why the country can't be changed. */
  fixedInfoNote?: string;
  /** The route that gets the chosen `newCountryCode`. */
  onSelectOptions: { route: OpenableRoute };
}

export function CountryDropdown({
  countryCode,
  label,
  title = label,
  searchHint,
  fixedInfoNote,
  onSelectOptions: { route },
}: CountryDropdownProps) {
  const { countries } = useCountriesIndex();
  const options = Object.entries(countries).map(
    ([code, name]): DropdownOption => ({
      id: code,
      value: code,
      label: name,
      onSelectOption: { route, routeOptions: { newCountryCode: code } },
    }),
  );
  // A code that is missing from the list, or no code at all, selects nothing and the field stays
  // empty.
  const selectedOption = options.find(({ value }) => value === countryCode);
  // The note itself is the switch: with a text the field is locked, without one it opens the list.
  if (!fixedInfoNote) {
    return <Dropdown searchable {...{ label, options, searchHint, selectedOption, title }} />;
  }
  return (
    <>
      <TextInput
        addon={<Lock size="sm" tone="neutral" />}
        disabled
        label={label}
        value={selectedOption?.label ?? ''}
      />
      <Notification text={fixedInfoNote} tone="neutral" />
    </>
  );
}
