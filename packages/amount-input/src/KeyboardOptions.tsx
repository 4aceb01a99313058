/*
 * Lays quick amounts out as one row of buttons, which scrolls sideways unless `isScrollable` is
 * false. The row picks one button size from the labels taken together and gives each option its
 * index, so that a press can report value, label and place.
 */
import { isScreenNarrow, type Tone, useIsScreenShort } from '@frontend/design-system-core';
import { Button, ButtonGroup, selectionAsync } from '@frontend/design-system-ui-kit-mobile';
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { OnOptionPress, QuickAmountOption } from './QuickAmountChips';

/** More letters than these don't fit a narrow screen at the normal size. */
const LONG_LABELS = 18;

interface SharedProps<Value> {
  onPress: OnOptionPress<Value>;
  isCompact?: boolean;
  accessibilityHint?: string;
}

export function KeyboardOptionsOption<Value>({
  label,
  value,
  index,
  onPress,
  disabled = false,
  isCompact,
  skeleton,
  tone,
  accessibilityHint,
}: SharedProps<Value> & QuickAmountOption<Value> & { index: number; tone?: Tone }) {
  return (
    <Button
      accessibilityHint={accessibilityHint}
      disabled={disabled}
      emphasis="medium"
      onPress={() => {
        // The handler runs first and the haptic tick isn't awaited, so a slow or missing tick
        // never delays the choice.
        onPress(value, label, index);
        void selectionAsync();
      }}
      size={isCompact ? 'xs' : 'md'}
      skeleton={skeleton}
      text={label}
      tone={tone}
    />
  );
}

function OptionsRow<Value>({
  options = [],
  isCompact = false,
  isScrollable = true,
  ...shared
}: SharedProps<Value> & { options?: readonly QuickAmountOption<Value>[]; isScrollable?: boolean }) {
  const isScreenShort = useIsScreenShort();
  // The sum has to exceed the limit: "$100", "$250", "$500" and "$1,000" make 4 + 4 + 4 + 6 = 18
  // and keep the normal size. One letter more makes the buttons "xs", but only on a narrow screen.
  const areLabelsLong = options.reduce((sum, { label }) => sum + label.length, 0) > LONG_LABELS;
  // The label is the React key, so two options in one row must not share it.
  const group = options.length > 0 && (
    <ButtonGroup
      {...((isScreenShort || isCompact) && { spacingTop: 5, spacingVertical: 3 })}
      alignment="inline"
      buttons={options.map((option, index) => (
        <KeyboardOptionsOption
          key={option.label}
          {...option}
          {...shared}
          index={index}
          isCompact={isCompact || (isScreenNarrow && areLabelsLong)}
          tone="neutral"
        />
      ))}
      itemFlex={false}
    />
  );
  if (!isScrollable) return <View style={styles.plain}>{group}</View>;
  return (
    <ScrollView
      contentContainerStyle={styles.content}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
    >
      {group}
    </ScrollView>
  );
}

/** The row of quick amounts above the full-screen keyboard. `memo` would lose the type of its values. */
export const KeyboardOptions = memo(OptionsRow) as typeof OptionsRow;

/**
 * `minWidth` centres a short row in the full width and still lets a long one grow and scroll.
 * Without `flexGrow: 0` the scroller would take up spare height.
 */
const styles = StyleSheet.create({
  plain: { width: '100%', alignItems: 'center' },
  scroller: { flexGrow: 0 },
  content: { minWidth: '100%', justifyContent: 'center' },
});
