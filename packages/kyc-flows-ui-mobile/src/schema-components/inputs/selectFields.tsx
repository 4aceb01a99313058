/*
 * Draws the choices of a question in place, as cards that take one answer or several. The two
 * single selects both end in SingleSelectList, which holds no state: it marks the option that
 * equals the field's value and reports the one pressed. SchemaMultiSelect splits the field's one
 * array into listed choices and the customer's own words, and each change joins them again with
 * the own words last. The multiple option panel shares toggleValue, so ticking works alike in both
 * places.
 */
import { type GroupPosition, Layout, TextInput } from '@frontend/design-system-ui-kit-mobile';
import type { Choice } from '@frontend/kyc-flows';
import { memo, useState } from 'react';
import type { ChoiceOption } from '../../navigation';
import { useTranslation } from '../../texts';
import { getGroupPosition } from '../attributes';
import { ChoiceCard, OptionTexts } from './ChoiceCard';
import { FieldFrame, type FieldProps } from './FieldFrame';
import { getFieldName, toOption, useChoiceOptions } from './fieldTexts';

type Value = Choice['const'];

interface SingleSelectListProps extends FieldProps<Value> {
  data: readonly ChoiceOption[];
  /** One joined list, rather than a card for each choice. */
  wrappedInList?: boolean;
  testID?: string;
}

/**
 * An option is marked by strict equality with the field's value, so a stored "1" doesn't mark an
 * option whose value is the number 1. Group positions are given only for the joined list; separate
 * cards get none and stand further apart.
 */
export const SingleSelectList = ({
  data,
  wrappedInList,
  testID,
  ...props
}: SingleSelectListProps) => (
  <FieldFrame {...props} hasLabelAbove>
    <Layout
      accessibilityLabel={getFieldName(props)}
      gap={wrappedInList ? 1 : 3}
      role="radiogroup"
      testID={testID}
    >
      {data.map((option, place) => (
        <ChoiceCard
          key={option.id}
          groupPosition={wrappedInList ? getGroupPosition(place, data) : undefined}
          hasError={Boolean(props.error)}
          isSelected={option.value === props.value}
          onPress={() => props.onChange(option.value)}
          role="radio"
        >
          <OptionTexts option={option} />
        </ChoiceCard>
      ))}
    </Layout>
  </FieldFrame>
);

interface SingleSelectProps extends FieldProps<Value> {
  options?: readonly ChoiceOption[];
  'data-testid'?: string;
}

/**
 * Options from the caller replace the field's own. The hook runs in either case, because hooks
 * can't be called conditionally.
 */
export function SchemaSingleSelect({ options, ...props }: SingleSelectProps) {
  const ownOptions = useChoiceOptions(props);
  return (
    <SingleSelectList
      {...props}
      data={options ?? ownOptions}
      testID={props['data-testid']}
      wrappedInList
    />
  );
}

export const SchemaRadioButton = (props: FieldProps<Value>) => (
  <SingleSelectList {...props} data={useChoiceOptions(props)} />
);

interface MultiSelectListItemProps {
  item: ChoiceOption;
  isSelected: boolean;
  groupPosition: GroupPosition;
  /**
   * The flag is the state before the press, so true means that the press is to untick.
   */
  handleOptionPress: (item: ChoiceOption, isSelected: boolean) => void;
  isCustomItem?: boolean;
  isCustomValueSelected?: boolean;
  customValue?: string;
  handleChange?: (change: { newCustomValue: string }) => void;
}

export const MultiSelectListItem = memo(function MultiSelectListItem(
  props: MultiSelectListItemProps,
) {
  const { item, isSelected, groupPosition, handleOptionPress, customValue = '' } = props;
  // Built from the label and not from the id, and it gains an ending once ticked. A test that
  // finds the card by its unticked name has to use the other name after the press.
  const testID = `MultiSelectList.Item.${item.label}`;
  return (
    <>
      <ChoiceCard
        groupPosition={groupPosition}
        isSelected={isSelected}
        onPress={() => handleOptionPress(item, isSelected)}
        role="checkbox"
        testID={isSelected ? `${testID}.selected` : testID}
      >
        <OptionTexts option={item} />
      </ChoiceCard>
      {/* Below the card: inside it, a typed space would untick the choice. */}
      {props.isCustomItem && props.isCustomValueSelected && (
        <TextInput
          label={item.label}
          onChange={(newCustomValue) => props.handleChange?.({ newCustomValue })}
          spacingTop={2}
          testID={`${testID}.CustomTextInput`}
          value={customValue}
        />
      )}
    </>
  );
});

/**
 * Gives a new array and leaves the one it was given alone. Adding puts the value at the end, and
 * removing drops every equal entry: 1 toggled in 1, 2, 1 leaves just 2.
 */
export const toggleValue = (values: readonly Value[], value: Value): Value[] =>
  values.includes(value) ? values.filter((other) => other !== value) : [...values, value];

export function SchemaMultiSelect(props: FieldProps<Value[]>) {
  const { t } = useTranslation();
  const { value: chosen = [], onChange, field } = props;
  const options = useChoiceOptions(props);
  // The customer's own words stand last. On the way they may be the same as one of the choices.
  const [typed, setTyped] = useState<Value>();
  // A value is the customer's own if no option has it, or if it is the text last typed and stands
  // last. Say "rent" is an option and the customer is on the way to "rental": chosen is "salary",
  // "rent", typed is "rent" and its place, 1, is the last. It therefore stays in the text box and
  // doesn't tick the "rent" card halfway through the word.
  const isOwn = (value: Value, place: number) =>
    options.every((option) => option.value !== value) ||
    (value === typed && place === chosen.length - 1);
  const own = chosen.filter(isOwn);
  const listed = chosen.filter((value, place) => !isOwn(value, place));
  // Undefined means that there are no own words, which hides the text box. Only the first own
  // value is shown, and typing replaces all of them with the one new text.
  const [customValue] = own;
  // Both parts are always passed, since onChange replaces the whole array. The words must go last
  // and be remembered in typed, as isOwn knows them by exactly that; with no words, typed is
  // cleared.
  function choose(choices: Value[], words: Value[]) {
    setTyped(words[0]);
    onChange([...choices, ...words]);
  }
  // Its value can equal that of a listed option, so the code below tells this item apart by
  // identity and never by value.
  const customItem = { ...toOption(customValue ?? '', t('kycFlows.Form.choice.custom')), id: '' };
  const items = field.allowCustom ? [...options, customItem] : options;
  return (
    <FieldFrame {...props} hasLabelAbove>
      <Layout accessibilityLabel={getFieldName(props)} gap={1} role="group">
        {items.map((item, place) => (
          <MultiSelectListItem
            key={item.id}
            customValue={String(customValue ?? '')}
            groupPosition={getGroupPosition(place, items)}
            handleChange={({ newCustomValue }) => choose(listed, [newCustomValue])}
            handleOptionPress={({ value }, isSelected) =>
              item === customItem
                ? choose(listed, isSelected ? [] : [''])
                : choose(toggleValue(listed, value), own)
            }
            isCustomItem={item === customItem}
            isCustomValueSelected={customValue !== undefined}
            isSelected={item === customItem ? own.length > 0 : listed.includes(item.value)}
            item={item}
          />
        ))}
      </Layout>
    </FieldFrame>
  );
}
