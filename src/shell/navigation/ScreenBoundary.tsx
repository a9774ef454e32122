import { Component, lazy, Suspense, type PropsWithChildren } from 'react';

const CrashedScreen = lazy(() => import('../screens/CrashedScreen'));

/** Keeps the fault of one screen from taking the whole app down, and waits while the screen loads. */
export class ScreenBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  render() {
    return (
      <Suspense>
        {this.state.hasFailed ? (
          <CrashedScreen onTryAgain={() => this.setState({ hasFailed: false })} />
        ) : (
          this.props.children
        )}
      </Suspense>
    );
  }
}
