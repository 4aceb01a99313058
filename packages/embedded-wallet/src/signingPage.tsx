import {
  type OverlayHandle,
  privatePage,
  showOverlay,
} from '@frontend/design-system-ui-kit-mobile';
import { LONGEST_LOADING_MS } from '@frontend/zweb-request';
import type Privy from '@privy-io/js-sdk-core';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';

/**
 * The customer's key never reaches the app: a page of the service signs with it. It is unseen, and
 * remembers nothing once it is closed.
 */
export function openSigningPage(client: Privy): Promise<OverlayHandle> {
  return new Promise((resolve, reject) => {
    const fail = (reason: string) => {
      page.remove();
      reject(new Error(reason));
    };
    const timeout = setTimeout(
      () => fail('The signing page did not load in time'),
      LONGEST_LOADING_MS,
    );
    const settle = (end: () => void) => () => {
      clearTimeout(timeout);
      end();
    };
    const page = showOverlay(
      'float',
      <View aria-hidden style={styles.unseen}>
        <WebView
          {...privatePage}
          onError={settle(() => fail('The signing page could not be loaded'))}
          onLoad={settle(() => resolve(page))}
          onMessage={({ nativeEvent }) =>
            client.embeddedWallet.onMessage(JSON.parse(nativeEvent.data))
          }
          ref={(view) => {
            if (view) client.setMessagePoster(view);
          }}
          source={{ uri: client.embeddedWallet.getURL() }}
        />
      </View>,
    );
  });
}

const styles = StyleSheet.create({ unseen: { position: 'absolute', width: 0, height: 0 } });
