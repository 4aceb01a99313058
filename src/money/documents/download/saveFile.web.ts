import { toFileName } from './fileName';
import type { DownloadedFile } from './saveFile';

/** Some browsers read the address well after the click. */
const KEEP_ADDRESS_MS = 30_000;

export async function saveFile({ name, content }: DownloadedFile): Promise<void> {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = toFileName(name, content);
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), KEEP_ADDRESS_MS);
}

/** What a browser has saved is among the customer's own files. */
export const deleteSavedFiles = (): void => undefined;
