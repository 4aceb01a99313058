import { CloseCircle, Search } from '@frontend/design-system-icons';
import { useImperativeHandle, useRef, useState } from 'react';
import { IconButton } from '../IconButton';
import { TextInput, type TextInputHandle, type TextInputProps } from '../TextInput';
import { useTranslation } from '../texts';

export type SearchInputProps = Omit<
  TextInputProps,
  'addon' | 'addonStart' | 'defaultValue' | 'format' | 'inputMode' | 'label'
>;

/** A field to search by, which can be emptied with one press. */
export function SearchInput({ value, onChange, ref, ...props }: SearchInputProps) {
  const { t } = useTranslation();
  const searchText = t('designSystem.search');
  const clearText = t('designSystem.clear');
  const field = useRef<TextInputHandle>(null);
  useImperativeHandle<TextInputHandle | null, TextInputHandle | null>(ref, () => field.current, []);

  // A search hears of the typing with a delay, so its `value` lags behind what must be shown.
  const [text, setText] = useState(value ?? '');
  const [lastValue, setLastValue] = useState(value);
  if (value !== lastValue) {
    setLastValue(value);
    setText(value ?? '');
  }
  const change = (next: string) => {
    setText(next);
    onChange?.(next);
  };
  const clear = () => {
    change('');
    field.current?.focus();
  };

  return (
    <TextInput
      accessibilityLabel={props.placeholder ?? searchText}
      autoCapitalize="none"
      autoComplete="off"
      autoCorrect={false}
      enterKeyHint="search"
      placeholder={searchText}
      role="searchbox"
      size="lg"
      spellCheck={false}
      variant="default"
      {...props}
      ref={field}
      addon={
        text !== '' && (
          <IconButton
            accessibilityLabel={clearText}
            disabled={props.disabled}
            icon={CloseCircle}
            onPress={clear}
            size="sm"
            tone="neutral"
          />
        )
      }
      addonStart={<Search size="sm" tone="neutral" />}
      onChange={change}
      value={text}
    />
  );
}
