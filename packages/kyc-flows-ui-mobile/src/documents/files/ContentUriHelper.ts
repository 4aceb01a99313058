/*
 * Finds a readable file for a content address by trying strategies in turn: first ask the system
 * for the real path, then copy the content into the cache. Each strategy runs through one shared
 * routine that checks the file and turns errors into an absent result, so the next can follow.
 * Names and types are guessed from the text of the address alone. Copies share a name prefix, by
 * which the cleanup finds them again.
 */
import { getLogger } from '@frontend/logger';
import { fileSystem } from './fileSystem';

const logger = getLogger('content-uri-helper');
/**
 * Links newCachePath with cleanupCache: a copy named without it would never be cleaned up here.
 */
const CACHE_PREFIX = 'content_uri_';

/**
 * Check success first: only then are the path, size and name present, otherwise the error.
 */
export type ContentUriResolution = { originalUri: string } & (
  | { success: true; filePath: string; fileSize: number; fileName: string }
  | { success: false; error: string }
);

export interface ContentInfo {
  uri: string;
  size?: number;
  displayName?: string;
  mimeType?: string;
}

const isContentUri = (uri: string) => uri.startsWith('content://');

const extractFileNameFromPath = (path: string) => path.split('/').at(-1) || 'unknown';

function extractFileNameFromUri(uri: string): string | undefined {
  try {
    const segments = decodeURIComponent(uri).split('/');
    return segments.findLast((segment) => segment.includes('.') && !segment.includes(':'));
  } catch (error) {
    logger.warn('Could not extract filename from URI', { error, extra: { uri } });
    return undefined;
  }
}

function guessExtensionFromUri(uri: string): string {
  const decoded = decodeURIComponent(uri);
  // Comes before the search for "png", so an address with both "image" and "png" gets ".jpg".
  if (/image|jpg|jpeg/.test(decoded)) return '.jpg';
  const hint = ['png', 'pdf'].find((kind) => decoded.includes(kind));
  // Without a hint the name's own ending serves, as in ".docx"; with no name, or one that ends in
  // a dot, it is ".tmp".
  return `.${hint ?? (extractFileNameFromUri(uri)?.split('.').at(-1) || 'tmp')}`;
}

function guessMimeTypeFromUri(uri: string): string | undefined {
  const decoded = decodeURIComponent(uri);
  if (decoded.includes('image')) return decoded.includes('png') ? 'image/png' : 'image/jpeg';
  return decoded.includes('pdf') ? 'application/pdf' : undefined;
}

interface Strategy {
  start: string;
  success: string;
  failure: string;
  /** Gives the path at which the file should be now. */
  locate: () => Promise<string | undefined>;
}

/**
 * Resolves to undefined both when nothing is found and when a step throws, which lets callers
 * chain attempts with ??.
 */
async function attempt(originalUri: string, { start, success, failure, locate }: Strategy) {
  try {
    logger.info(start, { extra: { uri: originalUri } });
    const filePath = await locate();
    // A path alone proves nothing, so the file must also exist before it counts as resolved.
    if (!filePath || !(await fileSystem.exists(filePath))) return undefined;
    const { size } = await fileSystem.stat(filePath);
    logger.info(success, { extra: { path: filePath, size } });
    const fileName = extractFileNameFromPath(filePath);
    return { success: true, originalUri, filePath, fileSize: size, fileName } as const;
  } catch (error) {
    logger.warn(failure, { error, extra: { uri: originalUri } });
    return undefined;
  }
}

/**
 * Returning never lets it end a ?? chain without adding undefined to the result's type.
 */
function fail(message: string): never {
  throw new Error(message);
}

const newCachePath = (uri: string) =>
  `${fileSystem.cachesDirectory}/${CACHE_PREFIX}${Date.now()}${guessExtensionFromUri(uri)}`;

