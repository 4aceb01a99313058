import { createEventChannel } from '@frontend/hooks';
import type { CapturedFile } from './files/restrictions';

export type CaptureMethod = 'Camera' | 'Gallery' | 'File';

/** From the panel that offers the methods to the uploader that opened it. */
export const captureMethodChannel = createEventChannel<CaptureMethod>();

const uploads = createEventChannel<CapturedFile>();
export const emitKycFlowDocumentUpload = uploads.emit;
export const useKycFlowDocumentUploadEvent = uploads.useEvent;

const continues = createEventChannel<{ docType: string }>();
export const emitKycFlowDocumentContinue = continues.emit;
export const useKycFlowDocumentContinueEvent = continues.useEvent;
