/*
 * Runs a camera capture in two steps that hang on one piece of state: without a file the
 * viewfinder shows, and once it hands one over the confirmation takes its place. Confirming passes
 * the file to the caller, while retaking clears the state and so leads back to the viewfinder. The
 * viewfinder's module is loaded on demand behind a waiting screen.
 */
import { type ChunkWaitProps, deferComponent } from '@frontend/app-core';
import {
  FailureMessage,
  Layout,
  LoadingSpinner,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useKycNavigation } from '../../navigation';
import { discardFile } from '../files/pictures';
import type { CapturedFile } from '../files/restrictions';
import { useTranslation } from '../texts';
import { Side } from '../uploader/uploaderState';
import { Confirmation } from './Confirmation';
import type { CameraCaptureParams, Confirming } from './params';

/**
 * Keeps the back button within reach while the module loads and after loading has failed, so a
 * poor connection cannot trap the customer here.
 */
function ViewfinderWait({ hasFailed, isRetrying, retry }: ChunkWaitProps) {
  const navigation = useKycNavigation();
  return (
    <Screen header={<Screen.NavBar onBack={() => navigation.goBack()} />}>
      {hasFailed ? (
        <FailureMessage flex isRetrying={isRetrying} onRetry={retry} size="screen" />
      ) : (
        <Layout align="center" flex justify="center">
          <LoadingSpinner tone="neutral" />
        </Layout>
      )}
    </Screen>
  );
}

const Viewfinder = deferComponent(
  () => import('./Viewfinder'),
  (module) => module.Viewfinder,
  ViewfinderWait,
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
        // After the reset nothing here holds the address, so the picture is discarded first.
        discardFile(file.uri);
        setFile(undefined);
      }}
      otherText={t('ONBOARDING.Docs.Capture.Retake')}
      remindsOfBack={params.isBackRequired && params.side === Side.Front}
    />
  );
}
