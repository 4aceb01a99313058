import { getLogger } from '@frontend/logger';
import { Component, type ReactNode } from 'react';
import type { ContentDocument } from '../client/content';

interface Props {
  document: ContentDocument;
  children: ReactNode;
}

interface State {
  document: ContentDocument;
  hasFailed: boolean;
}

/**
 * An editor's mistake must not take the screen down. The whole document goes, not just its broken
 * piece: that piece may be the risk warning of an offer.
 */
export class ContentBoundary extends Component<Props, State> {
  override state = { document: this.props.document, hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ document }: Props, state: State) =>
    document === state.document ? null : { document, hasFailed: false };

  override componentDidCatch(error: Error) {
    getLogger('content-sdk').error('Content cannot be shown', {
      error,
      extra: { key: this.props.document.key },
    });
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
