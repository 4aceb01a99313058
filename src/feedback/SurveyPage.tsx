/*
 * Shows the page at `url` inside the app, with a loading view until it arrives.
 */
import { WebView } from 'react-native-webview';

export const SurveyPage = ({ url, title }: { url: string; title: string }) => (
  <WebView
    accessibilityLabel={title}
    scalesPageToFit={false}
    setBuiltInZoomControls={false}
    source={{ uri: url }}
    startInLoadingState
  />
);
