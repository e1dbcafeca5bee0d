import { Component, type ReactNode } from 'react';
import { globalErrorHandler } from './globalErrorHandler';
import { SplashScreen } from './SplashScreen';

/** When a screen can't be drawn, the app offers its restart instead of an empty page. */
export class CrashBoundary extends Component<{ children: ReactNode }, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError = () => ({ hasCrashed: true });

  override componentDidCatch(error: Error) {
    globalErrorHandler(error, true);
  }

  override render() {
    return this.state.hasCrashed ? <SplashScreen /> : this.props.children;
  }
}
