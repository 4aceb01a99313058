/*
 * Catches what the content's components throw while rendering, logs it with the content key, and
 * draws a replacement for the children. As with any React error boundary, errors from event
 * handlers and from asynchronous work do not arrive here.
 */
import { getLogger } from '@frontend/logger';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { LoadingIndicator } from './LoadingIndicator';

interface CmsErrorBoundaryProps {
  contentKey: string;
  children: ReactNode;
}

const logger = getLogger('SupportCmsContent');

class CmsErrorBoundaryInner extends Component<CmsErrorBoundaryProps, { hasError: boolean }> {
  override state = { hasError: false };

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    logger.error('[support-center][cms-error-boundary] error rendering CMS content', {
      error,
      extra: { contentKey: this.props.contentKey, componentStack },
    });
    // There is no `getDerivedStateFromError`, so this change of state is what turns `render` away
    // from the children that failed.
    this.setState({ hasError: true });
  }

  override render() {
    return this.state.hasError ? <LoadingIndicator /> : this.props.children;
  }
}

/** A document that can't be drawn takes only itself away, and leaves the way to support. */
export const CmsErrorBoundary = ({ contentKey, children }: CmsErrorBoundaryProps) => (
  <CmsErrorBoundaryInner contentKey={contentKey}>{children}</CmsErrorBoundaryInner>
);
