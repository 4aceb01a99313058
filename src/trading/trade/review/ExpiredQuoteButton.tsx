/*
 * Tells the customer that the quote has expired and offers a button that fetches a new one. A
 * refresh that succeeds is announced, and one that fails shows a toast. `holdPresses` is returned
 * from the layout effect as its cleanup, so it runs when this button leaves the screen, not when
 * it appears.
 */
import { Warning } from '@frontend/design-system-icons';
import {
  announce,
  Button,
  holdPresses,
  Layout,
  Text,
  ToastService,
} from '@frontend/design-system-ui-kit-mobile';
import { useLayoutEffect } from 'react';
import { useTranslation } from './texts';

interface ExpiredQuoteButtonProps {
  isLoading: boolean;
  /** Fails by throwing. */
  onRefresh: () => Promise<unknown>;
}

export function ExpiredQuoteButton({ isLoading, onRefresh }: ExpiredQuoteButtonProps) {
  const { t } = useTranslation();
  const text = t('PTL.CONFIRM.EXPIRED_QUOTE.REFRESH_ERROR');
  // Both handlers go to the same `then`, so a rejected refresh ends in the toast instead of an
  // unhandled rejection, and the toast speaks only of the refresh itself.
  const refresh = () =>
    void onRefresh().then(
      () => announce(t('PTL.CONFIRM.EXPIRED_QUOTE.REFRESHED')),
      () => ToastService.show({ tone: 'negative', text, icon: Warning }),
    );
  // The button that takes this one's place orders at a price that a double tap has not read.
  useLayoutEffect(() => holdPresses, []);
  return (
    <Layout gap={5}>
      <Layout accessibilityRole="alert" gap={1}>
        <Text textAlign="center" tone="primary" type="heading6">
          {t('PTL.CONFIRM.EXPIRED_QUOTE.TITLE')}
        </Text>
        <Text textAlign="center" tone="neutral" type="body2">
          {t('PTL.CONFIRM.EXPIRED_QUOTE.DESCRIPTION')}
        </Text>
      </Layout>
      <Button
        accessibilityHint={t('PTL.CONFIRM.EXPIRED_QUOTE.ACCESSIBILITY_HINT')}
        emphasis="medium"
        loading={isLoading}
        onPress={refresh}
        size="xxl"
        text={t('PTL.CONFIRM.EXPIRED_QUOTE.REFRESH_BUTTON')}
        tone="primary"
      />
    </Layout>
  );
}
