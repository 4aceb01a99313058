import { type SpacingProps, useSpacingStyle } from '@frontend/design-system-core';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type IconSource, rovingKeys } from '../primitives';
import { ChoiceButton, rovingTabIndex, useFrameOverhang } from './ChoiceButton';
import {
  SEGMENT_TEXT_TYPES,
  type SegmentedControlSize,
  useResolvedContentColor,
  useSegmentedControlItemStyles,
  useSegmentedControlStyle,
} from './useSegmentedControlStyles';

export interface Segment<Id extends string = string> {
  id: Id;
  /** May be empty beside an icon; then say with `accessibilityLabel` what it stands for. */
  label: string;
  accessibilityLabel?: string;
  icon?: IconSource;
}

export interface SegmentedControlProps<Id extends string = string>
  extends SpacingProps,
    Pick<ViewProps, 'accessibilityLabel' | 'testID'> {
  items: readonly Segment<Id>[];
  /** The id of the chosen item. */
  value: Id | undefined;
  onChange: (id: Id) => void;
  disabled?: boolean;
  /** "equal" shares the row among the items; "content" makes each as wide as its label. */
  itemSizing?: 'equal' | 'content';
  size?: SegmentedControlSize;
  /** "high" puts the items on a common ground. */
  emphasis?: 'low' | 'high';
}

function SegmentButton<Id extends string>({
  segment,
  isSelected,
  size,
  ...props
}: {
  segment: Segment<Id>;
  isSelected: boolean;
  size: SegmentedControlSize;
  isWide: boolean;
  disabled: boolean;
  tabIndex: 0 | -1;
  onPress: () => void;
}) {
  const look = useSegmentedControlItemStyles({ active: isSelected, size });
  const { resolveContentColor, resolvedContentColor } = useResolvedContentColor(look.contentColor);
  const { isWide, ...buttonProps } = props;
  return (
    <ChoiceButton
      {...buttonProps}
      role="radio"
      accessibilityLabel={segment.accessibilityLabel}
      label={segment.label}
      icon={segment.icon}
      isSelected={isSelected}
      look={{
        backgroundColor: isSelected ? look.backgroundColor : undefined,
        contentColor: resolvedContentColor,
        iconSize: look.iconSize,
        // Sharing the row gives the pill its width; a padding would only cut its label short.
        pill: isWide ? { ...look.styles, paddingHorizontal: 0 } : look.styles,
        textType: SEGMENT_TEXT_TYPES[size],
      }}
      onPressIn={() => resolveContentColor('in')}
      onPressOut={() => resolveContentColor('out')}
      style={isWide && styles.wide}
    />
  );
}

/** A row of choices of which exactly one holds, such as the intervals of a chart. */
export function SegmentedControl<Id extends string>(props: SegmentedControlProps<Id>) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const {
    items,
    value,
    onChange,
    disabled = false,
    itemSizing = 'equal',
    size = 'sm',
    emphasis = 'low',
    ...viewProps
  } = restProps;
  const { borderRadius } = useSegmentedControlStyle({ disabled, size });
  const resting = useSegmentedControlItemStyles({ active: false, size });
  const marginVertical = -useFrameOverhang({
    pill: resting.styles,
    textType: SEGMENT_TEXT_TYPES[size],
  });
  const selectedIndex = items.findIndex(({ id }) => id === value);

  return (
    <View
      {...viewProps}
      {...rovingKeys('radio')}
      role="radiogroup"
      style={[
        itemSizing === 'content' && styles.content,
        emphasis === 'high' && [
          styles.ground,
          { backgroundColor: resting.backgroundColor, borderRadius },
        ],
        disabled && styles.disabled,
        spacingStyle,
      ]}
    >
      <View style={[styles.row, { marginVertical }]}>
        {items.map((segment, index) => (
          <SegmentButton
            key={segment.id}
            segment={segment}
            isSelected={index === selectedIndex}
            size={size}
            isWide={itemSizing === 'equal'}
            disabled={disabled}
            tabIndex={rovingTabIndex(index, selectedIndex)}
            onPress={() => onChange(segment.id)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'flex-start' },
  disabled: { opacity: 0.4 },
  ground: { padding: 4 },
  row: { flexDirection: 'row', gap: 4 },
  // Seven segments on a narrow phone are each a little under the usual touch width.
  wide: { flex: 1, minWidth: 0 },
});
