import { Directory, Paths } from 'expo-file-system';

/**
 * Holds what goes through the share sheet. A file outlives the sheet, since the app that it went to
 * may read it much later; all of them are deleted when the customer leaves.
 */
export const getSharedFiles = () => new Directory(Paths.cache, 'documents');