async function tryStatMethod(uri: string): Promise<ContentUriResolution> {
  // The address comes as a function so that decoding happens inside the attempt: a malformed
  // escape sequence then fails this try alone, and the original form still gets its turn.
  const stat = (form: string, getAddress: () => string) =>
    attempt(uri, {
      start: `Trying stat with ${form} URI`,
      success: `Successfully resolved using stat (${form})`,
      failure: `Stat with ${form} URI failed`,
      // Undefined when the system does not reveal a path, which counts as a failed attempt.
      locate: async () => (await fileSystem.stat(getAddress())).originalFilepath,
    });
  return (
    (await stat('decoded', () => decodeURIComponent(uri))) ??
    (await stat('original', () => uri)) ??
    fail('Stat method could not resolve content URI')
  );
}

const tryCopyToCache = async (uri: string): Promise<ContentUriResolution> =>
  (await attempt(uri, {
    start: 'Attempting to copy content URI to cache',
    success: 'Successfully copied content URI to cache',
    failure: 'Failed to copy content URI to cache',
    // The copy keeps a guessed extension, since the new name is otherwise just the prefix and a
    // timestamp.
    async locate() {
      const path = newCachePath(uri);
      await fileSystem.copy(uri, path);
      return path;
    },
  })) ?? fail('Could not copy content URI to cache');

const tryReadAndSave = async (uri: string): Promise<ContentUriResolution> =>
  (await attempt(uri, {
    start: 'Attempting to read content URI directly',
    success: 'Successfully read and saved content URI',
    failure: 'Failed to read and save content URI',
    async locate() {
      const content = await fileSystem.readBase64(uri);
      // Empty content counts as a failure and leaves no file behind.
      if (!content) return undefined;
      const path = newCachePath(uri);
      await fileSystem.writeBase64(path, content);
      return path;
    },
  })) ?? fail('Could not read and save content URI');

/**
 * Does not reject: an address of another kind and the failure of both strategies come back as
 * results with success false.
 */
async function resolveContentUri(uri: string): Promise<ContentUriResolution> {
  const failure = (error: string) => ({ success: false, originalUri: uri, error }) as const;
  // Logs and yields undefined, so a strategy that threw falls through to the next one.
  const warn = (message: string) => (error: unknown) =>
    void logger.warn(message, { error, extra: { uri } });
  if (!isContentUri(uri)) return failure('URI is not a content URI');
  logger.info('Attempting to resolve content URI', { extra: { uri } });
  return (
    (await tryStatMethod(uri).catch(warn('Stat method failed'))) ??
    (await tryCopyToCache(uri).catch(warn('Copy to cache failed'))) ??
    failure('All content URI resolution strategies failed')
  );
}

/**
 * If the size cannot be read or the address cannot be decoded, only the uri comes back; a size of
 * 0 is given as undefined.
 */
async function getContentInfo(uri: string): Promise<ContentInfo> {
  try {
    const { size } = await fileSystem.stat(uri);
    const displayName = extractFileNameFromUri(uri);
    return { uri, size: size || undefined, displayName, mimeType: guessMimeTypeFromUri(uri) };
  } catch (error) {
    logger.warn('Could not get complete content info', { error, extra: { uri } });
    return { uri };
  }
}

async function cleanupCache(): Promise<void> {
  // A folder that cannot be listed is treated as empty, so cleanup ends quietly.
  const names = await fileSystem.list(fileSystem.cachesDirectory).catch((error) => {
    logger.warn('Failed to cleanup content URI cache', { error });
    return [];
  });
  for (const name of names.filter((entry) => entry.startsWith(CACHE_PREFIX))) {
    const path = `${fileSystem.cachesDirectory}/${name}`;
    // Handling the rejection here lets the loop go on to the remaining copies.
    await fileSystem.remove(path).then(
      () => logger.info('Cleaned up cached content URI file', { extra: { path } }),
      (error) => logger.warn('Failed to cleanup cached file', { error, extra: { path } }),
    );
  }
}

/** Turns a content address, which Android hands over in place of a file, into a readable path. */
export const ContentUriHelper = {
  resolveContentUri,
  tryStatMethod,
  tryCopyToCache,
  tryReadAndSave,
  getContentInfo,
  extractFileNameFromPath,
  extractFileNameFromUri,
  guessExtensionFromUri,
  guessMimeTypeFromUri,
  isContentUri,
  cleanupCache,
};
