import { Component, type PropsWithChildren } from 'react';

import { errorHandler } from './errorHandler';
import { Starting } from './start/Starting';

/** A fault while a screen is drawn would close the app without a word: it ends in the same alert as all others. */
export class FaultBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error) {
    errorHandler(error, true);
  }

  override render() {
    return this.state.hasFailed ? <Starting /> : this.props.children;
  }
}
