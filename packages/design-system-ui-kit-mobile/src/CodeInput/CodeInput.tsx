/*
 * Keeps the code as one string, which a nearly transparent text field edits and a row of boxes
 * mirrors. An edit first goes through nextCode, which reduces the field's text to the digits that
 * count. A changed code is stored and reported, and a full one is then reported as filled. The
 * owner's handle writes to the same state but passes by these reports.
 */
import { Foundation, type SpacingProps, useSpacingStyle } from '@frontend/design-system-core';
import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { LeftToRightView } from '../SvgChart/LeftToRightView';
import { Text } from '../Text';
import { useTranslation } from '../texts';
import { CodeCell } from './CodeCell';
import { nextCode } from './nextCode';

export interface CodeInputHandle {
  /** Replaces the digits; neither `onChangeText` nor `onFilled` hears of it. */
  setValue: (code: string) => void;
  focus: () => void;
  blur: () => void;
}

export interface CodeInputProps extends SpacingProps {
  numberOfDigits?: number;
  onChangeText?: (code: string) => void;
  onFilled?: (code: string) => void;
  blurOnFilled?: boolean;
  onBlur?: () => void;
  /** A text is also shown below the digits. */
  error?: string | boolean;
  disabled?: boolean;
  autoFocus?: boolean;
  secureTextEntry?: boolean;
  accessibilityLabel?: string;
  testID?: string;
  ref?: Ref<CodeInputHandle>;
}

/**
 * The entry of a one-time code. The boxes are only drawn: one unseen field lies over them, so that
 * pasting, filling in from a message and screen readers work as in any field.
 */
export function CodeInput(props: CodeInputProps) {
  const { t } = useTranslation();
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const defaultLabel = t('designSystem.code');
  // What isn't taken out here, such as autoFocus, secureTextEntry and testID, reaches the
  // TextInput. It is spread there first, so the props written after it win.
  const {
    numberOfDigits = 6,
    onChangeText,
    onFilled,
    blurOnFilled = false,
    onBlur,
    error,
    disabled = false,
    accessibilityLabel = defaultLabel,
    ref,
    ...fieldProps
  } = restProps;
  const field = useRef<TextInput>(null);
  const errorId = useId();
  const [code, setCode] = useState('');
  const [isFocused, setIsFocused] = useState(false);

  // Without a list of dependencies the handle is made anew on each render, so setValue sees the
  // current numberOfDigits.
  useImperativeHandle(ref, () => ({
    // Starting from an empty code, this just drops what isn't a digit and cuts to length: '12 34
    // 567' becomes 123456 with six boxes.
    setValue: (text) => setCode(nextCode('', text, numberOfDigits)),
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
  }));

  const change = (text: string) => {
    // True or a text that isn't empty marks the held code as refused, so that the next digit after
    // a full one begins a new code.
    const next = nextCode(code, text, numberOfDigits, Boolean(error));
    // A letter or a surplus digit leaves the code as it was. Without this return, typing on in a
    // full field would call onFilled again.
    if (next === code) return;
    setCode(next);
    onChangeText?.(next);
    if (next.length < numberOfDigits) return;
    onFilled?.(next);
    // Comes after onFilled, so the owner has the code before this blur leads to onBlur.
    if (blurOnFilled) field.current?.blur();
  };

  // A full code keeps the last box active: six digits in six boxes give min(6, 5) = 5. No box has
  // the place -1, so none is active without focus or while disabled.
  const activeIndex = isFocused && !disabled ? Math.min(code.length, numberOfDigits - 1) : -1;
  // Just the boxes get bullets; the field's value stays the real code, which nextCode compares
  // with the next text.
  const shown = fieldProps.secureTextEntry ? '•'.repeat(code.length) : code;
  // A plain true still colours the boxes and marks the field invalid, but leaves no text to show
  // or to describe the field by.
  const errorText = typeof error === 'string' ? error : '';
  const places = Array.from({ length: numberOfDigits }, (_, place) => place);
  return (
    <View style={spacingStyle}>
      <View style={disabled && styles.disabled}>
        <LeftToRightView aria-hidden style={styles.cells}>
          {places.map((place) => (
            <CodeCell
              key={place}
              character={shown[place]}
              error={Boolean(error)}
              isActive={place === activeIndex}
            />
          ))}
        </LeftToRightView>
        <TextInput
          {...fieldProps}
          ref={field}
          accessibilityLabel={accessibilityLabel}
          aria-describedby={errorText ? errorId : undefined}
          aria-disabled={disabled || undefined}
          aria-invalid={error ? true : undefined}
          autoComplete="one-time-code"
          autoCorrect={false}
          caretHidden
          inputMode="numeric"
          onBlur={() => {
            setIsFocused(false);
            onBlur?.();
          }}
          onChangeText={change}
          onFocus={() => setIsFocused(true)}
          readOnly={disabled}
          selection={{ start: code.length, end: code.length }}
          style={[StyleSheet.absoluteFill, styles.field]}
          value={code}
        />
      </View>
      {errorText !== '' && (
        <Text
          accessibilityLiveRegion="polite"
          accessibilityRole="alert"
          nativeID={errorId}
          spacingTop={3}
          tone="negative"
          type="body2"
        >
          {errorText}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', gap: Foundation.spacing[3] },
  disabled: { opacity: 0.48 },
  field: {
    // iOS gives no touches to a view that is fully transparent.
    opacity: 0.02,
    color: 'transparent',
    // Safari zooms in on smaller letters. They take no width, so a press lands behind the last.
    fontSize: 16,
    letterSpacing: -16,
  },
});
