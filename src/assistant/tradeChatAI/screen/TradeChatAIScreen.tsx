/*
 * Chooses what the customer sees from the state of the terms query: loading or failure, the terms
 * to accept, or the chat. The terms view gets no callback; the chat takes its place once the
 * query's data says that the terms are accepted. Both stand within the connectivity provider,
 * while the loading screen stands outside it.
 */
import { KeyboardAwareScreen, QueryState, Screen } from '@frontend/design-system-ui-kit-mobile';
import { ConnectivityStatusProvider } from '@frontend/messaging';
import { useRootNavigation } from '../../../base/navigation';
import { ChatComposer } from '../list/ChatComposer';
import { ChatList } from '../list/ChatList';
import { TradeChatTermsView } from '../terms/TradeChatTermsView';
import { useGetTradeChatTerms } from '../terms/terms';
import { useTranslation } from '../texts';
import { ChatHeader } from './ChatHeader';

const TAGLINE_HEIGHT = 36;

/** Its body does not scroll: it shrinks above the keyboard, so that the list in it finds its end. */
const TradeChatAIContent = () => (
  <KeyboardAwareScreen
    bottomPadding={false}
    estimatedNavBarChildrenSize={TAGLINE_HEIGHT}
    footer={<ChatComposer />}
    header={<ChatHeader />}
    testID="TradeChatAI"
    tone="primary"
  >
    <ChatList />
  </KeyboardAwareScreen>
);

export function TradeChatAIScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const terms = useGetTradeChatTerms();
  // Looks at the data alone, so a later read that fails while data is still held doesn't close an
  // open chat. The child of `QueryState` draws nothing, since with data this branch isn't reached.
  if (!terms.data) {
    return (
      <Screen
        header={<Screen.NavBar title={t('TRADE_CHAT_AI.CHAT.TITLE')} onBack={navigation.goBack} />}
        spacingHorizontal={5}
      >
        <QueryState name="Trade chat terms" query={terms} size="screen">
          {() => null}
        </QueryState>
      </Screen>
    );
  }
  // Without an entry for the terms the version is undefined, and the terms view falls back to its
  // own first version.
  return (
    <ConnectivityStatusProvider>
      {terms.data.acceptedTerms ? (
        <TradeChatAIContent />
      ) : (
        <TradeChatTermsView version={terms.data.tradeChatTos?.version} />
      )}
    </ConnectivityStatusProvider>
  );
}
