import { addRedactedLogSink, startMonitoring } from '@frontend/monitoring';
import { appConfig, serviceKeys } from '../config';

startMonitoring({
  dsn: serviceKeys.sentry,
  environment: process.env.EXPO_PUBLIC_BUILD_PURPOSE ?? 'production',
  release: appConfig.bundleVersion,
});

if (__DEV__) {
  addRedactedLogSink(({ level, logger, message, ...details }) => {
    // biome-ignore lint/suspicious/noConsole: where a developer reads the app's log
    if (level !== 'debug' && level !== 'info') console.warn(`[${logger}] ${message}`, details);
  });
}
