import { Component, type ErrorInfo, type PropsWithChildren, type ReactNode } from 'react';
import { logDanger } from '#/core/log/console';
import { crashReporter } from '#/platform/crashReporter';

type BoundaryProps = PropsWithChildren<{
  /** What the crash reporter calls the part of the app inside. */
  name: string;
  /** What stands in its place when it raises, if anything: `retry` mounts it anew. */
  instead?: (retry: () => void) => ReactNode;
  /** Another one mounts it anew, too. */
  data?: unknown;
}>;

/** Keeps what raises while it is drawn from taking the rest of the app along. */
export class Boundary extends Component<BoundaryProps> {
  override state = { hasRaised: false };

  static getDerivedStateFromError = () => ({ hasRaised: true });

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    const { name } = this.props;
    logDanger(`${name} can't be drawn: ${error}`);
    crashReporter.error(error, "Can't be drawn", { name, componentStack });
  }

  override componentDidUpdate({ data }: BoundaryProps) {
    if (this.state.hasRaised && data !== this.props.data) this.retry();
  }

  retry = () => this.setState({ hasRaised: false });

  override render() {
    return this.state.hasRaised ? this.props.instead?.(this.retry) : this.props.children;
  }
}
