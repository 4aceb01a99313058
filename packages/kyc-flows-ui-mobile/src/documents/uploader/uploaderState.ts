/*
 * Holds the uploader's state and the rules by which events change it. reduceUploader is pure: it
 * returns a new context for each event, and the helpers derive from that context which sides are
 * needed and whether they are filled. Files, errors and sides are matched by index, front first. A
 * verdict on an earlier document stays through all events, while the other errors come and go with
 * files and uploads.
 */
import type { DocumentRejection } from '@frontend/kyc-flows';
import type { DocumentSubType, FileRestrictions } from '@frontend/zweb-internal-handlers';
import { applyFileRestrictions, type CapturedFile } from '../files/restrictions';

export const Side = { Front: 'Front', Back: 'Back' } as const;
export type Side = keyof typeof Side;

export interface DocumentError {
  type: 'document_verification_failed' | 'file_error' | 'upload_failed';
  remarks: readonly string[];
  file?: CapturedFile;
  /**
   * The place in docsToUpload that the error is about. Verdicts and failed uploads have none, so
   * changing a file doesn't clear them.
   */
  docsToUploadIndex?: number;
  /** Without it, the error holds whichever sub-type is chosen. */
  subType?: string;
}

export interface DocumentUploaderContext {
  /** The front, then the back. */
  docsToUpload: ({ file: CapturedFile; subType: string; subTypeId: number } | undefined)[];
  supportedDocuments: readonly DocumentSubType[];
  tags?: readonly string[];
  selectedSubType?: string;
  /**
   * Follows from the selected sub-type and is set along with it.
   */
  fileRestrictions?: FileRestrictions;
  errors: DocumentError[];
  /** From 0 to 1, of the upload that is running. */
  progress?: number;
}

export type UploaderEvent =
  | { type: 'Select Sub Type'; subType: string | undefined }
  | { type: 'Add File'; index: number; file: CapturedFile }
  | { type: 'Remove File'; index: number }
  | { type: 'Upload Progress'; progress: number }
  | { type: 'Upload Failed'; refusal?: { index: number; remark: string } };

/**
 * The reason's type goes first among the remarks, so that it can have a text of its own.
 */
export const toVerdictErrors = (reason: DocumentRejection | undefined): DocumentError[] =>
  reason
    ? [{ type: 'document_verification_failed', remarks: [reason.type, ...reason.remarks] }]
    : [];

export const filterErrorsBySubType = (errors: readonly DocumentError[], selected?: string) =>
  errors.filter(({ subType }) => subType === undefined || subType === selected);

export const getSelected = ({ supportedDocuments, selectedSubType }: DocumentUploaderContext) =>
  supportedDocuments.find(({ type }) => type === selectedSubType);

/**
 * Without a selection the answer is a front alone.
 */
export const getSides = (context: DocumentUploaderContext): Side[] =>
  getSelected(context)?.requires_back ? [Side.Front, Side.Back] : [Side.Front];

/**
 * Goes through the sides, not the files: docsToUpload starts empty, and every() on an empty list
 * would be true. With a front in place and a back required, index 1 is undefined and the result is
 * false.
 */
export const isComplete = (context: DocumentUploaderContext) =>
  getSides(context).every((_side, index) => context.docsToUpload[index]);

export function createUploaderContext(
  offer: Pick<DocumentUploaderContext, 'supportedDocuments' | 'tags' | 'errors'>,
): DocumentUploaderContext {
  const [only, other] = offer.supportedDocuments;
  // A sole sub-type is chosen at once; with none or several, the selection stays open. Going
  // through the reducer also sets the file restrictions.
  const subType = other ? undefined : only?.type;
  return reduceUploader({ ...offer, docsToUpload: [] }, { type: 'Select Sub Type', subType });
}

/** Empties a side, or fills it with a file that has no remarks against it. */
function setSide(
  context: DocumentUploaderContext,
  index: number,
  file?: CapturedFile,
  remarks: readonly string[] = [],
): DocumentUploaderContext {
  const { type: subType = '', id: subTypeId = 0 } = getSelected(context) ?? {};
  const docsToUpload = [...context.docsToUpload];
  // A file with remarks is not kept here but in its error, so the side counts as empty. Filling
  // index 1 first leaves a gap at 0, which reads as undefined.
  docsToUpload[index] = file && remarks.length === 0 ? { file, subType, subTypeId } : undefined;
  const errors = context.errors.filter((error) => error.docsToUploadIndex !== index);
  if (remarks.length > 0)
    errors.push({ type: 'file_error', remarks, file, docsToUploadIndex: index });
  return { ...context, docsToUpload, errors };
}

export function reduceUploader(
  context: DocumentUploaderContext,
  event: UploaderEvent,
): DocumentUploaderContext {
  const verdicts = context.errors.filter(({ type }) => type === 'document_verification_failed');
  switch (event.type) {
    case 'Select Sub Type': {
      // Files taken for one sub-type don't carry over to another. The selection has to be in place
      // before getSelected can find the restrictions that go with it.
      const next = {
        ...context,
        selectedSubType: event.subType,
        docsToUpload: [],
        errors: verdicts,
      };
      return { ...next, fileRestrictions: getSelected(next)?.file_restrictions };
    }
    case 'Add File': {
      const { file, index } = event;
      return setSide(context, index, file, applyFileRestrictions({ ...context, file }));
    }
    case 'Remove File':
      return setSide(context, event.index);
    case 'Upload Progress':
      // Also clears what an earlier attempt left behind, so the failure notice goes as soon as a
      // new upload starts.
      return { ...context, progress: event.progress, errors: verdicts };
    case 'Upload Failed': {
      const stopped = { ...context, progress: undefined };
      if (!event.refusal) {
        const failure: DocumentError = { type: 'upload_failed', remarks: ['GeneralError'] };
        // Both files stay in place, and the customer can send them again as they are.
        return { ...stopped, errors: [...verdicts, failure] };
      }
      const { index, remark } = event.refusal;
      // Refusing the back, index 1, empties that side and shows the remark under it. The front
      // stays, but the upload is blocked until there is a new back.
      return setSide(stopped, index, context.docsToUpload[index]?.file, [remark]);
    }
  }
}
