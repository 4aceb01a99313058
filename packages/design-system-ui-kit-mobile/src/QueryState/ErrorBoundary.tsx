import { getLogger } from '@frontend/logger';
import { type QueryClient, QueryClientContext } from '@tanstack/react-query';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { FailureMessage, type StateSize } from './StateMessage';

export interface CaughtFailure {
  error: unknown;
  retry: () => void;
  isRetrying: boolean;
}

export interface ErrorBoundaryProps {
  /** Tells in the error report what failed. */
  name: string;
  size?: StateSize;
  /** In place of the usual message; `null` for what nobody would miss, such as a promotion. */
  fallback?: ((failure: CaughtFailure) => ReactNode) | null;
  /** The children are tried again when this changes. */
  resetKey?: unknown;
  onError?: (error: unknown) => void;
  /** Awaited before the children are tried again. */
  onRetry?: () => unknown;
  children: ReactNode;
}

interface State {
  caught?: { error: unknown };
  isRetrying: boolean;
  resetKey: unknown;
}

/**
 * What threw has most likely choked on an answer, and would again on the cached copy. Its own
 * queries have lost their observers with it; those that it shared are asked anew.
 */
async function renewAnswers(queryClient: QueryClient) {
  await queryClient.resetQueries({
    fetchStatus: 'idle',
    predicate: (query) => query.getObserversCount() === 0,
  });
  await queryClient.refetchQueries({ type: 'active', stale: true }, { cancelRefetch: false });
}

/** What throws while rendering takes only itself away, and leaves a message with a retry. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
  static override contextType = QueryClientContext;

  override state: State = { isRetrying: false, resetKey: this.props.resetKey };

  static getDerivedStateFromError = (error: unknown) => ({ caught: { error } });

  static getDerivedStateFromProps = ({ resetKey }: ErrorBoundaryProps, state: State) =>
    Object.is(resetKey, state.resetKey) ? null : { resetKey, caught: undefined };

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const { name, size, onError } = this.props;
    getLogger('ui')[size === 'screen' ? 'fatal' : 'error'](`${name} failed to render`, {
      error,
      extra: { componentStack },
    });
    onError?.(error);
  }

  private retry = async () => {
    const queryClient = this.context as QueryClient | undefined;
    this.setState({ isRetrying: true });
    await Promise.allSettled([this.props.onRetry?.(), queryClient && renewAnswers(queryClient)]);
    this.setState({ caught: undefined, isRetrying: false });
  };

  override render() {
    const { children, fallback, size } = this.props;
    const { caught, isRetrying } = this.state;
    if (!caught) return children;
    if (fallback !== undefined) return fallback?.({ ...caught, isRetrying, retry: this.retry });
    return (
      <FailureMessage
        flex={size === 'screen'}
        isRetrying={isRetrying}
        onRetry={this.retry}
        size={size}
      />
    );
  }
}
