import type { Ref } from 'react';

export interface SupportWebviewHandle {
  goBack(): void;
}

export interface SupportWebviewProps {
  url: string;
  title: string;
  /** Links to other sites open outside the app. Otherwise the maker's other sites open here too. */
  enforceSameDomain?: boolean;
  /** Runs in each page, beside the view's own script. A browser can't do that. */
  script?: string;
  onCanGoBackChange?: (canGoBack: boolean) => void;
  onMessage?: (message: string) => void;
  ref?: Ref<SupportWebviewHandle>;
}
