/*
 * Brings pictures within the measures that the limits allow, and deletes the files that are no
 * longer needed. At the centre is fitPicture, which chooses between shrinking and enlarging, has
 * the picture redrawn and discards the one it replaced, so a caller must go on with the address it
 * returns. Deletions run in the background, where a failure is logged and not thrown.
 */
import { getLogger } from '@frontend/logger';
import type { FileRestrictions } from '@frontend/zweb-internal-handlers';
import { ContentUriHelper } from './ContentUriHelper';
import { fileSystem } from './fileSystem';
import { type CapturedFile, isExistingFileinFS } from './restrictions';

export const PICTURE_QUALITY = 0.8;

export interface Picture {
  uri: string;
  width: number;
  height: number;
}

/**
 * Math.min makes the result fit inside the target, Math.max makes it cover the target. Shrinking
 * 4000 by 3000 to 2000 by 2000 takes 0.5 and gives 2000 by 1500; enlarging 400 by 300 to 600 by
 * 600 takes 2 and gives 800 by 600.
 */
export const calculateResizeFactor = (
  width: number,
  height: number,
  targetWidth: number,
  targetHeight: number,
  enlarge = false,
) => (enlarge ? Math.max : Math.min)(targetWidth / width, targetHeight / height);

export async function resizeDocumentToFileRestrictions(
  uri: string,
  ...sizes: Parameters<typeof calculateResizeFactor>
): Promise<Picture> {
  const [width, height] = sizes;
  const factor = calculateResizeFactor(...sizes);
  // Imported on first use, so that loading this module doesn't load the manipulator with it.
  const { resizeImage } = await import('./imageManipulator');
  return resizeImage(uri, { width: width * factor, height: height * factor });
}

async function removeIfThere(uri: string): Promise<void> {
  if (await isExistingFileinFS(uri)) await fileSystem.remove(uri);
}

export function discardFile(uri: string): void {
  removeIfThere(uri).catch(() => getLogger('documents').warn('A picture could not be deleted'));
}

/** Gives nothing for a picture that is within the limits as it is. */
export async function fitPicture(
  { uri, width, height }: Picture,
  limits: FileRestrictions | undefined,
): Promise<CapturedFile | undefined> {
  if (!limits) return undefined;
  const isLarge = width > limits.width_max || height > limits.height_max;
  if (!isLarge && width >= limits.width_min && height >= limits.height_min) return undefined;
  const target: [number, number, boolean] = isLarge
    ? [limits.width_max, limits.height_max, false]
    : [limits.width_min, limits.height_min, true];
  const resized = await resizeDocumentToFileRestrictions(uri, width, height, ...target);
  const { size } = await fileSystem.stat(resized.uri);
  // Comes last, so that a failed resize or stat leaves the original in place.
  discardFile(uri);
  // The type 'file' is no MIME type but a mark by which withRealType knows a redrawn picture.
  return { ...resized, type: 'file', size, name: resized.uri.split('/').at(-1) ?? '' };
}

export interface Camera {
  takePictureAsync(options: { quality: number; imageType: 'jpg' }): Promise<Picture | undefined>;
}

export async function takePicture(
  camera: Camera | null,
  limits: FileRestrictions | undefined,
): Promise<CapturedFile | undefined> {
  const taken = await camera?.takePictureAsync({ quality: PICTURE_QUALITY, imageType: 'jpg' });
  if (!taken) return undefined;
  const { uri, width, height } = taken;
  // Has neither type nor name, which withRealType also takes as a sign of JPEG.
  return (await fitPicture(taken, limits)) ?? { uri, width, height };
}

/** What the camera and the manipulator write is JPEG, though their records don't say so. */
export const withRealType = (file: CapturedFile): CapturedFile =>
  file.type === 'file' || !(file.type || file.name)
    ? { ...file, type: 'image/jpeg', name: 'photo.jpg' }
    : file;

const clearCaches = (...folders: string[]) => {
  for (const folder of folders) discardFile(`${fileSystem.cachesDirectory}/${folder}`);
};

export const clearCachedImages = () => clearCaches('Camera', 'ImageManipulator');

/** Every copy of a document that taking or picking it has left on the device. */
export function forgetPictures(): void {
  clearCachedImages();
  clearCaches('ImagePicker', 'DocumentPicker');
  void ContentUriHelper.cleanupCache();
}
