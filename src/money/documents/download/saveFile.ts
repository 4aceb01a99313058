import { getLeavingSheet } from '@frontend/hooks';
import { File } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { getSharedFiles } from '../../../base/platform';
import { mediaTypeOf, toFileName, toSafeName } from './fileName';

export interface DownloadedFile {
  id: string;
  name: string;
  content: Blob;
}

/** A phone's blob gives up its bytes only to a reader. */
const readAsBase64 = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).replace(/^[^,]*,/, ''));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

/** Offers the file through the share sheet. Its id keeps two files of one name apart. */
export async function saveFile({ id, name, content }: DownloadedFile): Promise<void> {
  const base64 = await readAsBase64(content);
  const file = new File(getSharedFiles(), toSafeName(id), toFileName(name, content));
  file.create({ intermediates: true, overwrite: true });
  file.write(base64, { encoding: 'base64' });
  await getLeavingSheet();
  await shareAsync(file.uri, { mimeType: mediaTypeOf(content) || undefined, dialogTitle: name });
}

export function deleteSavedFiles(): void {
  const folder = getSharedFiles();
  if (folder.exists) folder.delete();
}
