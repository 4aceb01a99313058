import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { deviceInfo } from '@frontend/device-info';
import { keychain } from '@frontend/keychain';
import { getLogger } from '@frontend/logger';
import { cachePurgingStorageService } from '@frontend/storage';
import {
  decryptWithPasscode,
  encryptWithPasscode,
  forgetDerivedKey,
  isEncryptedWithPasscode,
} from './passcodeEncryption';
import { readSessionCookie, readUnguardedSession, writeSessionCookie } from './sessionCookie';

const logger = getLogger('session-service');

const METADATA_ITEM = 'meta';
const PERSIST_DELAY_MS = 1000;

/** How the platforms report a dismissed biometric prompt: negative button, cancelled, cancelled. */
const CANCEL_CODES = ['code: 13', 'code: 10', 'code: 5'];

const deviceFields = () => ({
  manufacturer: deviceInfo.brand.toLowerCase(),
  model: deviceInfo.model.toLowerCase(),
  deviceId: deviceInfo.deviceId.toLowerCase(),
});

const isCancelled = (error: unknown) =>
  error instanceof Error && CANCEL_CODES.some((code) => error.message.includes(code));

const createDeferred = () => {
  let resolve: (outcome?: Promise<never>) => void = () => {};
  const promise = new Promise<void>((onResolve) => {
    resolve = onResolve;
  });
  return { promise, resolve };
};

/** Asks until a passcode `fits`, and gives that one; or nothing, when the customer gives up. */
export type PasscodePrompt = (
  fits: (passcode: string) => Promise<boolean>,
) => Promise<string | undefined>;

/**
 * Says that the session is locked, and lets the owner of the device `read` it by another try. Gives
 * nothing when they give up.
 */
export type OwnerPrompt = (
  read: () => Promise<string | null>,
) => Promise<string | null | undefined>;

/** Nothing for a session that stays locked. */
async function unlock(stored: string, passcode: string | PasscodePrompt | undefined) {
  if (!isEncryptedWithPasscode(stored) && typeof passcode !== 'string') {
    // The app was closed before a passcode was chosen, or the phone's lock has been taken off since.
    // Asking for a new passcode would let in whoever holds the phone.
    return (await keychain.isDeviceSecure()) ? stored : undefined;
  }
  const fits = (tried: string) => decryptWithPasscode(stored, tried).then(Boolean, () => false);
  const given = typeof passcode === 'function' ? await passcode(fits) : passcode;
  return given === undefined ? undefined : decryptWithPasscode(stored, given);
}

/** Holds the customer's session on the device, and what may live only as long as the session. */
export class SessionService {
  readonly vorlanUrl: string;
  storedMetadata: Record<string, string> = {};
  readonly initialSessionStatusKnown: Promise<void>;
  readonly initialSessionStatusKnownResolver: () => void;
  /** Kept for the next run. */
  private sessionActive = false;
  /** Open in this run, also where the keychain refused to keep it. */
  private isOpen = false;
  private persistTimeout: ReturnType<typeof setTimeout> | undefined;
  /** Shared by all who wait for a change to be written. */
  private persistPromise: Promise<void> | undefined;
  private persistPromiseResolver: ((outcome?: Promise<never>) => void) | undefined;
  /** Counts changes, so that one made during a write is not lost with it. */
  private revision = 0;

  constructor(vorlanUrl = VORLAN_IAPI_URL) {
    this.vorlanUrl = vorlanUrl;
    const known = createDeferred();
    this.initialSessionStatusKnown = known.promise;
    this.initialSessionStatusKnownResolver = known.resolve;
  }

  getSessionCookie = () => readSessionCookie(this.vorlanUrl);
  setSessionCookie = (value: string | null) => writeSessionCookie(this.vorlanUrl, value);

  async hasSession(): Promise<boolean> {
    await this.initialSessionStatusKnown;
    return this.isOpen && Boolean(await this.getSessionCookie());
  }

  /** Brings the session of the last run back; one that cannot be read is cleared away. */
  async restoreSession(passcode?: string | PasscodePrompt, askOwner?: OwnerPrompt): Promise<void> {
    try {
      logger.info('restoreSession - started');
      const metadata = await cachePurgingStorageService.getItem(METADATA_ITEM);
      const unguarded = await readUnguardedSession(this.vorlanUrl);
      if (!metadata && !unguarded) {
        // An iPhone's keychain outlasts the app, and would ask whoever installs it anew for their face.
        // The cookie may be of a session that the keychain refused, which was meant for its own run.
        await Promise.all([this.setSessionCookie(null), keychain.clearSessionId()]);
        return;
      }
      const kept = await keychain.getSessionId().catch((error) => {
        logger.info('restoreSession - locked', { error });
        return askOwner?.(keychain.getSessionId);
      });
      if (kept === undefined) return await this.clearSession();
      const stored = kept ?? unguarded;
      if (!stored) return await this.clearSession();
      if (!metadata) return;
      const identifier = await unlock(stored, passcode);
      if (identifier === undefined) {
        // Given up: its cookie may have outlasted the last run, and would still open the account.
        if (passcode !== undefined) await this.clearSession();
        return;
      }
      const restored = JSON.parse(await decryptWithPasscode(metadata, identifier));
      await this.setSessionCookie(identifier);
      this.storedMetadata = restored;
      this.sessionActive = true;
      this.isOpen = true;
      logger.info('restoreSession - session restored');
    } catch (error) {
      logger.error('restoreSession - error', { error, extra: deviceFields() });
      await this.clearSession().catch((failure) =>
        logger.error('restoreSession - clean-up failed', { error: failure }),
      );
    } finally {
      this.initialSessionStatusKnownResolver();
    }
  }

