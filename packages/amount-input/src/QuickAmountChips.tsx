import { useIsScreenShort } from '@frontend/design-system-core';
import { Button, Layout, selectionAsync } from '@frontend/design-system-ui-kit-mobile';

export interface QuickAmountOption<Value> {
  label: string;
  value: Value;
  /** The amount is this one. */
  selected?: boolean;
  disabled?: boolean;
  skeleton?: boolean;
}

export type OnOptionPress<Value> = (value: Value, label: string, index: number) => void;

export function QuickAmountChip<Value>({
  option: { label, value, selected, disabled, skeleton },
  index,
  onPress,
}: {
  option: QuickAmountOption<Value>;
  index: number;
  onPress: OnOptionPress<Value>;
}) {
  return (
    <Layout flex>
      <Button
        disabled={disabled}
        emphasis="medium"
        fullWidth
        onPress={() => {
          onPress(value, label, index);
          void selectionAsync();
        }}
        size={useIsScreenShort() ? 'xxs' : 'sm'}
        skeleton={skeleton}
        text={label}
        tone={selected ? 'brand' : 'neutral'}
      />
    </Layout>
  );
}

/** The first option stands at the far end. */
export function QuickAmountChips<Value>({
  options,
  onPress,
}: {
  options: readonly QuickAmountOption<Value>[];
  onPress: OnOptionPress<Value>;
}) {
  const chips = options.map((option, index) => (
    <QuickAmountChip
      // biome-ignore lint/suspicious/noArrayIndexKey: placeholders may share a label
      key={`${option.label}-${index}`}
      index={index}
      onPress={onPress}
      option={option}
    />
  ));
  // Reversed here and not by the layout, since keyboards and screen readers go by this order.
  return (
    <Layout gap={3} horizontal spacingHorizontal={5}>
      {chips.reverse()}
    </Layout>
  );
}
