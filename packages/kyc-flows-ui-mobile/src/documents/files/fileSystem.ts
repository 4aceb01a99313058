import * as files from 'expo-file-system/legacy';

const BASE64 = { encoding: 'base64' } as const;
const cachesDirectory = (files.cacheDirectory ?? '').replace(/\/$/, '');

export interface FileDetails {
  size: number;
  /** Where a content address leads, when the system tells. */
  originalFilepath?: string;
}

export const fileSystem = {
  cachesDirectory,
  exists: async (uri: string) => (await files.getInfoAsync(uri)).exists,
  async stat(uri: string): Promise<FileDetails> {
    const info = await files.getInfoAsync(uri);
    if (!info.exists) throw new Error('No such file');
    const originalFilepath = info.uri.startsWith('file://') ? info.uri : undefined;
    return { size: info.size, originalFilepath };
  },
  copy: (from: string, to: string) => files.copyAsync({ from, to }),
  readBase64: (uri: string) => files.readAsStringAsync(uri, BASE64),
  writeBase64: (uri: string, text: string) => files.writeAsStringAsync(uri, text, BASE64),
  list: (directory: string) => files.readDirectoryAsync(directory),
  /** Only the app's own copies: a picked file may be the customer's original. */
  async remove(uri: string): Promise<void> {
    if (uri.startsWith(`${cachesDirectory}/`)) await files.deleteAsync(uri, { idempotent: true });
  },
  /** What a multipart body takes for the file. */
  toFormPart: async (uri: string, name: string, type: string): Promise<object> => ({
    uri,
    name,
    type,
  }),
};
