/*
 * Lets the customer confirm a file that was already picked, or pick again as often as they like;
 * the latest pick replaces the one before it and is what gets confirmed.
 */
import { useState } from 'react';
import { usePickDocument } from '../files/pickers';
import { discardFile } from '../files/pictures';
import { useTranslation } from '../texts';
import { Confirmation } from './Confirmation';
import type { Confirming, GalleryCaptureParams } from './params';

export function GalleryDocumentCapture(props: GalleryCaptureParams & Confirming) {
  const { t } = useTranslation();
  // The prop only seeds the state; a later change to it does not replace the choice.
  const [file, setFile] = useState(props.galleryPhoto);
  const pick = usePickDocument(props.fileRestrictions);

  async function chooseAnother() {
    const other = await pick(props.isFileUpload ?? false);
    // A pick without a result leaves the current file in place, so it must not be discarded
    // earlier.
    if (!other) return;
    discardFile(file.uri);
    setFile(other);
  }
  return (
    <Confirmation
      documentName={props.documentName}
      documentType={props.documentType}
      file={file}
      onConfirm={() => props.onConfirmImage(file)}
      onOther={chooseAnother}
      otherText={t('ONBOARDING.Docs.Capture.ChooseAnother')}
      remindsOfBack={props.isBackRequired}
    />
  );
}
