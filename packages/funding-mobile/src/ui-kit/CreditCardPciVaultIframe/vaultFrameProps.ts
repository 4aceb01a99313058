export interface VaultFrameProps {
  src: string;
  /** What a screen reader calls the form. */
  title: string;
  /** Once a page is there, be it the form or an error's. */
  onLoad: () => void;
  /** Only what the vault's own page posts. */
  onMessage: (data: string) => void;
  onError: (type: 'WEBVIEW_ERROR' | 'WEBVIEW_HTTP_ERROR', detail: object) => void;
}
