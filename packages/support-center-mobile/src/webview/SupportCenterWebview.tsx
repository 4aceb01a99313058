import { PageFailureMessage } from '@frontend/design-system-ui-kit-mobile';
import { openUrlIfPossible } from '@frontend/linking';
import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { USER_AGENT } from '../environment';
import { isAllowedPage, isSameSite } from './allowedPages';
import type { SupportWebviewProps } from './supportWebviewProps';

/** A page posts to the window that holds it, which here is its own. Scripts also post to themselves. */
const FORWARD_MESSAGES = `
  window.addEventListener('message', ({ source, data }) => {
    if (source === window && typeof data === 'string') window.ReactNativeWebView.postMessage(data);
  });
  true;`;

/** Shows the maker's own pages; whatever else they link to opens outside the app. */
export function SupportCenterWebview({
  url,
  title,
  enforceSameDomain = true,
  script = '',
  onCanGoBackChange,
  onMessage,
  ref,
}: SupportWebviewProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), []);
  const staysHere = (address: string) =>
    isAllowedPage(address) && (!enforceSameDomain || isSameSite(address, url));
  return (
    <WebView
      accessibilityLabel={title}
      applicationNameForUserAgent={USER_AGENT}
      injectedJavaScript={`${script}\ntrue;`}
      injectedJavaScriptBeforeContentLoaded={FORWARD_MESSAGES}
      onMessage={({ nativeEvent: { data, url: page } }) => staysHere(page) && onMessage?.(data)}
      onNavigationStateChange={({ canGoBack }) => onCanGoBackChange?.(canGoBack)}
      onShouldStartLoadWithRequest={({ url: address, isTopFrame }) => {
        if (staysHere(address) || isTopFrame === false || address === 'about:blank') return true;
        void openUrlIfPossible(address);
        return false;
      }}
      originWhitelist={['*']}
      ref={view}
      renderError={() => <PageFailureMessage onRetry={() => view.current?.reload()} />}
      setSupportMultipleWindows={false}
      source={{ uri: url }}
      startInLoadingState
    />
  );
}
