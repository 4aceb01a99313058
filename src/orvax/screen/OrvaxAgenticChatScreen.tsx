/*
 * Lays out the chat and connects it to the conversation. OrvaxAgenticChatScreen supplies the theme
 * and the factory for the real runtime; OrvaxChat turns that factory into chat state and shares it
 * among composer, transcript and cards. What the customer types or picks as a prompt goes out
 * through `send`, and the conversation comes back as `items`. A message carried by the route takes
 * the same way, or becomes the draft during an answer.
 */
import { Pencil } from '@frontend/design-system-icons';
import { IconButton, Layout, showAlert, Text } from '@frontend/design-system-ui-kit-mobile';
import { accountProfileSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../navigation';
import { useCreateOrvaxRuntime } from '../controller';
import { OrvaxChatUiProvider } from '../projection/chatUi';
import type { OrvaxChatRuntime } from '../runtime/types';
import { useTranslation } from '../texts';
import { OrvaxEmptyState } from '../transcript/OrvaxEmptyState';
import { Transcript } from '../transcript/Transcript';
import { ChatShell } from './ChatShell';
import { Composer } from './Composer';
import { OrvaxAgenticChatThemeProvider } from './OrvaxAgenticChatThemeProvider';
import { QuickPrompts } from './QuickPrompts';
import { useOrvaxChat } from './useOrvaxChat';
import { useSendMessageOfRoute } from './useSendMessageOfRoute';

/** The chat over any runtime: the backend's agent, or a scripted one. */
export function OrvaxChat({ createRuntime }: { createRuntime: () => OrvaxChatRuntime }) {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const chat = useOrvaxChat(createRuntime);
  const userFirstName = useSelector(accountProfileSelector)?.legal_name?.first_name;
  useSendMessageOfRoute(chat);
  const { items, isBusy, send } = chat;
  // Busy counts as not empty, so the greeting and the prompts give way once a request is running,
  // even before an item has arrived.
  const isEmpty = items.length === 0 && !isBusy;

  // Clearing waits for a confirmation, because it deletes the conversation from the device.
  const offerNewChat = () =>
    showAlert({
      title: t('ORVAX_CHAT.NEW_CHAT.TITLE'),
      body: t('ORVAX_CHAT.NEW_CHAT.BODY'),
      buttons: [
        { text: t('ORVAX_CHAT.NEW_CHAT.ACTION'), style: 'destructive', onPress: chat.clear },
      ],
    });

  // The prompts also wait for `isReady`, so none can be pressed before the controller is ready.
  // The new-chat button is left out while there is nothing to clear.
  return (
    <ChatShell
      composer={
        <Layout gap={3} spacingBottom={3}>
          {isEmpty && chat.isReady && <QuickPrompts onSelect={send} />}
          <Layout gap={3} spacingHorizontal={5}>
            <Composer
              isBusy={isBusy}
              text={chat.draftText}
              onChangeText={chat.setDraftText}
              onSend={send}
              onStop={chat.stop}
            />
            <Text textAlign="center" tone="neutral" type="body4">
              {t('ORVAX_CHAT.DISCLAIMER')}
            </Text>
          </Layout>
        </Layout>
      }
      headerAction={
        isEmpty ? undefined : (
          <IconButton
            accessibilityLabel={t('ORVAX_CHAT.NEW_CHAT.ACTION')}
            icon={Pencil}
            onPress={offerNewChat}
          />
        )
      }
      onBack={navigation.goBack}
    >
      <OrvaxChatUiProvider value={chat.ui}>
        {isEmpty ? (
          <OrvaxEmptyState model={{ userFirstName }} />
        ) : (
          <Transcript
            isThinking={chat.isThinking}
            items={items}
            streamingItemId={chat.streamingItemId}
          />
        )}
      </OrvaxChatUiProvider>
    </ChatShell>
  );
}

/**
 * The factory hook runs in this component, above the theme provider, so it can't read the chat's
 * theme; OrvaxChat and what it renders can.
 */
export const OrvaxAgenticChatScreen = () => (
  <OrvaxAgenticChatThemeProvider>
    <OrvaxChat createRuntime={useCreateOrvaxRuntime()} />
  </OrvaxAgenticChatThemeProvider>
);
