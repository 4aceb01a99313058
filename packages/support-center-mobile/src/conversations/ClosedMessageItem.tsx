/*
 * Shows one message of a closed conversation, with a line for author and time above the text if
 * either is known. A message without text is left out altogether.
 */
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { SupportConversationMessage } from '@frontend/zweb-internal-handlers';
import { formatTimestamp, getTextContent } from './messageText';

interface ClosedMessageItemProps {
  message: SupportConversationMessage;
  locale: string;
}

export function ClosedMessageItem({ message, locale }: ClosedMessageItemProps) {
  const text = getTextContent(message);
  if (!text) return null;
  // With a time but no name the label is still drawn, empty, so that `justify="between"` keeps the
  // time at the far end.
  const author = message.author?.displayName;
  return (
    <Layout gap={4}>
      {(author || message.received) && (
        <Layout align="baseline" horizontal justify="between" wrap>
          <Text type="label1">{author ?? ''}</Text>
          {message.received && (
            <Text tone="neutral" type="body3">
              {formatTimestamp(locale, message.received)}
            </Text>
          )}
        </Layout>
      )}
      <Text selectable type="body2">
        {text}
      </Text>
    </Layout>
  );
}
