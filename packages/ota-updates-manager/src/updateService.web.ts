import { developmentUpdateService } from './developmentUpdateService.standIn';
import type { OtaUpdateService } from './types';

const nothing = async () => undefined;

/** A browser gets the newest app with each visit. */
const noUpdates: OtaUpdateService = {
  isEnabled: false,
  manifest: undefined,
  check: nothing,
  download: async () => false,
  restart: nothing,
};

export const updateService =
  process.env.EXPO_PUBLIC_CATALOGUE === '1' ? developmentUpdateService : noUpdates;
