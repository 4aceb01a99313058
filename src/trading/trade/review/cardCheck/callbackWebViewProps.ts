import type { CardIssuerPageProps } from '@frontend/funding-sdk';

/** The page is given by its address, or whole. */
export interface CallbackWebViewProps extends Omit<CardIssuerPageProps, 'url'> {
  url?: string;
  html?: string;
}
