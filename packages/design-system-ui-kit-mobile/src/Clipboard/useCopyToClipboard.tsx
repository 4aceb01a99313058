import { Foundation } from '@frontend/design-system-core';
import { Copy } from '@frontend/design-system-icons';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { selectionAsync } from '../haptics';
import { Layout } from '../Layout';
import { Notification } from '../Notification';
import { Overlay } from '../Overlay';
import { ToastService } from '../ToastService';
import { useTranslation } from '../texts';
import { copyText } from './copyText';

const DISPLAY_TIME_MS = 1500;
const SECRET_LIFETIME_MS = 60_000;

/**
 * Copies, and confirms it: by the overlay where the caller places it, which shows the copied text
 * and is therefore not for secrets, and by a toast with `showToast`. A failure always says so. What
 * `isSecret` leaves the clipboard after a minute.
 */
export function useCopyToClipboard({
  displayTime = DISPLAY_TIME_MS,
  showToast = false,
  isSecret = false,
} = {}) {
  const { t } = useTranslation();
  const [copied, setCopied] = useState<{ text: string }>();

  useEffect(() => {
    if (!copied) return;
    const timer = setTimeout(() => setCopied(undefined), displayTime);
    return () => clearTimeout(timer);
  }, [copied, displayTime]);

  /** `message` is a toast in the caller's own words. Tells whether the text was copied. */
  async function copyToClipboard(text: string | undefined, message?: string): Promise<boolean> {
    if (!text) return false;
    if (!(await copyText(text, isSecret ? SECRET_LIFETIME_MS : undefined))) {
      ToastService.show({ tone: 'negative', text: t('designSystem.copyFailed') });
      return false;
    }
    void selectionAsync();
    setCopied({ text });
    if (showToast || message)
      ToastService.show({ tone: 'positive', text: message ?? t('COMMON.COPIED') });
    return true;
  }

  const copyToClipboardOverlay = copied ? (
    <Overlay layer="toast">
      <Layout accessibilityRole="alert" style={styles.centre}>
        <Notification elevation="5" icon={Copy} text={copied.text} title={t('COMMON.COPIED')} />
      </Layout>
    </Overlay>
  ) : null;
  return { copyToClipboard, copyToClipboardOverlay, isCopied: copied !== undefined };
}

const styles = StyleSheet.create({
  centre: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'center',
    padding: Foundation.spacing[9],
    pointerEvents: 'none',
  },
});
