import { Warning } from '@frontend/design-system-mobile-illustrations';
import {
  Button,
  type CaughtFailure,
  ErrorBoundary,
  FullScreenMessage,
} from '@frontend/design-system-ui-kit-mobile';
import { hide as hideSplashScreen } from 'expo-splash-screen';
import type { ReactNode } from 'react';
import { useTranslation } from './texts';

function CrashScreen({ retry, isRetrying }: CaughtFailure) {
  const { t } = useTranslation();
  return (
    <FullScreenMessage
      body={t('CRASH.BODY')}
      illustration={Warning}
      testID="CrashScreen"
      title={t('CRASH.TITLE')}
    >
      <Button fullWidth loading={isRetrying} size="xxl" text={t('CRASH.RETRY')} onPress={retry} />
    </FullScreenMessage>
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
