import { Warning } from '@frontend/design-system-mobile-illustrations';
import { getLogger } from '@frontend/logger';
import { hide as hideSplashScreen } from 'expo-splash-screen';
import { Component, type ErrorInfo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { FullScreenMessage } from './FullScreenMessage';

const logger = getLogger('root');

function CrashScreen({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation();
  return (
    <FullScreenMessage
      action={{ text: t('CRASH.RETRY'), onPress: onRetry }}
      body={t('CRASH.BODY')}
      illustration={Warning}
      testID="CrashScreen"
      title={t('CRASH.TITLE')}
    />
  );
}

/** A screen that fails to render leaves a message and a way on, instead of a blank app. */
export class CrashBoundary extends Component<{ children: ReactNode }, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError = () => ({ hasCrashed: true });

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    logger.fatal('A screen failed to render', { error, extra: { componentStack } });
    // It may have been the first screen, for which the splash screen still waits.
    hideSplashScreen();
  }

  override render() {
    if (!this.state.hasCrashed) return this.props.children;
    return <CrashScreen onRetry={() => this.setState({ hasCrashed: false })} />;
  }
}
