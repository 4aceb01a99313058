/*
 * Shows a survey in a web view and clears its cookies when the page closes or its address changes.
 */
import { PageFailureMessage, privatePage } from '@frontend/design-system-ui-kit-mobile';
import { useEffect, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { forgetPageCookies } from './forgetPageCookies';

export function SurveyPage({ url, title }: { url: string; title: string }) {
  // Held so that the retry button on the error page can reload this same view; the optional call
  // does nothing if it is gone.
  const view = useRef<WebView>(null);
  // The service's cookies would tell the next customer's answers for this one's.
  useEffect(() => () => forgetPageCookies(url), [url]);
  return (
    <WebView
      {...privatePage}
      accessibilityLabel={title}
      nestedScrollEnabled
      ref={view}
      renderError={() => <PageFailureMessage onRetry={() => view.current?.reload()} />}
      scalesPageToFit={false}
      setBuiltInZoomControls={false}
      source={{ uri: url }}
      startInLoadingState
    />
  );
}
