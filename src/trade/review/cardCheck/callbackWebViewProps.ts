export interface CallbackWebViewProps {
  html: string;
  /** What a screen reader calls the page. */
  title?: string;
  /** The page may be anybody's: what it says proves nothing. */
  onMessage: (event: { nativeEvent: { data: string } }) => void;
  onError?: () => void;
  /** Browsers don't tell where a foreign page goes. */
  onNavigationStateChange?: (state: { url: string }) => void;
  scrollEnabled?: boolean;
}
