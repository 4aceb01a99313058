import { Warning } from '@frontend/design-system-mobile-illustrations';
import { type CaughtFailure, ErrorBoundary } from '@frontend/design-system-ui-kit-mobile';
import { hide as hideSplashScreen } from 'expo-splash-screen';
import type { ReactNode } from 'react';
import { FullScreenMessage } from './FullScreenMessage';
import { useTranslation } from './texts';

function CrashScreen({ retry, isRetrying }: CaughtFailure) {
  const { t } = useTranslation();
  return (
    <FullScreenMessage
      action={{ text: t('CRASH.RETRY'), loading: isRetrying, onPress: retry }}
      body={t('CRASH.BODY')}
      illustration={Warning}
      testID="CrashScreen"
      title={t('CRASH.TITLE')}
    />
  );
}

/** The last net, under those of the routes: a message and a way on, instead of a blank app. */
export const CrashBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary
    fallback={(failure) => <CrashScreen {...failure} />}
    name="A screen"
    // It may have been the first screen, for which the splash screen still waits.
    onError={() => hideSplashScreen()}
    size="screen"
  >
    {children}
  </ErrorBoundary>
);
