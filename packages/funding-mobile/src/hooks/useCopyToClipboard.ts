import { setStringAsync } from 'expo-clipboard';
import { useEffect, useRef, useState } from 'react';

const COPIED_MS = 2000;

/** For a button that says "Copied" itself. A failed write rejects. */
export function useCopyToClipboard() {
  const [isCopied, setIsCopied] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function handleCopyToClipboard(value?: string | number, silent?: boolean) {
    if (!value) return;
    clearTimeout(timer.current);
    // A browser answers false where a phone throws.
    if (!(await setStringAsync(String(value)))) throw new Error('The clipboard refused the text');
    if (silent) return;
    setIsCopied(true);
    timer.current = setTimeout(() => setIsCopied(false), COPIED_MS);
  }

  return { isCopied, handleCopyToClipboard };
}
