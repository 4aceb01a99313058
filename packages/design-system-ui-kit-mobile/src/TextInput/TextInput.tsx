import {
  isPro,
  type SpacingProps,
  useSpacingStyle,
  useTypeStyle,
} from '@frontend/design-system-core';
import { type ReactNode, type Ref, use, useState } from 'react';
import {
  type BlurEvent,
  type FocusEvent,
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useIsInContainer } from '../Container';
import { FieldErrorId } from '../FormScreen/fieldErrorId';
import { hasRealKeyboard } from '../NumberKeyboard/hasRealKeyboard';
import {
  type GroupPosition,
  MIN_TOUCH_TARGET,
  PressHighlight,
  usePressProgress,
} from '../primitives';
import { alignLines } from '../Text/alignLines';
import { Touchable } from '../Touchable';
import { FloatingLabel } from './FloatingLabel';
import { surfaceProps } from './fieldElement';
import { GrowingTextInput } from './GrowingTextInput';
import type { NumberFieldFormat } from './numberField';
import { type TextInputHandle, useFieldHandle } from './useFieldHandle';
import { useNumberField } from './useNumberField';
import {
  type TextInputSize,
  type TextInputVariant,
  useTextInputColors,
  useTextInputStyle,
} from './useTextInputStyle';

export interface TextInputProps
  extends SpacingProps,
    Omit<
      PlatformTextInputProps,
      'editable' | 'inputMode' | 'onChange' | 'onChangeText' | 'onEndEditing' | 'style'
    > {
  onChange?: (text: string) => void;
  /** Called as the field loses the focus: browsers have no event of this name. */
  onEndEditing?: () => void;
  /** Stands in the empty field, and above the text otherwise. */
  label?: string;
  /** At the end of the field: an icon, or a button. */
  addon?: ReactNode;
  /** At the start of the field: an icon. */
  addonStart?: ReactNode;
  disabled?: boolean;
  error?: boolean;
  size?: TextInputSize;
  /** Unless given, the field suits the container or the screen that it stands on. */
  variant?: TextInputVariant;
  /** The place in a column of joined fields; `Group` sets it. */
  groupPosition?: GroupPosition;
  /** The place in a row of joined fields; `Group.Horizontal` sets it. */
  horizontalGroupPosition?: GroupPosition;
  /**
   * "formattedNumber": `value` and `onChange` hold plain numbers, "1234.5", whatever was typed or
   * pasted. Text that is none, or that `format` has no room for, stands as an error, and is "".
   */
  inputMode?: PlatformTextInputProps['inputMode'] | 'formattedNumber';
  /** Its separators are the customer's own unless given. */
  format?: Partial<NumberFieldFormat>;
  /** A press anywhere on the field focuses it. */
  focusOnPress?: boolean;
  ref?: Ref<TextInputHandle>;
}

export function TextInput(props: TextInputProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const isInContainer = useIsInContainer();
  const {
    value,
    defaultValue,
    onChange,
    onBlur,
    onEndEditing,
    onFocus,
    label,
    placeholder,
    addon,
    addonStart,
    readOnly = false,
    disabled = false,
    error: hasError = false,
    size = isPro ? 'lg' : 'xxl',
    variant = isInContainer ? 'default' : 'on-background',
    groupPosition,
    horizontalGroupPosition,
    inputMode,
    format,
    focusOnPress = true,
    accessibilityLabel = label,
    multiline = false,
    ref,
    ...platformProps
  } = restProps;
  const [isFocused, setIsFocused] = useState(false);
  const { field, text, setText } = useFieldHandle({ value, defaultValue, ref });
  const change = (next: string) => {
    if (value === undefined) setText(next);
    onChange?.(next);
  };
  const isNumber = inputMode === 'formattedNumber';
  const number = useNumberField({ value: text, onChange: change, format });
  const error = hasError || (isNumber && number.isRefused);

  const look = useTextInputStyle({ size, variant, groupPosition, horizontalGroupPosition });
  const { corners, paddingHorizontal, paddingVertical, types } = look;
  const colors = useTextInputColors({ variant, error, isFocused });
  const { lineHeight, ...font } = useTypeStyle(types.text);
  const { fontScale } = useWindowDimensions();
  const labelLine = useTypeStyle(types.label).lineHeight;
  const labelHeight = label ? labelLine * fontScale : 0;
  const textsHeight = lineHeight * fontScale + labelHeight;
  const height = Math.max(lineHeight + 2 * paddingVertical, textsHeight + 8, MIN_TOUCH_TARGET);
  const room = (height - textsHeight) / 2;
  const { progress, onPressedChange } = usePressProgress();

  const textStyle = {
    color: colors.textColor,
    textAlign: alignLines(platformProps.textAlign),
  };
  const fieldProps = {
    placeholderTextColor: colors.placeholderColor,
    selectionColor: colors.caretColor,
    'aria-describedby': use(FieldErrorId),
    // There is no keyboard to put away, and what is refused can be typed anew at once.
    ...(hasRealKeyboard() && { blurOnSubmit: false }),
    ...platformProps,
    ...(isNumber ? number.fieldProps : { value, defaultValue, onChangeText: change }),
    ref: field,
    accessibilityLabel,
    'aria-disabled': disabled || undefined,
    'aria-invalid': error || undefined,
    inputMode: isNumber ? 'decimal' : inputMode,
    onBlur: (event: BlurEvent) => {
      setIsFocused(false);
      number.leaveDraft();
      onBlur?.(event);
      onEndEditing?.();
    },
    onFocus: (event: FocusEvent) => {
      setIsFocused(true);
      onFocus?.(event);
    },
    placeholder,
    readOnly: readOnly || disabled,
  };

  return (
    <Touchable
      {...surfaceProps}
      accessibilityRole="none"
      accessible={false}
      activeOpacity={1}
      disabled={disabled}
      onPress={focusOnPress && !readOnly ? () => field.current?.focus() : undefined}
      onPressedChange={readOnly ? undefined : onPressedChange}
      style={[
        styles.surface,
        surfaceProps.style,
        { gap: look.gap, paddingHorizontal },
        disabled && styles.disabled,
        spacingStyle,
      ]}
      tabIndex={-1}
    >
      <PressHighlight
        progress={progress}
        color={look.backgroundColor}
        pressedColor={look.hoverColor}
        style={corners}
      />
      {addonStart}
      <View style={styles.texts}>
        {multiline ? (
          <GrowingTextInput
            {...fieldProps}
            font={{ ...font, lineHeight }}
            // Outside the field, so that no line scrolls behind the label.
            frameStyle={{ marginTop: room + labelHeight, marginBottom: room }}
            style={textStyle}
            text={text}
          />
        ) : (
          <PlatformTextInput
            {...fieldProps}
            style={[
              styles.field,
              font,
              textStyle,
              { minHeight: height, paddingTop: room + labelHeight, paddingBottom: room },
            ]}
          />
        )}
        {label && (
          <FloatingLabel
            color={colors.labelColor}
            height={multiline ? height : undefined}
            isRaised={isFocused || text !== '' || Boolean(placeholder)}
            text={label}
            types={types}
          />
        )}
      </View>
      {addon}
      <View pointerEvents="none" style={[StyleSheet.absoluteFill, corners, colors.border]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  disabled: { opacity: 0.48 },
  field: { width: '100%', paddingHorizontal: 0 },
  surface: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
