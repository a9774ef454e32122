import { Component, type PropsWithChildren } from 'react';
import { CrashedScreen } from '../screens/CrashedScreen';

/** Keeps the fault of one screen from taking the whole app down. */
export class ScreenBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  render() {
    return this.state.hasFailed ? (
      <CrashedScreen onTryAgain={() => this.setState({ hasFailed: false })} />
    ) : (
      this.props.children
    );
  }
}
