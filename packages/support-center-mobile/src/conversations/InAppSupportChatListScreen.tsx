/*
 * Lists the support conversations in two sections, the closed ones cut to a maximum with a button
 * to the rest, and offers a floating button for a new conversation. One query feeds both sections:
 * QueryState hands its data to `renderSections`, which splits it by status, and ConversationCards
 * sorts and cuts each part. The cards and the skeleton are exported, since the screen of closed
 * conversations draws its list with them too.
 */
import { Foundation, ICON_SIZE, readColor, useTheme } from '@frontend/design-system-core';
import { Edit } from '@frontend/design-system-icons';
import {
  Button,
  IconSlot,
  Layout,
  QueryState,
  Screen,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { useRereadWhileShown } from '@frontend/hooks';
import type { SupportConversation } from '@frontend/zweb-internal-handlers';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { openNewZendeskConversation } from '../messaging/openConversations';
import { useSupportNavigation } from '../navigation';
import { useGetConversations } from '../operations';
import { InAppSupportCenterRouteName } from '../routes';
import { showConversation } from '../showConversation';
import { useTranslation } from '../texts';
import { ConversationCard } from './ConversationCard';
import { ConversationCardSkeleton } from './ConversationCardSkeleton';
import { CLOSED_SKELETON_POSITIONS, getGroupPosition, MAX_CLOSED_CONVERSATIONS } from './groups';

/**
 * A conversation without a time counts as 1970 and so ends up last.
 */
const toMs = ({ updated_at: time }: SupportConversation) => new Date(time ?? 0).getTime();
/**
 * Newest first: with times 1000 and 2000 the result is positive, and the later one moves to the
 * front.
 */
const byUpdate = (a: SupportConversation, b: SupportConversation) => toMs(b) - toMs(a);

interface ConversationCardsProps {
  conversations: readonly SupportConversation[];
  /** Only the latest, if there are more. */
  limit?: number;
}

/**
 * Sorts a copy, because `sort` works in place and would reorder the array that the caller passed
 * in. Without a limit `slice(0, undefined)` keeps everything. The positions are counted after the
 * cut: of 12 conversations with a limit of 8, the one at index 7 is `last` and closes the group.
 */
export const ConversationCards = ({ conversations, limit }: ConversationCardsProps) => (
  <View>
    {[...conversations]
      .sort(byUpdate)
      .slice(0, limit)
      .map((conversation, index, shown) => (
        <ConversationCard
          conversation={conversation}
          groupPosition={getGroupPosition(index, shown.length)}
          key={conversation.id}
        />
      ))}
  </View>
);

interface SectionProps extends ConversationCardsProps {
  title: string;
  emptyText: string;
  /** Leads on from the section. */
  action?: ReactNode;
  /**
   * Lets the section take up the height that is left, and its empty text sit in the middle of it.
   */
  fills?: boolean;
}

/**
 * `cards` gathers what is left of the props, the conversations and the limit, and goes on to
 * ConversationCards unchanged.
 */
const Section = ({ title, emptyText, action, fills, ...cards }: SectionProps) => (
  <View style={[styles.section, fills && styles.fills]}>
    <Text accessibilityRole="header" type="label2">
      {title}
    </Text>
    {cards.conversations.length > 0 ? (
      <ConversationCards {...cards} />
    ) : (
      <View style={[styles.empty, fills && styles.fills]}>
        <Text textAlign="center" tone="neutral" type="body2">
          {emptyText}
        </Text>
      </View>
    )}
    {action}
  </View>
);

/**
 * A ready element and not a component, so it is used as `skeleton={conversationsSkeleton}`.
 */
export const conversationsSkeleton = (
  <View>
    {CLOSED_SKELETON_POSITIONS.map((position, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: placeholders never change places
      <ConversationCardSkeleton groupPosition={position} key={index} />
    ))}
  </View>
);

/** All conversations with the support desk. */
export function InAppSupportChatListScreen() {
  const { t } = useTranslation();
  const navigation = useSupportNavigation();
  const theme = useTheme();
  const query = useGetConversations();
  useRereadWhileShown(query.refetch);

  function renderSections({ conversations }: { conversations: readonly SupportConversation[] }) {
    // The other section takes every status but `closed`, so each conversation is in exactly one of
    // the two. The button needs more than the maximum: 8 closed ones are all shown without it,
    // while 9 show 8 and the button.
    const closed = conversations.filter(({ status }) => status === 'closed');
    return (
      <>
        <Section
          conversations={conversations.filter(({ status }) => status !== 'closed')}
          emptyText={t('INAPP_SUPPORT_CENTER.CONVERSATIONS.OPEN_EMPTY')}
          title={t('INAPP_SUPPORT_CENTER.CONVERSATIONS.OPEN')}
        />
        <Section
          action={
            closed.length > MAX_CLOSED_CONVERSATIONS && (
              <Layout align="center">
                <Button
                  emphasis="none"
                  onPress={() =>
                    navigation.navigate(InAppSupportCenterRouteName.SUPPORT_CLOSED_CHATS_SCREEN)
                  }
                  size="md"
                  text={t('COMMON.SEE_ALL')}
                />
              </Layout>
            )
          }
          conversations={closed}
          emptyText={t('INAPP_SUPPORT_CENTER.CONVERSATIONS.CLOSED_EMPTY')}
          fills
          limit={MAX_CLOSED_CONVERSATIONS}
          title={t('INAPP_SUPPORT_CENTER.CONVERSATIONS.CLOSED')}
        />
      </>
    );
  }

  // The floating button is a sibling of the scroll view, not part of its content, and so stays in
  // place while the list moves.
  return (
    <Screen
      header={
        <Screen.NavBar
          onBack={navigation.goBack}
          title={t('INAPP_SUPPORT_CENTER.CONVERSATIONS.TITLE')}
        />
      }
      scrollable
      testID="SupportConversations"
    >
      <Screen.ScrollView contentContainerStyle={styles.content}>
        <QueryState name="SupportConversations" query={query} skeleton={conversationsSkeleton}>
          {renderSections}
        </QueryState>
      </Screen.ScrollView>
      <Touchable
        accessibilityLabel={t('INAPP_SUPPORT_CENTER.CHAT.NEW')}
        accessibilityRole="button"
        onPress={() => void showConversation(openNewZendeskConversation)}
        style={[
          styles.floating,
          { backgroundColor: readColor('icon-circle', theme, 'high-brand') },
        ]}
      >
        <IconSlot
          color={readColor('icon-circle', theme, 'content-high-brand')}
          icon={Edit}
          size={ICON_SIZE.md}
        />
      </Touchable>
    </Screen>
  );
}

/**
 * `flexGrow` on the content gives a filling section its spare height. The bottom padding of 80
 * clears the floating button, which reaches 16 + 52 = 68 from the bottom, so the last card can be
 * scrolled out from under it.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 24, paddingHorizontal: 20, paddingTop: 8, paddingBottom: 80 },
  section: { gap: 12 },
  fills: { flexGrow: 1 },
  empty: { minHeight: 64, justifyContent: 'center' },
  floating: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    width: 52,
    height: 52,
    borderRadius: Foundation.borderRadius[4],
    alignItems: 'center',
    justifyContent: 'center',
  },
});
