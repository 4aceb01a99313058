/*
 * Lets the user pick a country from a searchable bottom sheet. The field shows the name that
 * belongs to the parent's value, and a press on it mounts the sheet. A choice goes from the row
 * through the field to the parent, which must pass the new code back for the name to change.
 */
import { useAppDimensions } from '@frontend/design-system-core';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Layout,
  ListItem,
  matchesSearchTerm,
  SearchInput,
  StateMessage,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import type { CountryInputProps } from '@frontend/funding-sdk';
import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '../texts';
import { ChoiceField } from './controls';

function CountryPickerSheet({
  countries,
  value,
  label,
  onChange,
  onDismiss,
}: CountryInputProps & { onDismiss: () => void }) {
  const { t } = useTranslation();
  // The sheet is mounted just while open, so the search starts empty at each opening.
  const [term, setTerm] = useState('');
  const found = countries.filter(({ name }) => matchesSearchTerm(name, term));
  // The sheet keeps its height while the search narrows the list.
  const minHeight = useAppDimensions().height * 0.7;
  return (
    <BottomSheet onDismiss={onDismiss} style={{ minHeight }} title={label}>
      <Layout gap={3} spacingHorizontal={BOTTOM_SHEET_SPACING}>
        <SearchInput onChange={setTerm} placeholder={t('FUNDING.COUNTRY.SEARCH')} value={term} />
        {found.length === 0 && <StateMessage body={t('FUNDING.COUNTRY.NONE_FOUND')} />}
        <View>
          {found.map(({ code, name }) => (
            <ListItem key={code} onPress={() => onChange(code)} selected={code === value}>
              <ListItem.Left>
                <ListItem.LeftPrimaryLabel>{name}</ListItem.LeftPrimaryLabel>
              </ListItem.Left>
            </ListItem>
          ))}
        </View>
      </Layout>
    </BottomSheet>
  );
}

export function CountryInput(props: CountryInputProps) {
  const { countries, value, label, disabled, error, onChange } = props;
  const [isOpen, setIsOpen] = useState(false);
  // A code that is not in the list, like no code at all, shows an empty field.
  const chosen = countries.find(({ code }) => code === value)?.name ?? '';
  // The rows only report a code; the sheet is closed here, before the parent hears of the choice.
  const choose = (code: string) => {
    setIsOpen(false);
    onChange(code);
  };
  // The inner field takes no touches, so the press reaches the Touchable around it. The spoken
  // label joins what there is: 'Country' and 'France' give 'Country, France', and without a choice
  // just 'Country'.
  return (
    <>
      <Touchable
        accessibilityLabel={[label, chosen].filter(Boolean).join(', ')}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
      >
        <View pointerEvents="none">
          <ChoiceField {...{ label, disabled, error }} value={chosen} />
        </View>
      </Touchable>
      {isOpen && (
        <CountryPickerSheet {...props} onChange={choose} onDismiss={() => setIsOpen(false)} />
      )}
    </>
  );
}
