/** A phone runs the app only once. */
export { persistentAsyncStorageCompat as sliceStorage } from '@frontend/storage';
