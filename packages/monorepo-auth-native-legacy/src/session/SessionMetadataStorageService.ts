import type { AsyncStorage } from '@frontend/storage';
import type { SessionService } from './SessionService';

/** Lets the persistence layer keep a slice among the session's metadata. */
export class SessionMetadataStorageService implements AsyncStorage {
  constructor(readonly sessionService: SessionService) {}

  getItem = async (key: string) => (await this.sessionService.getMetadataKey(key)) ?? null;
  setItem = (key: string, value: string) => this.sessionService.setMetadataKey(key, value);
  removeItem = (key: string) => this.sessionService.removeMetadataKey(key);
}
