/*
 * Lists the logged socket messages from the Redux store and clears them from the navigation bar.
 * Each entry shows its direction, its version and its content as JSON. Clearing only dispatches an
 * action; the list empties because it follows the store.
 */
import {
  Layout,
  Screen,
  StateMessage,
  Text,
  TextLink,
} from '@frontend/design-system-ui-kit-mobile';
import {
  clearWebSocketDebugMessages,
  type LoggedMessage,
  type StateWithWebSocket,
} from '@frontend/monorepo-websocket-legacy';
import { useDispatch, useSelector } from 'react-redux';
import { useRootNavigation } from '../../navigation';
import { useTranslation } from './texts';

/**
 * Returns the stored array itself, not a copy, so `useSelector` causes no render until the log is
 * replaced.
 */
const messagesSelector = ({ webSocketReducer }: StateWithWebSocket) =>
  webSocketReducer.messagesLogged;

/**
 * A down arrow in the positive tone marks an incoming message, an up arrow an outgoing one.
 */
const Message = ({ version, isIncoming, message }: LoggedMessage) => (
  <Layout gap={1} spacingHorizontal={5} spacingVertical={3}>
    <Text tone={isIncoming ? 'positive' : 'info'} type="label3">
      {`${isIncoming ? '↓' : '↑'} ${version}`}
    </Text>
    <Text selectable type="body4">
      {JSON.stringify(message)}
    </Text>
  </Layout>
);

/** For developers: what passes the app's sockets, the newest first. */
export function WebSocketDebugScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const dispatch = useDispatch();
  // Nothing here sorts the messages, so the list shows them in the order in which the store keeps
  // them.
  const messages = useSelector(messagesSelector);
  const clear = () => dispatch(clearWebSocketDebugMessages());
  return (
    <Screen
      header={
        <Screen.NavBar
          headerRight={<TextLink onPress={clear} text={t('BETA_TESTING.SOCKETS.CLEAR')} />}
          onBack={navigation.goBack}
          title={t('BETA_TESTING.SOCKETS.TITLE')}
        />
      }
      scrollable
      testID="WebSocketDebugScreen"
    >
      <Screen.FlashList
        data={messages}
        ListEmptyComponent={<StateMessage title={t('BETA_TESTING.SOCKETS.EMPTY')} />}
        renderItem={({ item }) => <Message {...item} />}
      />
    </Screen>
  );
}
