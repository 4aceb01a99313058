import { ChevronRight } from '@frontend/design-system-icons';
import { Card, Layout } from '@frontend/design-system-ui-kit-mobile';
import { isRecord } from '@frontend/guards';
import { type Answers, joinPath } from '@frontend/kyc-flows';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { useKycDropdownSelectionEvent } from '../../channels';
import { useFlags as useProvidedFlags } from '../../FlagProvider';
import { useOpenPanel } from '../../navigation';
import { useKycFlowCollectionContext } from '../collectionContext';
import { PanelField } from '../inputs/dropdownFields';
import type { FieldProps } from '../inputs/FieldFrame';
import { getFieldName } from '../inputs/fieldTexts';
import { SchemaTextField } from '../inputs/textFields';
import { SchemaText } from '../texts/SchemaText';
import { extractFieldLabel } from '../texts/textKeys';

export const ADDRESS_SEARCH = 'address-autocomplete';

interface AddressProps extends FieldProps<string> {
  onSelectPrediction: (address: Answers) => void;
}

export function SchemaAddressAutocompleteV2({ onSelectPrediction, ...props }: AddressProps) {
  'use no memo';
  const { name = '', value, useFlags = useProvidedFlags } = props;
  const isSearchOffered = useFlags().addressAutocomplete === true;
  const openPanel = useOpenPanel();
  const { accountCountry: country } = useKycFlowCollectionContext();
  useKycDropdownSelectionEvent(ADDRESS_SEARCH, (address) => {
    if (!isRecord(address) || Object.keys(address).length === 0) return;
    onSelectPrediction(address);
    void trackingPlan.autocompleteSuggestionClicked({ serviceType: 'google' });
  });

  const title = extractFieldLabel({ name });
  const search = () =>
    openPanel('KycAutocompletePanel', {
      datasource: ADDRESS_SEARCH,
      fieldKey: ADDRESS_SEARCH,
      country,
      title,
      value,
    });
  return (
    <>
      {isSearchOffered && (
        <Card onPress={search} spacingBottom={4}>
          <Layout align="center" horizontal justify="between">
            <SchemaText i18nKey="Form.addressLookup.search" type="body1" />
            <ChevronRight size="sm" tone="neutral" />
          </Layout>
        </Card>
      )}
      <SchemaTextField {...props} />
    </>
  );
}

/** Not every address has all of them, and none keeps those of the one before. */
const NO_PARTS = { city: undefined, province: undefined, postal_code: undefined };

/** A chosen address fills this field with its street, and the fields beside it with the rest. */
export function SchemaAddressAutocomplete(props: FieldProps<string>) {
  const { disableAddressAutocompleteV2 } = useProvidedFlags();
  if (disableAddressAutocompleteV2) return <SchemaTextField {...props} />;
  const { parentKey, properties = {}, setFieldValue } = props.renderer;

  function fill({ address1, ...parts }: Answers) {
    props.onChange(String(address1 ?? ''));
    for (const [name, part] of Object.entries({ ...NO_PARTS, ...parts })) {
      if (Object.hasOwn(properties, name)) setFieldValue(joinPath(parentKey, name), part);
    }
  }
  return <SchemaAddressAutocompleteV2 {...props} onSelectPrediction={fill} />;
}

export function SchemaRestfulAutocomplete(props: FieldProps<string>) {
  const { name: fieldKey, value, onChange, field } = props;
  const { disableRestfulAutocompleteV2 } = useProvidedFlags();
  const openPanel = useOpenPanel();
  const { accountCountry: country } = useKycFlowCollectionContext();
  useKycDropdownSelectionEvent(fieldKey, (chosen) => onChange(String(chosen)));
  if (disableRestfulAutocompleteV2) return <SchemaTextField {...props} />;

  const params = {
    datasource: field.datasource ?? '',
    fieldKey,
    country,
    title: getFieldName(props),
  };
  return (
    <PanelField {...props} onPress={() => openPanel('KycAutocompletePanel', params)} text={value} />
  );
}
