/*
 * Draws a bottom sheet with one radio group of choices and reports the pressed value. It keeps no
 * state: the mark moves only when the caller passes a new selected value.
 */
import { BottomSheet, Layout, ListItem } from '@frontend/design-system-ui-kit-mobile';

interface ChoiceSheetProps<Value extends string> {
  title: string;
  choices: readonly { value: Value; label: string }[];
  /**
   * A plain string, not Value, since a stored setting may match none of the choices; then no row
   * is marked.
   */
  selected: string;
  onChoose: (value: Value) => void;
}

/** Stays open after a choice, which shows behind it at once. */
export const ChoiceSheet = <Value extends string>({
  title,
  choices,
  selected,
  onChoose,
}: ChoiceSheetProps<Value>) => (
  <BottomSheet isScreensPanel title={title}>
    <Layout accessibilityLabel={title} role="radiogroup">
      {choices.map(({ value, label }) => (
        <ListItem
          key={value}
          selected={value === selected}
          spacingHorizontal={6}
          onPress={() => onChoose(value)}
        >
          <ListItem.Left>
            <ListItem.LeftPrimaryLabel>{label}</ListItem.LeftPrimaryLabel>
          </ListItem.Left>
        </ListItem>
      ))}
    </Layout>
  </BottomSheet>
);
