import { WebView } from 'react-native-webview';

export const SurveyPage = ({ url, title }: { url: string; title: string }) => (
  <WebView
    accessibilityLabel={title}
    // The service's cookies would tell the next customer's answers for this one's.
    incognito
    scalesPageToFit={false}
    setBuiltInZoomControls={false}
    source={{ uri: url }}
    startInLoadingState
  />
);
