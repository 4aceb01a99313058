import type { FileRestrictions } from '@frontend/zweb-internal-handlers';
import type { CapturedFile } from '../files/restrictions';
import type { Side } from '../uploader/uploaderState';

type CaptureParams = {
  documentType: string;
  /** As the customer reads it. */
  documentName: string;
  fileRestrictions?: FileRestrictions;
  isBackRequired?: boolean;
};

export type CameraCaptureParams = CaptureParams & {
  documentSubType: string;
  side?: Side;
  /** The flow offers no way out, so the camera's close button offers none either. */
  isBlocking?: boolean;
};

export type GalleryCaptureParams = CaptureParams & {
  galleryPhoto: CapturedFile;
  isFileUpload?: boolean;
};

export interface Confirming {
  onConfirmImage: (file: CapturedFile) => void;
}
