import { Component, type ReactNode } from 'react';
import { crashes } from '@/platform/telemetry';

type Props = {
  /** The name of this part in the crash reports. */
  context: string;
  /** Shown instead of the part after a failure. */
  fallback?: (tryAgain: () => void) => ReactNode;
  /** When this value changes, a part that has failed is rendered again. */
  retryOn?: unknown;
  children: ReactNode;
};

/** An error boundary. Without it, one part that fails to render would leave the whole screen white. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    crashes.record(error, this.props.context);
  }

  componentDidUpdate({ retryOn }: Props) {
    if (this.state.hasFailed && retryOn !== this.props.retryOn) this.tryAgain();
  }

  tryAgain = () => this.setState({ hasFailed: false });

  render() {
    const { children, fallback } = this.props;
    return this.state.hasFailed ? fallback?.(this.tryAgain) : children;
  }
}
