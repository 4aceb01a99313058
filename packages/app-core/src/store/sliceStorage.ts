/** A phone runs the app only once. */
export { persistentAsyncStorageCompat as sliceStorage } from '@frontend/storage';

export const noteTakenOver = (_key: string, _slice: object): void => undefined;
