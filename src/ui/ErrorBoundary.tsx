import { Component, type ErrorInfo, type ReactNode } from 'react';
import { reportError } from '@/platform/reports';

export interface Failure {
  error: unknown;
  /** The components around the one that threw, a line each. */
  origin?: string | null;
  /** Draws the children anew. */
  retry: () => void;
}

interface Props {
  children: ReactNode;
  /** What stands in for children that threw. Without it, nothing does. */
  fallback?: (failure: Failure) => ReactNode;
  onError?: () => void;
}

type State = Partial<Pick<Failure, 'origin'>> & { thrown?: { error: unknown } };

/** Keeps what throws while drawing from taking down what is around it. React offers this to classes only. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = {};

  static getDerivedStateFromError = (error: unknown): State => ({ thrown: { error } });

  override componentDidCatch(error: unknown, { componentStack: origin }: ErrorInfo) {
    this.setState({ origin });
    reportError('A screen threw', error);
    this.props.onError?.();
  }

  retry = () => this.setState({ thrown: undefined, origin: undefined });

  override render() {
    const { thrown, origin } = this.state;
    if (!thrown) return this.props.children;
    return this.props.fallback?.({ ...thrown, origin, retry: this.retry }) ?? null;
  }
}
