import { getLogger } from '@frontend/logger';
import { File } from 'expo-file-system';
import { getSharedFiles } from '../../../base/platform';

const SCHEME = 'file://';

/** A picture's path comes with its scheme or without, by the platform. */
const fileAt = (path: string) => new File(path.startsWith(SCHEME) ? path : SCHEME + path);

/** Moves a captured picture to where a sign-out finds it. */
export async function keepForSharing(path: string): Promise<string> {
  try {
    const folder = getSharedFiles();
    folder.create({ intermediates: true, idempotent: true });
    const target = new File(folder, path.slice(path.lastIndexOf('/') + 1));
    await fileAt(path).move(target);
    return target.uri;
  } catch (error) {
    getLogger('useFileOperations').error('Error moving file:', { error: String(error) });
    return path;
  }
}

/** Gives a captured picture a name that others may see, and resolves with where it is then. */
async function renameFile(path: string, newName: string): Promise<string> {
  try {
    const folder = path.slice(0, path.lastIndexOf('/'));
    const target = `${folder}/${newName}${path.slice(path.lastIndexOf('.'))}`;
    // To make room for itself, the picture would be deleted.
    if (target === path) return path;
    const source = fileAt(path);
    if (!source.exists) throw new Error(`Source file does not exist: ${path}`);
    const occupied = fileAt(target);
    if (occupied.exists) occupied.delete();
    await source.move(fileAt(target));
    return target;
  } catch (error) {
    getLogger('useFileOperations').error('Error renaming file:', { error: String(error) });
    return path;
  }
}

export const useFileOperations = () => ({ renameFile });
