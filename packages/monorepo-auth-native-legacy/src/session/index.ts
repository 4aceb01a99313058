import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { SessionMetadataStorageService } from './SessionMetadataStorageService';
import { SessionService } from './SessionService';

/** The app's one session with the internal API. */
export const sessionService = new SessionService(VORLAN_IAPI_URL);
export const sessionStorageService = new SessionMetadataStorageService(sessionService);
