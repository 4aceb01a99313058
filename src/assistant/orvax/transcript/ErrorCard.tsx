/*
 * Shows an error from the transcript and, if it can be retried, a button that passes the item's
 * `retryToken` back to the chat. The button needs `retryable` to be exactly `true`, so a missing
 * value shows none.
 */
import { Button, Card, Text } from '@frontend/design-system-ui-kit-mobile';
import { useOrvaxChatUi } from '../projection/chatUi';
import type { ErrorItem } from '../projection/types';
import { useTranslation } from '../texts';

export function ErrorCard({ item: { message, retryable, retryToken } }: { item: ErrorItem }) {
  const { t } = useTranslation();
  const { retry } = useOrvaxChatUi();
  // Used for both the visible text and the accessibility label, which keeps them the same.
  const again = t('ORVAX_CHAT.ERROR_CARD.RETRY');
  return (
    <Card fullWidth gap={3}>
      <Text accessibilityRole="alert" type="label2">
        {t('ORVAX_CHAT.ERROR_CARD.TITLE')}
      </Text>
      <Text tone="neutral" type="body3">
        {message}
      </Text>
      {retryable === true && (
        <Button
          accessibilityLabel={again}
          alignSelf="start"
          emphasis="high"
          size="sm"
          spacingTop={3}
          text={again}
          onPress={() => retry(retryToken)}
        />
      )}
    </Card>
  );
}
