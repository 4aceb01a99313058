import type { Copy } from './clipboard';

/** The older way, for pages that may not use the newer one. */
function copySelection(text: string): boolean {
  const field = document.createElement('textarea');
  field.value = text;
  document.body.append(field);
  field.select();
  try {
    return document.execCommand('copy');
  } finally {
    field.remove();
  }
}

/** By itself: `expo-clipboard` says that it has copied also where the browser refused both ways. */
export async function writeText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copySelection(text);
  }
}

/**
 * Takes a text off the clipboard, unless something else is copied before: at once, or else as the
 * customer next types, since some browsers want a press. A click may be about to paste what was copied
 * in another app, such as the code for which the text was.
 */
export async function clearLater(_text: string, lifetimeMs: number, copy: Copy) {
  const once = { capture: true, once: true };
  const replace = () => {
    copy.isReplaced = true;
  };
  for (const byHand of ['copy', 'cut']) document.addEventListener(byHand, replace, once);
  await new Promise((resolve) => setTimeout(resolve, lifetimeMs));
  // The older way would take the focus from whoever is typing.
  const clear = async () => copy.isReplaced || navigator.clipboard.writeText('');
  const clearInPress = () => void clear().catch(() => undefined);
  await clear().catch(() => document.addEventListener('input', clearInPress, once));
}
