import { Component, type ReactNode } from 'react';
import { crashes } from '@/platform/telemetry';

type Props = {
  /** The name under which a failure is listed. */
  context: string;
  /** What stands in the place of a part that can't be drawn. */
  fallback?: (tryAgain: () => void) => ReactNode;
  /** Once this has changed, the part gets another try. */
  retryOn?: unknown;
  children: ReactNode;
};

/** Keeps a part that can't be drawn from taking the rest with it, which would leave the whole screen white. */
export class DrawingBoundary extends Component<Props, { hasFailed: boolean }> {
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