  async saveSession(passcode?: string, throwOnCancel = false): Promise<void> {
    try {
      logger.info('saveSession - started');
      const identifier = await this.getSessionCookie();
      if (!identifier) return;
      this.isOpen = true;
      await this.setSessionCookie(identifier);
      logger.info('saveSession - cookie installed');
      await this.persistMetadata();
      logger.info('saveSession - metadata written');
      await keychain.saveSessionId(
        passcode ? await encryptWithPasscode(identifier, passcode) : identifier,
      );
      this.sessionActive = true;
      this.initialSessionStatusKnownResolver();
      logger.info('saveSession - session active');
    } catch (error) {
      this.initialSessionStatusKnownResolver();
      if (isCancelled(error)) {
        logger.info('saveSession - user cancelled');
        if (throwOnCancel) throw new Error('UserCancelled');
        return;
      }
      logger.error('saveSession - error', {
        error,
        extra: { hasPin: Boolean(passcode), ...deviceFields() },
      });
    }
  }

  async clearSession(): Promise<void> {
    logger.info('clearSession - started');
    this.storedMetadata = {};
    this.sessionActive = false;
    this.isOpen = false;
    forgetDerivedKey();
    this.initialSessionStatusKnownResolver();
    await Promise.all([
      this.setSessionCookie(null),
      keychain.clearSessionId(),
      cachePurgingStorageService.removeItem(METADATA_ITEM),
    ]);
    logger.info('clearSession - session cleared');
  }

  async setMultipleMetadataKey(entries: Record<string, string>): Promise<void> {
    logger.info('setMultipleMetadataKey - started');
    if (!this.sessionActive) return;
    Object.assign(this.storedMetadata, entries);
    this.revision += 1;
    await this.schedulePersist();
  }

  setMetadataKey = (key: string, value: string) => this.setMultipleMetadataKey({ [key]: value });

  async removeMetadataKey(key: string): Promise<void> {
    logger.info('removeMetadataKey - started');
    if (!this.sessionActive) return;
    delete this.storedMetadata[key];
    this.revision += 1;
    await this.schedulePersist();
  }

  async getMetadataKey(key: string): Promise<string | undefined> {
    logger.info('getMetadataKey - started');
    await this.initialSessionStatusKnown;
    logger.info('getMetadataKey - session status known');
    return this.sessionActive ? this.storedMetadata[key] : undefined;
  }

  /** The first change opens a window; every later one within it joins the same write. */
  schedulePersist(): Promise<void> {
    logger.info('schedulePersist - started');
    this.persistTimeout ??= setTimeout(() => {
      // Those who wait for the write learn of its failure through the shared promise.
      this.persistMetadata().catch(() => {});
    }, PERSIST_DELAY_MS);
    if (!this.persistPromise) {
      const { promise, resolve } = createDeferred();
      this.persistPromise = promise;
      this.persistPromiseResolver = resolve;
    }
    return this.persistPromise;
  }

  async persistMetadata(): Promise<void> {
    logger.info('persistMetadata - started');
    try {
      let written: number;
      do {
        written = this.revision;
        await this.writeMetadata();
      } while (written !== this.revision);
      this.persistPromiseResolver?.();
    } catch (error) {
      logger.error('persistMetadata - error', { error, extra: deviceFields() });
      this.persistPromiseResolver?.(Promise.reject(error));
      throw error;
    } finally {
      this.persistTimeout = undefined;
      this.persistPromise = undefined;
      this.persistPromiseResolver = undefined;
    }
  }

  private async writeMetadata(): Promise<void> {
    const identifier = await this.getSessionCookie();
    if (!this.sessionActive || !identifier) return;
    const encrypted = await encryptWithPasscode(JSON.stringify(this.storedMetadata), identifier, {
      isRandom: true,
    });
    // A sign-out during the encryption must not bring the old item back.
    if ((await this.getSessionCookie()) !== identifier || !this.sessionActive) return;
    await cachePurgingStorageService.setItem(METADATA_ITEM, encrypted);
    logger.info('persistMetadata - metadata written');
  }
}
