/*
 * Loads the form's address in a native web view and passes on its load, its posts and its
 * failures. One test of the address guards both navigation and messages.
 */
import { privatePage } from '@frontend/design-system-ui-kit-mobile';
import { WebView } from 'react-native-webview';
import type { VaultFrameProps } from './vaultFrameProps';

/** The page stays the vault's: neither a link nor a redirect can put another in its place. */
export function VaultFrame({ src, title, onLoad, onMessage, onError }: VaultFrameProps) {
  const { origin } = new URL(src);
  // The slash ends the host, so a longer one that merely begins like the vault's fails.
  // `originWhitelist` lets all addresses come to this test, as the web view hands unlisted ones to
  // the system.
  const isVault = (url: string) => url.startsWith(`${origin}/`);
  return (
    <WebView
      {...privatePage}
      accessibilityLabel={title}
      bounces={false}
      onError={({ nativeEvent: { code, description } }) =>
        onError('WEBVIEW_ERROR', { code, description })
      }
      onHttpError={({ nativeEvent: { statusCode } }) =>
        onError('WEBVIEW_HTTP_ERROR', { statusCode })
      }
      onLoad={onLoad}
      onMessage={({ nativeEvent: { data, url } }) => isVault(url) && onMessage(data)}
      onShouldStartLoadWithRequest={({ url }) => isVault(url)}
      originWhitelist={['*']}
      setSupportMultipleWindows={false}
      source={{ uri: src }}
      style={{ backgroundColor: 'transparent' }}
      textZoom={100}
    />
  );
}
