import { privatePage } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import { FullScreenLoader } from '../../panels/TradeErrorPanel/FullScreenLoader';
import type { CallbackWebViewProps } from './callbackWebViewProps';

/** Scripts of the page also post to themselves, and have to hear that. */
const FORWARD_MESSAGES = `
  window.addEventListener('message', ({ source, data }) => {
    if (source === window && typeof data === 'string') window.ReactNativeWebView.postMessage(data);
  });
  true;`;

/** Shows a page, and hands on what it posts to its own window. */
export function CallbackWebView({
  html = '',
  url,
  title,
  scrollEnabled = false,
  ...handlers
}: CallbackWebViewProps) {
  const [isLoading, setIsLoading] = useState(false);
  return (
    <View style={styles.fill}>
      <WebView
        {...handlers}
        {...privatePage}
        accessibilityLabel={title}
        // Without a listener, the page has no `ReactNativeWebView`.
        injectedJavaScriptBeforeContentLoaded={handlers.onMessage && FORWARD_MESSAGES}
        onLoadEnd={() => setIsLoading(false)}
        onLoadStart={() => setIsLoading(true)}
        originWhitelist={['*']}
        scrollEnabled={scrollEnabled}
        source={url ? { uri: url } : { html }}
        textZoom={100}
      />
      {isLoading && <FullScreenLoader style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
