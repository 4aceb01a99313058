/*
 * Shows a choice as a field that resembles a text input and leaves the choosing to a panel. A
 * press opens the panel with the field's key, options and current value. The result comes back
 * through an event hook given the same key, and goes on to `onChange`. Single and multiple choice
 * share one drawn field, which receives finished text and knows nothing of options.
 */
import { useIsDense } from '@frontend/design-system-core';
import { ChevronDown } from '@frontend/design-system-icons';
import { Card, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { Choice } from '@frontend/kyc-flows';
import { useKycDropdownMultiSelectionEvent, useKycDropdownSelectionEvent } from '../../channels';
import { useOpenPanel } from '../../navigation';
import { FieldFrame, type FieldProps, getFieldPosition } from './FieldFrame';
import { getFieldName, useChoiceOptions } from './fieldTexts';

type Value = Choice['const'];

type PanelFieldProps = Omit<FieldProps, 'onChange'> & {
  text: string | undefined;
  onPress: () => void;
};

/** Looks like a text field, and opens a panel to choose in. */
export function PanelField({ text, onPress, ...props }: PanelFieldProps) {
  const label = getFieldName(props);
  const minHeight = useIsDense() ? 48 : 56;
  // The accessibility label stands for the whole card, so the chosen text is joined to the field's
  // name, as in `Country, Spain`. An empty text counts as no choice: the label is drawn larger and
  // the second row is left out.
  return (
    <FieldFrame {...props}>
      <Card
        accessibilityLabel={text ? `${label}, ${text}` : label}
        groupPosition={getFieldPosition(props)}
        onPress={onPress}
        paddingSize="none"
        variant="on-background"
      >
        <Layout align="center" gap={3} horizontal spacingHorizontal={5} style={{ minHeight }}>
          <Layout flex>
            <Text tone={props.error ? 'negative' : 'neutral'} type={text ? 'body3' : 'body1'}>
              {label}
            </Text>
            {text ? <Text numberOfLines={2}>{text}</Text> : null}
          </Layout>
          <ChevronDown size="sm" tone="neutral" />
        </Layout>
      </Card>
    </FieldFrame>
  );
}

export function DropdownButton(props: FieldProps<Value>) {
  const { name: fieldKey, value, onChange } = props;
  const openPanel = useOpenPanel();
  const options = useChoiceOptions(props);
  // The key must be the one handed to the panel below, since it ties the panel's answer to this
  // field.
  useKycDropdownSelectionEvent(fieldKey, (chosen) => onChange(chosen as Value));
  // Options are matched by strict equality, so the number 1 does not find an option whose value is
  // the string `1`. Without a match the field looks unanswered.
  return (
    <PanelField
      {...props}
      onPress={() =>
        openPanel('KycDropdownOptionsPanel', {
          fieldKey,
          options,
          title: getFieldName(props),
          value,
        })
      }
      text={options.find((option) => option.value === value)?.label}
    />
  );
}

export function MultiSelectDropdown(props: FieldProps<Value[]>) {
  const { name: fieldKey, value = [], onChange } = props;
  const openPanel = useOpenPanel();
  const options = useChoiceOptions(props);
  useKycDropdownMultiSelectionEvent(fieldKey, onChange);
  // Filters the options and not the answer, so the text follows the order of the options and skips
  // answers that have none. With options A, B, C and the answer C, A it reads `A, C`.
  const chosen = options.filter((option) => value.includes(option.value));
  return (
    <PanelField
      {...props}
      onPress={() =>
        openPanel('KycDropdownMultiOptionsPanel', {
          fieldKey,
          options,
          title: getFieldName(props),
          value,
        })
      }
      text={chosen.map(({ label }) => label).join(', ')}
    />
  );
}

/**
 * Second names for the same components, so a change to either dropdown applies under both names.
 */
export const SchemaDropdown = DropdownButton;
export const SchemaMultiSelectDropdown = MultiSelectDropdown;
