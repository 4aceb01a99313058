/*
 * Holds the two screens for closed conversations: the full list, and the messages of a single one.
 * The list reuses the cards and the skeleton of the main list, and a press on a closed card leads
 * to the second screen with the conversation's id as a route parameter. Neither screen can write
 * to a closed conversation; the second offers to begin a new one instead.
 */
import {
  Button,
  Container,
  Layout,
  QueryState,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { openNewZendeskConversation } from '../messaging/openConversations';
import { useSupportNavigation } from '../navigation';
import { useGetConversations, useGetConversationsConversationIdMessages } from '../operations';
import { showConversation } from '../showConversation';
import { useTranslation } from '../texts';
import { useSupportLanguage } from '../useSupportLanguage';
import { ClosedMessageItem } from './ClosedMessageItem';
import { ConversationCards, conversationsSkeleton } from './InAppSupportChatListScreen';

/**
 * Reads all conversations and picks the closed ones here, after the answer has come. No limit is
 * passed to the cards, so this screen shows those that the main list cuts off.
 */
export function InAppSupportClosedChatsScreen() {
  const { t } = useTranslation();
  const navigation = useSupportNavigation();
  const query = useGetConversations();
  return (
    <Screen
      header={
        <Screen.NavBar
          onBack={navigation.goBack}
          title={t('INAPP_SUPPORT_CENTER.CONVERSATIONS.CLOSED_TITLE')}
        />
      }
      scrollable
      spacingHorizontal={6}
      testID="ClosedSupportConversations"
    >
      <Screen.ScrollView>
        <QueryState
          name="ClosedSupportConversations"
          query={query}
          skeleton={conversationsSkeleton}
        >
          {({ conversations }) => (
            <ConversationCards
              conversations={conversations.filter(({ status }) => status === 'closed')}
            />
          )}
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}

/**
 * Loads the messages by the id in the route and shows them in the order they came in. Messages
 * without text take up no row, because ClosedMessageItem returns null for them. The language is
 * looked up once here and handed to each message for its timestamp.
 */
export function InAppSupportClosedChatScreen({
  route: {
    params: { conversationId },
  },
}: {
  route: { params: { conversationId: string } };
}) {
  const { t } = useTranslation();
  const navigation = useSupportNavigation();
  const locale = useSupportLanguage();
  const query = useGetConversationsConversationIdMessages({ params: { path: { conversationId } } });
  return (
    <Screen
      footer={
        <Layout spacing={5}>
          <Button
            emphasis="medium"
            onPress={() => void showConversation(openNewZendeskConversation)}
            size="xl"
            text={t('INAPP_SUPPORT_CENTER.CHAT.NEW')}
          />
        </Layout>
      }
      header={
        <Screen.NavBar onBack={navigation.goBack} title={t('INAPP_SUPPORT_CENTER.SUPPORT_TITLE')} />
      }
      scrollable
      spacingHorizontal={6}
      testID="ClosedSupportConversation"
    >
      <Screen.ScrollView>
        <QueryState name="ClosedSupportConversation" query={query}>
          {(messages) => (
            <Container>
              <Layout gap={7}>
                {messages.map((message, index) => (
                  <ClosedMessageItem key={message.id ?? index} locale={locale} message={message} />
                ))}
              </Layout>
            </Container>
          )}
        </QueryState>
      </Screen.ScrollView>
    </Screen>
  );
}
