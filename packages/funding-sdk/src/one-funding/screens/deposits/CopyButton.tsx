/*
 * Renders a bottom button that copies `value` and reports the result. The icon and label follow
 * `isCopied` from the clipboard hook, while a rejected copy raises a negative notification.
 */
import { Check, Copy } from '@frontend/design-system-icons';
import { useOneFundingDepHooks } from '../../context';
import { Body, type BottomButtonProps } from '../shared';
import { useTranslation } from './texts';

/** Says "Copied" only once the clipboard has taken the text. */
export function CopyButton({
  value,
  text,
  accessibilityLabel,
  ...button
}: BottomButtonProps & { value: string }) {
  const { t } = useTranslation();
  const { useCopyToClipboard, useNotification } = useOneFundingDepHooks();
  const { isCopied, handleCopyToClipboard } = useCopyToClipboard();
  const notify = useNotification();
  // Passed to `catch` on the copy promise, so a failure is told instead of becoming an unhandled
  // rejection.
  const tellFailure = () => notify({ tone: 'negative', text: t('OneFunding.Deposit.CopyFailed') });
  return (
    <Body.BottomButton
      {...button}
      accessibilityLabel={isCopied ? undefined : accessibilityLabel}
      iconStart={isCopied ? Check : Copy}
      onPress={() => void handleCopyToClipboard(value).catch(tellFailure)}
      text={isCopied ? t('OneFunding.Deposit.Copied') : text}
    />
  );
}
