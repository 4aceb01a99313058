import { updateSentryIdentification } from '../client/identification';
import { mergeSettings } from './mergeSettings';
import { DEFAULT_CONFIG, getConfig, type MonitoringConfig, storeConfig } from './monitoringConfig';
import { resetState } from './processingState';
import { rateLimitService } from './rateLimitService';

export const restart = (): void => rateLimitService.restart();

export const destroy = (): void => rateLimitService.stop();

/** Also forgets what the first draws of the session decided. */
export function reset(): void {
  resetState();
  rateLimitService.stop();
  rateLimitService.start();
}

export function setConfig(given: Partial<MonitoringConfig>): void {
  const config = mergeSettings(DEFAULT_CONFIG, given);
  storeConfig(config);
  updateSentryIdentification(config.identification);
  restart();
}

export function updateConfig(given: Partial<MonitoringConfig>): void {
  const config = mergeSettings(getConfig(), given);
  storeConfig(config);
  if (given.identification) updateSentryIdentification(config.identification);
  restart();
}
