import { WarningCircle } from '@frontend/design-system-icons';
import { Notification } from '@frontend/design-system-ui-kit-mobile';
import { useObserved } from '@frontend/hooks';
import { type ConnectivityStatus, useConnectivityStatus } from '@frontend/messaging';
import { useNetInfo } from '@react-native-community/netinfo';
import { useState } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { chatActions, chatStatus$ } from '../store/chatStore';
import { useTranslation } from '../texts';

function ErrorNotice() {
  const { t } = useTranslation();
  const { connectivityStatus } = useConnectivityStatus();
  // Just after a start, the network is not known yet, which counts as offline elsewhere.
  const isNetworkKnown = useNetInfo().isConnected !== null;
  // What was to blame then stays the reason, also once the network is back.
  const [statusThen, setStatusThen] = useState<ConnectivityStatus>();
  if (!statusThen && isNetworkKnown) setStatusThen(connectivityStatus);
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut}>
      <Notification
        buttonPropsList={[
          { text: t('TRADE_CHAT_AI.CHAT.ERROR.BUTTON'), onPress: chatActions.resendLastMessage },
        ]}
        icon={WarningCircle}
        spacingBottom={6}
        spacingHorizontal={4}
        text={t(`TRADE_CHAT_AI.CHAT.ERROR.${statusThen === 'offline' ? 'NO_INTERNET' : 'TITLE'}`)}
        tone="negative"
      />
    </Animated.View>
  );
}

export const ChatError = () =>
  useObserved(() => chatStatus$.get() === 'error') ? <ErrorNotice /> : null;
