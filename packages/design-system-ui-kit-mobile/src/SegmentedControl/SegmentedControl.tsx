import {
  Foundation,
  type SpacingProps,
  useAppDimensions,
  useSpacingStyle,
  useTypeStyle,
} from '@frontend/design-system-core';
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
  /**
   * "equal" shares the row among the items, and gives longer labels more of it only where they
   * would be cut; "content" makes each as wide as its label.
   */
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
  /** Of the row, unless it is as wide as its label. */
  share: number | undefined;
  disabled: boolean;
  tabIndex: 0 | -1;
  onPress: () => void;
}) {
  const look = useSegmentedControlItemStyles({ active: isSelected, size });
  const { resolveContentColor, resolvedContentColor } = useResolvedContentColor(look.contentColor);
  const { share, ...buttonProps } = props;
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
        pill: share ? { ...look.styles, paddingHorizontal: 0 } : look.styles,
        textType: SEGMENT_TEXT_TYPES[size],
      }}
      onPressIn={() => resolveContentColor('in')}
      onPressOut={() => resolveContentColor('out')}
      style={share ? [styles.wide, { flex: share }] : undefined}
    />
  );
}

/** Of an average letter, in parts of the font's size. */
const LETTER_WIDTH = 0.56;
/** Between a label and the ends of its pill, in letters. */
const PADDING = 2;

function useShares(items: readonly Segment[], size: SegmentedControlSize): number[] {
  const { fontSize } = useTypeStyle(SEGMENT_TEXT_TYPES[size]);
  const { width, fontScale } = useAppDimensions();
  const room = (width - 2 * Foundation.spacing[5]) / items.length - GAP;
  const lengths = items.map(({ label }) => label.length);
  const isTight = Math.max(...lengths) * fontSize * fontScale * LETTER_WIDTH > room;
  return lengths.map((length) => (isTight ? length + PADDING : 1));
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
  const shares = useShares(items, size);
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
            share={itemSizing === 'equal' ? shares[index] : undefined}
            disabled={disabled}
            tabIndex={rovingTabIndex(index, selectedIndex)}
            onPress={() => onChange(segment.id)}
          />
        ))}
      </View>
    </View>
  );
}

const GAP = 4;

const styles = StyleSheet.create({
  content: { alignSelf: 'flex-start' },
  disabled: { opacity: 0.4 },
  ground: { padding: 4 },
  row: { flexDirection: 'row', gap: GAP },
  // Seven segments on a narrow phone are each a little under the usual touch width.
  wide: { minWidth: 0 },
});
