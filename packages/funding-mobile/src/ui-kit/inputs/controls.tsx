/*
 * Adapts the design system's controls to the props of the funding kit: names are mapped, and
 * sizes, tones and emphasis get the kit's defaults. Choices are drawn by a read-only text field,
 * which the dropdown wraps in a menu button.
 */
import { isPro } from '@frontend/design-system-core';
import { ChevronDownSmall, ConvertVertical } from '@frontend/design-system-icons';
import * as DesignSystem from '@frontend/design-system-ui-kit-mobile';
import type {
  DropdownInputProps,
  InputSwitchToggleProps,
  KitCheckboxProps,
  KitCodeInputProps,
  KitIconButtonProps,
} from '@frontend/funding-sdk';
import { useEffect, useRef } from 'react';

export const IconButton = ({ size = 'sm', label, ...props }: KitIconButtonProps) => (
  <DesignSystem.IconButton accessibilityLabel={label} size={size} {...props} />
);

/**
 * A string becomes the label, other content the description, and without a label neither prop is
 * set.
 */
export const Checkbox = ({ size = 'md', label, ...props }: KitCheckboxProps) => (
  <DesignSystem.Checkbox
    {...props}
    {...(typeof label === 'string' ? { label } : label ? { description: label } : undefined)}
    size={size}
  />
);

export function CodeInput({ length, onChange, value, type, ...props }: KitCodeInputProps) {
  const field = useRef<DesignSystem.CodeInputHandle>(null);
  // The value is pushed into the field through its handle, at mount and whenever it changes. An
  // undefined value leaves what was typed in place.
  useEffect(() => {
    if (value !== undefined) field.current?.setValue(value);
  }, [value]);
  return (
    <DesignSystem.CodeInput
      {...props}
      ref={field}
      numberOfDigits={length}
      onChangeText={onChange}
      secureTextEntry={type === 'password'}
    />
  );
}

export const FIELD_SIZE = isPro ? 'lg' : 'xxl';

/** Shows a choice; the press is taken around it. */
export const ChoiceField = (props: DesignSystem.TextInputProps) => (
  <DesignSystem.TextInput
    {...props}
    addon={<ChevronDownSmall size="sm" tone="dimmed" />}
    readOnly
    size={FIELD_SIZE}
    tabIndex={-1}
  />
);

/**
 * Top and bottom become first and last; other positions, and none, pass through unchanged.
 */
const toGroupPosition = (position: DropdownInputProps['position']) => {
  if (position === 'top') return 'first';
  return position === 'bottom' ? 'last' : position;
};

export function DropdownInput({ items, onChange, value, position, ...props }: DropdownInputProps) {
  // An unknown or missing id shows as an empty text.
  const chosen = items.find(({ id }) => id === value)?.label ?? '';
  const field = <ChoiceField {...props} groupPosition={toGroupPosition(position)} value={chosen} />;
  // A disabled dropdown is just the field, with no menu around it to open.
  if (props.disabled) return field;
  return (
    <DesignSystem.ContextMenuButton
      accessibilityLabel={[props.label, chosen].filter(Boolean).join(', ')}
      items={items}
      onChange={onChange}
      value={value ?? ''}
    >
      {field}
    </DesignSystem.ContextMenuButton>
  );
}

export const InputSwitchToggle = ({
  iconStart = ConvertVertical,
  emphasis = 'none',
  size = 'sm',
  tone = 'neutral',
  ...props
}: InputSwitchToggleProps) => (
  <DesignSystem.Button {...props} {...{ iconStart, emphasis, size, tone }} />
);

/**
 * The emphasis is fixed at high, while a caller may choose the size.
 */
export const SegmentedControl = <Id extends string>({
  size = 'sm',
  ...props
}: DesignSystem.SegmentedControlProps<Id>) => (
  <DesignSystem.SegmentedControl {...props} emphasis="high" size={size} />
);

/**
 * The testID comes after the spread, so it stays the same whatever the props hold.
 */
export const Tabs = <Id extends string>({
  variant = 'on-background',
  size = 'md',
  ...props
}: DesignSystem.TabsProps<Id>) => (
  <DesignSystem.Tabs
    {...props}
    size={size}
    testID="funding-mobile:component:Tabs"
    variant={variant}
  />
);
