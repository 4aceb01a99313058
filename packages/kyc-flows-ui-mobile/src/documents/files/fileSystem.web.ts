import type { fileSystem as phoneFileSystem } from './fileSystem';

const read = async (uri: string) => (await fetch(uri)).blob();
const unsupported = () => Promise.reject(new Error('A browser has no folder of files'));

/** Pictures are "blob:" and "data:" addresses here, which live in the page's memory alone. */
export const fileSystem: typeof phoneFileSystem = {
  cachesDirectory: '',
  exists: async (uri) => /^(blob|data):/.test(uri),
  stat: async (uri) => ({ size: (await read(uri)).size }),
  copy: unsupported,
  readBase64: unsupported,
  writeBase64: unsupported,
  list: async () => [],
  async remove(uri) {
    if (uri.startsWith('blob:')) URL.revokeObjectURL(uri);
  },
  toFormPart: async (uri, name, type) => new File([await read(uri)], name, { type }),
};
