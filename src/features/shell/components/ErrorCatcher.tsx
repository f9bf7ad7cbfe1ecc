/*
 * Draws its children until one of them throws while rendering, and from then on the error page.
 * React derives the message first, and only afterwards does the component stack follow.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { reportError } from '@/platform/reports';
import { ErrorView } from './ErrorView';

interface Props {
  children: ReactNode;
  onError: () => void;
}

interface State {
  message: string | null;
  origin: string;
}

/** Shows the error screen in place of an app that threw while drawing. React offers this to classes only. */
export class ErrorCatcher extends Component<Props, State> {
  override state: State = { message: null, origin: '' };

  static getDerivedStateFromError = (error: unknown): State => ({ message: String(error), origin: '' });

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    this.setState({ origin: componentStack ?? '' });
    reportError('A screen threw', error);
    this.props.onError();
  }

  override render() {
    const { message, origin } = this.state;
    // Compared with null and not by truthiness, because a thrown empty string also counts as an
    // error.
    if (message === null) return this.props.children;
    return <ErrorView details={message + origin} onReload={() => this.setState({ message: null })} />;
  }
}
