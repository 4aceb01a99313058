import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';

export interface RenderFailure {
  error?: unknown;
  errorInfo?: ErrorInfo;
}

interface Props {
  Fallback?: ComponentType<RenderFailure & { reset: () => void }>;
  onError?: (failure: RenderFailure) => void;
  children?: ReactNode;
}

interface State extends RenderFailure {
  hasError: boolean;
}

const NO_ERROR: State = { hasError: false, error: undefined, errorInfo: undefined };

/** Leaves to `onError` what is logged and what becomes of the flow, and without `Fallback` shows nothing. */
export class ErrorBoundary extends Component<Props, State> {
  override state = NO_ERROR;

  static getDerivedStateFromError = (error: unknown) => ({ hasError: true, error });

  override componentDidCatch(error: unknown, errorInfo: ErrorInfo) {
    this.setState({ errorInfo });
    this.props.onError?.({ error, errorInfo });
  }

  reset = () => this.setState(NO_ERROR);

  override render() {
    const { children, Fallback } = this.props;
    const { hasError, ...failure } = this.state;
    if (!hasError) return children;
    return Fallback ? <Fallback {...failure} reset={this.reset} /> : null;
  }
}
