import { deferComponent } from '@frontend/app-core';
import { useState } from 'react';
import { discardFile } from '../files/pictures';
import type { CapturedFile } from '../files/restrictions';
import { useTranslation } from '../texts';
import { Side } from '../uploader/uploaderState';
import { Confirmation } from './Confirmation';
import type { CameraCaptureParams, Confirming } from './params';

const Viewfinder = deferComponent(
  () => import('./Viewfinder'),
  (module) => module.Viewfinder,
);

export function CameraDocumentCapturing({
  onConfirmImage,
  ...params
}: CameraCaptureParams & Confirming) {
  const { t } = useTranslation();
  const [file, setFile] = useState<CapturedFile>();
  if (!file) return <Viewfinder {...params} onCapture={setFile} />;
  return (
    <Confirmation
      documentName={params.documentName}
      documentType={params.documentType}
      file={file}
      onConfirm={() => onConfirmImage(file)}
      onOther={() => {
        discardFile(file.uri);
        setFile(undefined);
      }}
      otherText={t('ONBOARDING.Docs.Capture.Retake')}
      remindsOfBack={params.isBackRequired && params.side === Side.Front}
    />
  );
}
