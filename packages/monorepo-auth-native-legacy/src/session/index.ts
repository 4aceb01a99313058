import { SessionMetadataStorageService } from './SessionMetadataStorageService';
import { SessionService } from './SessionService';

/** The app's one session with the internal API. */
export const sessionService = new SessionService();
export const sessionStorageService = new SessionMetadataStorageService(sessionService);
export { type OwnerPrompt, type PasscodePrompt, SessionService } from './SessionService';
