import { announce, copyText } from '@frontend/design-system-ui-kit-mobile';
import { useTimedFlag } from '@frontend/hooks';
import { t } from '@frontend/monorepo-intl-legacy';

const COPIED_MS = 2000;

/** For a button that says "Copied" itself. A failed write rejects. */
export function useCopyToClipboard() {
  const [isCopied, showCopied] = useTimedFlag(COPIED_MS);

  async function handleCopyToClipboard(value?: string | number, silent?: boolean) {
    if (!value) return;
    if (!(await copyText(String(value)))) throw new Error('The clipboard refused the text');
    if (silent) return;
    showCopied();
    announce(t('COMMON.COPIED'));
  }

  return { isCopied, handleCopyToClipboard };
}
