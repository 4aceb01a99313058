/*
 * Sends the captured sides of a document to the backend in one request. uploadDocumentService
 * checks the context, then uploadDocument turns the files into form parts and reports progress as
 * events for the uploader's reducer. A missing precondition throws before the start is announced,
 * and a failed request is logged and thrown on, so the caller has to deal with both.
 */
import { getLogger } from '@frontend/logger';
import { uploadDocumentSides } from '@frontend/zweb-internal-handlers';
import { fileSystem } from '../files/fileSystem';
import { type CapturedFile, getFileExtension } from '../files/restrictions';
import type { DocumentUploaderContext, UploaderEvent } from './uploaderState';

const logger = getLogger('upload-document-service');

/** After the last progress: on a poor connection, much of what counts as sent is still on its way. */
const UPLOAD_TIMEOUT_MS = 60_000;

interface Upload {
  front: CapturedFile;
  back?: CapturedFile;
  documentType: number;
  documentSubType: number;
  tags?: readonly string[];
  onUploadStart?: () => void;
  send: (event: UploaderEvent) => void;
}

/** Under the side's name: what the customer called the file is their own affair. */
function toPart(side: string, { uri, name, type = 'application/octet-stream' }: CapturedFile) {
  // The ending comes from the name if that has a dot, otherwise from the media type: a nameless
  // front of type "image/jpeg" is sent as "front.jpeg".
  const ending = name?.includes('.') ? getFileExtension(name).toLowerCase() : type.split('/')[1];
  return fileSystem.toFormPart(uri, `${side}.${ending}`, type);
}

export async function uploadDocument({ front, back, send, ...upload }: Upload): Promise<void> {
  upload.onUploadStart?.();
  await uploadDocumentSides({
    payload: {
      front: await toPart('front', front),
      back: back && (await toPart('back', back)),
      document_type: upload.documentType,
      document_sub_type: upload.documentSubType,
      tags: upload.tags,
    },
    options: {
      timeoutMs: UPLOAD_TIMEOUT_MS,
      // A total that is unknown or 0 is skipped, as the division would give no usable fraction.
      // With 500 of 2000 bytes sent, progress is 0.25.
      onUploadProgress: ({ loaded, total }) =>
        total && send({ type: 'Upload Progress', progress: loaded / total }),
    },
  });
}

/**
 * The return type never tells TypeScript that code after a failed check isn't reached, so
 * docTypeId counts as a number from there on.
 */
function fail(message: string): never {
  logger.error(message);
  throw new Error(message);
}

interface ServiceInput extends Pick<Upload, 'send'> {
  docTypeId?: number;
  onDocumentUploadStart?: () => void;
  onDocumentUploadDone?: () => void;
  context: DocumentUploaderContext;
}

export async function uploadDocumentService(input: ServiceInput): Promise<true> {
  const { docTypeId, send, context } = input;
  const [front, back] = context.docsToUpload;
  if (!front) throw new Error('Upload document service but no docs in context to upload');
  if (!docTypeId) fail('Upload document service requires docTypeId');
  // An id of 0 also fails here: setSide stores it when no sub-type was selected.
  if (!front.subTypeId) fail('Upload document service requires subTypeId');
  if (
    !back &&
    context.supportedDocuments.some((one) => one.type === front.subType && one.requires_back)
  )
    fail('Upload document service requires back but no back side doc in context');
  // The checks stand before the try because fail has already logged their errors.
  try {
    await uploadDocument({
      front: front.file,
      back: back?.file,
      documentType: docTypeId,
      documentSubType: front.subTypeId,
      tags: context.tags?.length ? context.tags : undefined,
      onUploadStart: input.onDocumentUploadStart,
      send,
    });
  } catch (error) {
    logger.error('Onboarding upload document service error', { error });
    throw error;
  }
  input.onDocumentUploadDone?.();
  return true;
}
