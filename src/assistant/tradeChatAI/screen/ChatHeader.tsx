/*
 * Draws the chat's navigation bar: connectivity on top, a button for a new chat at the right, and
 * the tagline and loading bar as its content. Status and emptiness come from the chat store.
 * Clearing the chat takes two steps: the icon only opens an alert, and the start button in it
 * calls clearMessages.
 */
import { PlusCircle } from '@frontend/design-system-icons';
import {
  IconButton,
  Layout,
  NavBarProvider,
  Screen,
  showAlert,
} from '@frontend/design-system-ui-kit-mobile';
import { useObserved } from '@frontend/hooks';
import { ConnectivityStatusIndicator } from '@frontend/messaging';
import { useRootNavigation } from '../../../base/navigation';
import { LoadingBar } from '../list/LoadingBar';
import { chatActions, chatStatus$, isChatEmpty$ } from '../store/chatStore';
import { t, useTranslation } from '../texts';
import { MessariTagline } from './MessariTagline';

/**
 * Runs on a press, outside rendering, so it uses the imported t and not the hook; the texts are
 * looked up when the alert opens. The cancel button has no handler and so leaves the messages
 * alone.
 */
const offerNewChat = () =>
  showAlert({
    title: t('TRADE_CHAT_AI.CHAT.NEW_CHAT.TITLE'),
    body: t('TRADE_CHAT_AI.CHAT.NEW_CHAT.DESCRIPTION'),
    buttons: [
      { text: t('TRADE_CHAT_AI.CHAT.NEW_CHAT.GO_BACK'), style: 'cancel' },
      {
        text: t('TRADE_CHAT_AI.CHAT.NEW_CHAT.START_NEW'),
        onPress: chatActions.clearMessages,
      },
    ],
  });

function HeaderIcons() {
  // Within the components, the t of the hook shadows the imported one.
  const { t } = useTranslation();
  return (
    <Layout gap={5} horizontal>
      <IconButton
        accessibilityLabel={t('TRADE_CHAT_AI.CHAT.NEW_CHAT.ACTION')}
        emphasis="none"
        icon={PlusCircle}
        size="md"
        tone="neutral"
        onPress={offerNewChat}
      />
    </Layout>
  );
}

export function ChatHeader() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  // The tagline goes as soon as the status is 'loading', even if the chat still counts as empty.
  const hasTagline = useObserved(() => chatStatus$.get() !== 'loading' && isChatEmpty$.get());
  return (
    // Without the indicator that other nav bars get by themselves.
    <NavBarProvider>
      <Screen.NavBar
        headerRight={<HeaderIcons />}
        headerTop={<ConnectivityStatusIndicator />}
        title={t('TRADE_CHAT_AI.CHAT.TITLE')}
        onBack={navigation.goBack}
      >
        {hasTagline && <MessariTagline />}
        <LoadingBar />
      </Screen.NavBar>
    </NavBarProvider>
  );
}
