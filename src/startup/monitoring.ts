import { startMonitoring } from '@frontend/monitoring';
import { appConfig } from '../config';

startMonitoring({
  dsn: process.env.EXPO_PUBLIC_SENTRY_DSN,
  environment: process.env.EXPO_PUBLIC_BUILD_PURPOSE ?? 'production',
  release: appConfig.bundleVersion,
});
