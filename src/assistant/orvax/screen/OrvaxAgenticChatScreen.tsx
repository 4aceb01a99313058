/*
 * Assembles the assistant's screen around one chat object. OrvaxChat gets that object from
 * useOrvaxChat, hands it to the composer, and passes its ui and toolRows down through context, so
 * that cards and tool rows in the transcript can reach them without props. The exported screen
 * adds the theme and the runtime for the backend's agent, while OrvaxChat itself works with
 * whatever runtime its factory makes.
 */
import { Pencil } from '@frontend/design-system-icons';
import {
  Button,
  IconButton,
  showAlert,
  useCopyToClipboard,
} from '@frontend/design-system-ui-kit-mobile';
import { accountProfileSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { useRootNavigation } from '../../../base/navigation';
import { useCreateOrvaxRuntime } from '../controller';
import { OrvaxChatUiProvider } from '../projection/chatUi';
import type { OrvaxChatRuntime } from '../runtime/types';
import { useTranslation } from '../texts';
import { ChatBubble } from '../transcript/ChatBubble';
import { OrvaxEmptyState } from '../transcript/OrvaxEmptyState';
import { Transcript } from '../transcript/Transcript';
import { ToolRowsContext } from '../transcript/toolRows';
import { ChatShell } from './ChatShell';
import { ComposerArea } from './ComposerArea';
import { OrvaxAgenticChatThemeProvider } from './OrvaxAgenticChatThemeProvider';
import { SuggestionGroup } from './SuggestionRow';
import { useOrvaxChat } from './useOrvaxChat';
import { useSendMessageOfRoute } from './useSendMessageOfRoute';

/**
 * Pressing the pencil only opens an alert. The conversation is cleared by onStart, which runs when
 * the destructive button of that alert is pressed.
 */
function NewChatButton({ onStart }: { onStart: () => void }) {
  const { t } = useTranslation();
  const offer = () =>
    showAlert({
      title: t('ORVAX_CHAT.NEW_CHAT.TITLE'),
      body: t('ORVAX_CHAT.NEW_CHAT.BODY'),
      buttons: [{ text: t('ORVAX_CHAT.NEW_CHAT.ACTION'), style: 'destructive', onPress: onStart }],
    });
  return (
    <IconButton
      accessibilityLabel={t('ORVAX_CHAT.NEW_CHAT.ACTION')}
      icon={Pencil}
      onPress={offer}
    />
  );
}

/**
 * Takes a function and not a text, so the details are gathered at the moment of the press and not
 * at each render.
 */
function CopyDetailsButton({ describe }: { describe: () => string }) {
  const { t } = useTranslation();
  const { copyToClipboard } = useCopyToClipboard({ showToast: true });
  return (
    <Button
      alignSelf="start"
      emphasis="none"
      size="sm"
      text={t('ORVAX_CHAT.ERROR_CARD.COPY_DETAILS')}
      tone="neutral"
      onPress={() => void copyToClipboard(describe())}
    />
  );
}

/** The chat over any runtime: with the backend's agent, or with a scripted one. */
export function OrvaxChat({ createRuntime }: { createRuntime: () => OrvaxChatRuntime }) {
  const navigation = useRootNavigation();
  const chat = useOrvaxChat(createRuntime);
  // Each step is optional, so the name is undefined until a profile with a legal name is there.
  const userFirstName = useSelector(accountProfileSelector)?.legal_name?.first_name;
  useSendMessageOfRoute(chat);
  const { items, isBusy, stoppedText, quickReplies, send } = chat;
  // An error counts as an item, so a chat that fails before its first message shows the transcript
  // with the error and not the empty state. Being busy also ends the empty state, even before the
  // first item exists.
  const isEmpty = items.length === 0 && !isBusy;

  // Handed to the transcript alone, so none of this appears in the empty state. The parts are
  // independent: a stopped answer can show its notice together with quick replies.
  const footer = (
    <>
      {chat.needsSupport && <CopyDetailsButton describe={chat.describe} />}
      {stoppedText && <ChatBubble text={stoppedText} variant="system" />}
      {quickReplies.length > 0 && <SuggestionGroup suggestions={quickReplies} onSelect={send} />}
    </>
  );

  // The button for a new chat is left out while there is nothing to clear.
  return (
    <ChatShell
      composer={<ComposerArea chat={chat} isEmpty={isEmpty} />}
      headerAction={isEmpty ? undefined : <NewChatButton onStart={chat.clear} />}
      onBack={navigation.goBack}
    >
      <OrvaxChatUiProvider value={chat.ui}>
        <ToolRowsContext value={chat.toolRows}>
          {isEmpty ? (
            <OrvaxEmptyState model={{ userFirstName }} />
          ) : (
            <Transcript
              footer={footer}
              isThinking={chat.isThinking}
              items={items}
              // An earlier conversation can come in as a whole: it is opened at its end, like any other.
              key={items[0]?.id}
              streamingItemId={chat.streamingItemId}
            />
          )}
        </ToolRowsContext>
      </OrvaxChatUiProvider>
    </ChatShell>
  );
}

/** The assistant. */
export const OrvaxAgenticChatScreen = () => (
  <OrvaxAgenticChatThemeProvider>
    <OrvaxChat createRuntime={useCreateOrvaxRuntime()} />
  </OrvaxAgenticChatThemeProvider>
);
