import { ErrorNotice, OtherAction } from '@frontend/design-system-ui-kit-mobile';
import { useDebouncedValue } from '@frontend/hooks';
import { randomUUID } from 'expo-crypto';
import { useEffect, useEffectEvent, useState } from 'react';
import { emitKycDropdownSelection, type Selection } from '../../channels';
import { type KycPanelParams, type PanelProps, useKycNavigation } from '../../navigation';
import { useTranslation } from '../../texts';
import { toOption } from '../inputs/fieldTexts';
import { SearchPanel } from '../inputs/optionPanels';
import { ADDRESS_SEARCH } from './autocompleteFields';
import { useAddressDetails, useAddressPredictions, useDatasourceSearch } from './queries';

const TYPING_PAUSE_MS = 250;

type SearchProps = KycPanelParams['KycAutocompletePanel'] & {
  term: string;
  onTermChange: (term: string) => void;
  query: string;
  onSelect: (selection: Selection) => void;
};

function AddressSearch({ country, query, onSelect, ...panel }: SearchProps) {
  const { t } = useTranslation();
  const navigation = useKycNavigation();
  const [sessionId] = useState(randomUUID);
  const [chosenId, setChosenId] = useState<string>();
  const { addressPredictions, ...search } = useAddressPredictions(country, query, sessionId, true);
  const address = useAddressDetails(chosenId, sessionId, true);
  const select = useEffectEvent(onSelect);
  useEffect(() => {
    if (address.details) select(address.details);
  }, [address.details]);

  return (
    <SearchPanel
      {...panel}
      emptyText={t(
        query ? 'kycFlows.Form.search.addressEmpty' : 'kycFlows.Form.search.addressHint',
      )}
      footer={
        <>
          <ErrorNotice text={address.error ? t('API_ERROR.CONNECTION') : undefined} />
          <OtherAction
            loading={Boolean(chosenId) && address.isPending}
            onPress={() => navigation.goBack()}
            text={t('kycFlows.Form.search.manual')}
          />
        </>
      }
      onPress={({ id }) => (id === chosenId ? address.refetch() : setChosenId(id))}
      options={addressPredictions.map(({ id, description }) => toOption(id, description))}
      search={search}
    />
  );
}

function DatasourceSearch({ datasource, country, query, onSelect, ...panel }: SearchProps) {
  const { options, ...search } = useDatasourceSearch(datasource, country, query);
  return (
    <SearchPanel
      {...panel}
      onPress={({ value }) => onSelect(value)}
      options={options}
      search={search}
    />
  );
}

export function KycAutocompletePanel({ route: { params } }: PanelProps<'KycAutocompletePanel'>) {
  const navigation = useKycNavigation();
  const [term, setTerm] = useState(params.value ?? '');
  const query = useDebouncedValue(term.trim(), TYPING_PAUSE_MS);
  const Search = params.datasource === ADDRESS_SEARCH ? AddressSearch : DatasourceSearch;

  function select(selection: Selection) {
    if (!navigation.isFocused()) return;
    emitKycDropdownSelection({ key: params.fieldKey, selection });
    navigation.goBack();
  }
  return <Search {...params} onSelect={select} onTermChange={setTerm} query={query} term={term} />;
}
