/*
 * Holds the search panels behind the country step's fields. Both turn records into options, mark
 * the stored choice as a radio value and, on a press, write the new choice to the store and go
 * back. Countries are searched through useSearch with a debounced term, regions through the index
 * from useRegions.
 */
import { SearchPanel } from '@frontend/kyc-flows-ui-mobile';
import { useCountriesIndex } from '@frontend/monorepo-intl-legacy';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useSignUpNavigation } from '../navigation';
import { setCountry, setRegion } from '../store/account';
import { countrySelector, regionSelector } from '../store/selectors';
import { useTranslation } from '../texts';
import { useUserRegionStateCopy } from './fields';
import { toRegionRecords, useRegions, useSearch } from './search';

/**
 * A country uses its code as both id and value. A region has the abbreviation as id and its
 * numeric id as value, and setRegion takes the number first.
 */
const toOption = (id: string, label: string, value: string | number = id) => ({
  id,
  label,
  value,
  const: value,
});

function useChoose() {
  const navigation = useSignUpNavigation();
  const dispatch = useDispatch();
  return (choice: UnknownAction) => {
    // After the first press goes back, the panel loses focus, so a quick second press is ignored
    // and cannot go back one screen too far.
    if (!navigation.isFocused()) return;
    dispatch(choice);
    navigation.goBack();
  };
}

export function OnboardingCountrySelectPanel() {
  const { t } = useTranslation();
  const { countries } = useCountriesIndex();
  // Gives useSearch the same array until the countries change, not a new one on each render.
  const all = useMemo(
    () => Object.entries(countries).map(([code, name]) => toOption(code, name)),
    [countries],
  );
  const { typedTerm, debouncedSetSearchTerm, options } = useSearch(all);
  const choose = useChoose();
  return (
    <SearchPanel
      choice={{ role: 'radio', values: [useSelector(countrySelector)] }}
      onPress={({ id }) => choose(setCountry(id))}
      onTermChange={debouncedSetSearchTerm}
      options={options}
      term={typedTerm}
      title={t('ONBOARDING.COUNTRY.LABEL')}
    />
  );
}

export function OnboardingRegionSelectPanel() {
  const { t } = useTranslation();
  const country = useSelector(countrySelector);
  const { regions = {}, regionsIndex, isLoading, isStalled } = useRegions(country);
  const [term, setTerm] = useState('');
  const choose = useChoose();
  // A blank term or an absent index leaves this undefined, and the full list shows. A search
  // without hits gives an empty array, which ?? keeps, so the list stays empty.
  const found = term.trim() ? regionsIndex?.search(term.trim()).map(({ item }) => item) : undefined;
  const records = found ?? toRegionRecords(regions);
  // A stalled load ends the pending state, so the stalled text can show instead of an endless
  // wait.
  return (
    <SearchPanel
      choice={{ role: 'radio', values: [useSelector(regionSelector)] }}
      emptyText={isStalled ? t('ONBOARDING.COUNTRY.REGIONS_STALLED') : undefined}
      onPress={({ id: abbr, value }) => choose(setRegion(Number(value), abbr))}
      onTermChange={setTerm}
      options={records.map(({ code, region, id }) => toOption(code, region, id))}
      search={{ isPending: isLoading && !isStalled }}
      term={term}
      title={useUserRegionStateCopy()}
    />
  );
}
