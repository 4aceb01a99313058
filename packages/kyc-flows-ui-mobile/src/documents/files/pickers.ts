/*
 * Lets the customer choose a picture from the gallery or a document from the device's files, and
 * turns either into a CapturedFile. Both paths await getLeavingSheet before they open the system's
 * picker, then offer what was picked to fitPicture, whose resized copy replaces it when there is
 * one. A cancelled picker and a thrown error both end as undefined for the caller, the error after
 * an alert.
 */
import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { getLeavingSheet } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import type { FileRestrictions } from '@frontend/zweb-internal-handlers';
import { getDocumentAsync } from 'expo-document-picker';
import {
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { t } from '../texts';
import { ContentUriHelper } from './ContentUriHelper';
import { fitPicture, PICTURE_QUALITY } from './pictures';
import { type CapturedFile, getWidthHeightIfImage } from './restrictions';

/**
 * The undefined result lets this serve as a catch handler: the caller's promise then resolves as
 * it does after a cancelled picker.
 */
export function showCaptureFailure(): undefined {
  // Without the error, whose message may hold the picture's address, and that the picture itself.
  getLogger('documents').warn('A document could not be captured');
  showAlert({ title: t('ONBOARDING.Docs.Capture.Failed'), buttons: [{ text: t('COMMON.OK') }] });
}

async function selectImage(limits?: FileRestrictions): Promise<CapturedFile | undefined> {
  await getLeavingSheet();
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: 'images',
    selectionLimit: 1,
    quality: PICTURE_QUALITY,
    // An iPhone would otherwise hand over its photos as HEIC, which the backend refuses.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  const [image] = assets ?? [];
  // A cancelled picker gives null assets and so no image. A side of 0 must not go further either,
  // since calculateResizeFactor divides by both.
  if (!image?.uri || !image.width || !image.height) return undefined;
  const { uri, width, height, mimeType: type, fileSize: size, fileName } = image;
  // Has to come before fitPicture, which would enlarge such a picture instead. One short side is
  // enough: with a width_min of 600, a picture of 500 by 900 is refused.
  if (limits && (width < limits.width_min || height < limits.height_min)) {
    showAlert({
      title: t('ONBOARDING.UPLOAD_DOCUMENT.TOO_SMALL_ALERT.TITLE'),
      body: t('ONBOARDING.UPLOAD_DOCUMENT.TOO_SMALL_ALERT.BODY'),
      buttons: [{ text: t('COMMON.OK') }],
    });
    return undefined;
  }
  // The picker has no largest size of its own.
  const shrunk = await fitPicture(image, limits);
  return shrunk ?? { uri, width, height, type, size, name: fileName ?? undefined };
}

async function toReadableFile(file: CapturedFile): Promise<CapturedFile> {
  if (!ContentUriHelper.isContentUri(file.uri)) return file;
  const resolved = await ContentUriHelper.resolveContentUri(file.uri);
  // Thrown so that the catch in usePickDocument shows the alert.
  if (!resolved.success) throw new Error(resolved.error);
  // Asked about the original address, and only when the picker gave no type.
  const type = file.type ?? (await ContentUriHelper.getContentInfo(file.uri)).mimeType;
  return { ...file, type, uri: resolved.filePath, size: resolved.fileSize };
}

async function selectFile(limits?: FileRestrictions): Promise<CapturedFile | undefined> {
  await getLeavingSheet();
  const { assets } = await getDocumentAsync({ type: limits?.mime_types, base64: false });
  const [picked] = assets ?? [];
  if (!picked) return undefined;
  const { uri, name, size, mimeType } = picked;
  const file = await toReadableFile({ uri, name, size, type: mimeType });
  // Stays undefined for a PDF, an unknown type or absent limits; the file is then returned without
  // measures and never resized.
  const measures = await getWidthHeightIfImage(file.uri, file.type, limits);
  // One that is too small would be no clearer for being enlarged: its side says so.
  const largest = limits && { ...limits, width_min: 0, height_min: 0 };
  const shrunk = measures && (await fitPicture({ uri: file.uri, ...measures }, largest));
  return shrunk ?? { ...file, ...measures };
}

export const useSelectImageFromGallery = (limits: FileRestrictions | undefined) => ({
  selectImage: () => selectImage(limits).catch(showCaptureFailure),
});

/** Gives nothing when the customer cancels, or has been told what was wrong. */
export function usePickDocument(limits: FileRestrictions | undefined) {
  const gallery = useSelectImageFromGallery(limits);
  return (isFileUpload: boolean) =>
    isFileUpload ? selectFile(limits).catch(showCaptureFailure) : gallery.selectImage();
}
