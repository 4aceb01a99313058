/*
 * Lays out the question that the cancel panels share: a sheet with a negative button that cancels
 * and another that keeps the order. It holds no state; the caller supplies the texts, the handlers
 * and whether a request is running.
 */
import { Trash } from '@frontend/design-system-icons';
import { InfoSheet } from '@frontend/design-system-ui-kit-mobile';

export interface ContentProps {
  title: string;
  body: string;
  primaryButtonText: string;
  secondaryButtonText: string;
  onPrimaryButtonPress: () => void;
  onSecondaryButtonPress: () => void;
  isBusy?: boolean;
}

export function Content({ title, body, isBusy, ...buttons }: ContentProps) {
  const cancel = {
    text: buttons.primaryButtonText,
    onPress: buttons.onPrimaryButtonPress,
    loading: isBusy,
    tone: 'negative',
  } as const;
  const keep = {
    text: buttons.secondaryButtonText,
    // Once the request is out, the order can't be kept any more.
    onPress: isBusy ? () => {} : buttons.onSecondaryButtonPress,
  };
  // Both buttons leave the sheet open, so closing it is up to the handlers. There is no separate
  // close text, which leaves these two answers.
  return (
    <InfoSheet
      actions={[cancel, keep].map((action) => ({ ...action, keepsOpen: true }))}
      body={body}
      closeText={null}
      icon={Trash}
      title={title}
      tone="negative"
    />
  );
}
