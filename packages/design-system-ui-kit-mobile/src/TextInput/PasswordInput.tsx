/*
 * Wraps TextInput with one boolean that decides three things together: whether the text is masked,
 * which icon the addon button shows and how it is announced. Caller props can replace the keyboard
 * defaults they follow, but not the addon or the masking.
 */
import { Eye, EyeOff } from '@frontend/design-system-icons';
import { useState } from 'react';
import { IconButton } from '../IconButton';
import { useTranslation } from '../texts';
import { TextInput, type TextInputProps } from './TextInput';

export type PasswordInputProps = Omit<TextInputProps, 'addon' | 'secureTextEntry'>;

/** A field whose text only shows on request. */
export function PasswordInput(props: PasswordInputProps) {
  const { t } = useTranslation();
  const [isShown, setIsShown] = useState(false);
  // Names what the next press does, so it says hide while the text is shown.
  const label = t(isShown ? 'designSystem.hidePassword' : 'designSystem.showPassword');
  return (
    <TextInput
      autoCapitalize="none"
      autoComplete="current-password"
      autoCorrect={false}
      spellCheck={false}
      {...props}
      addon={
        <IconButton
          accessibilityLabel={label}
          disabled={props.disabled}
          icon={isShown ? EyeOff : Eye}
          onPress={() => setIsShown(!isShown)}
          size="sm"
          tone="neutral"
        />
      }
      secureTextEntry={!isShown}
    />
  );
}
