/*
 * Passes the clipboard's text to onPaste through one of two buttons: the system's paste control
 * where there is one, else a plain button that reads the clipboard itself.
 */
import { readColor, useTheme } from '@frontend/design-system-core';
import { Button, ToastService } from '@frontend/design-system-ui-kit-mobile';
import type { PasteButtonProps } from '@frontend/funding-sdk';
import { ClipboardPasteButton, getStringAsync, isPasteButtonAvailable } from 'expo-clipboard';
import { StyleSheet } from 'react-native';
import { useTranslation } from '../texts';

/** The system's own control, where there is one, pastes without asking for permission. */
export function PasteButton({ onPaste, label = '', disabled }: PasteButtonProps) {
  const { t } = useTranslation();
  const theme = useTheme();
  // The native control takes colour values, not tones, so they are read from the current theme.
  if (isPasteButtonAvailable) {
    return (
      <ClipboardPasteButton
        acceptedContentTypes={['plain-text']}
        backgroundColor={readColor('button', theme, 'neutral-medium')}
        displayMode="iconAndLabel"
        foregroundColor={readColor('button', theme, 'content-neutral-none')}
        onPress={(pasted) => pasted.type === 'text' && onPaste(pasted.text)}
        style={styles.systemButton}
      />
    );
  }
  // An empty clipboard calls nothing and shows no message. The failure handler is the second
  // argument of then and not a catch, so it answers for a failed read and not for an error thrown
  // by onPaste.
  const paste = () =>
    getStringAsync().then(
      (text) => text && onPaste(text),
      () => ToastService.show({ tone: 'negative', text: t('FUNDING.PASTE_FAILED') }),
    );
  return (
    <Button
      disabled={disabled}
      emphasis="none"
      onPress={() => void paste()}
      size="md"
      text={label}
      tone="neutral"
    />
  );
}

const styles = StyleSheet.create({ systemButton: { width: 140, height: 44 } });
