import { addLogSink } from '@frontend/logger';
import { addRedactedLogSink, startMonitoring } from '@frontend/monitoring';
import { appConfig, serviceKeys } from '../../base/config';

startMonitoring({
  dsn: serviceKeys.sentry,
  environment: process.env.EXPO_PUBLIC_BUILD_PURPOSE ?? 'production',
  release: appConfig.bundleVersion,
});

addLogSink(({ logger, message }) => {
  // biome-ignore lint/suspicious/noConsole: browser tests run the released build, and fail on this
  if (logger === 'missing-translations') console.error(`TextError: ${message}`);
});

if (__DEV__) {
  addRedactedLogSink(({ level, logger, message, ...details }) => {
    // biome-ignore lint/suspicious/noConsole: where a developer reads the app's log
    if (level !== 'debug' && level !== 'info') console.warn(`[${logger}] ${message}`, details);
  });
}
