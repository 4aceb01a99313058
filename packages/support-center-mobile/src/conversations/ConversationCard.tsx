/*
 * Draws a conversation as one row with subject, preview, date and unread count, and decides on a
 * press where it leads. The caller gives the card's place in its group, which selects the
 * container around the row.
 */
import { type GroupPosition, ListItem, Text } from '@frontend/design-system-ui-kit-mobile';
import { useDateTimeFormatter } from '@frontend/formatting-core';
import { useNow } from '@frontend/hooks';
import type { SupportConversation } from '@frontend/zweb-internal-handlers';
import { openZendeskConversation } from '../messaging/openConversations';
import { hasSupportDesk } from '../messaging/supportDesk';
import { useSupportNavigation } from '../navigation';
import { UnreadCountBadge } from '../portal/UnreadCountBadge';
import { InAppSupportCenterRouteName } from '../routes';
import { showConversation } from '../showConversation';
import { useTranslation } from '../texts';
import { ContainerByPosition } from './groups';

interface ConversationCardProps {
  conversation: SupportConversation;
  groupPosition: GroupPosition;
}

/** An open conversation goes on at the desk, where there is one; any other can be read. */
export function ConversationCard({ conversation, groupPosition }: ConversationCardProps) {
  const { t } = useTranslation();
  // The default subject steps in for undefined only; an empty string would be shown as it is.
  const {
    id,
    status,
    subject = t('INAPP_SUPPORT_CENTER.SUPPORT_TITLE'),
    preview,
    updated_at: updatedAt,
    unread_count: unread,
  } = conversation;
  const navigation = useSupportNavigation();
  // Kept undefined rather than made into an invalid Date, so that the row can leave the date out.
  const updated = updatedAt === undefined ? undefined : new Date(updatedAt);
  // False without a date too, but then nothing is formatted.
  const isOfThisYear = updated?.getFullYear() === new Date(useNow('day')).getFullYear();
  // The year appears only where it differs: during 2025 a date of 2024 has it, one of 2025
  // doesn't.
  const formatDate = useDateTimeFormatter('medium', 'date', { year: !isOfThisYear });
  const Piece = ContainerByPosition[groupPosition];
  // The desk is looked up at the press and not while drawing, so the choice fits that moment.
  const open = () =>
    status === 'open' && hasSupportDesk()
      ? void showConversation(() => openZendeskConversation(id))
      : navigation.navigate(InAppSupportCenterRouteName.SUPPORT_CLOSED_CHAT_SCREEN, {
          conversationId: id,
        });
  return (
    <Piece horizontalPaddingSize="md" verticalPaddingSize="none">
      <ListItem align="start" onPress={open} testID={`conversation-${status}`}>
        <ListItem.Left>
          <ListItem.LeftPrimaryLabel wrap>{subject}</ListItem.LeftPrimaryLabel>
          <ListItem.SecondaryLabel>{preview}</ListItem.SecondaryLabel>
        </ListItem.Left>
        <ListItem.Right>
          <Text tone="neutral" type="body3">
            {updated && formatDate(updated)}
          </Text>
          <UnreadCountBadge count={unread ?? 0} />
        </ListItem.Right>
      </ListItem>
    </Piece>
  );
}
