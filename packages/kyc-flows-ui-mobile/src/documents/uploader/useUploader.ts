/*
 * Runs the uploader: it keeps the reducer's context, collects files from the capture panels and
 * sends them. A capture starts by noting the side in a ref and opening a panel; the chosen method
 * then comes in over one channel and the file over another, or straight from the picker. add puts
 * the file on the noted side, where the reducer checks it. The upload reports back to the same
 * reducer, and files are discarded when the component unmounts.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { DOCUMENT_TYPE_IDS } from '@frontend/kyc-flows';
import { useEffect, useReducer, useRef } from 'react';
import { isFlowClosable } from '../../flow/FlowCollection';
import { useFlowStep } from '../../flow/FlowStep';
import { getRejections } from '../../machine/flowRequests';
import { useOpenPanel } from '../../navigation';
import {
  type CaptureMethod,
  captureMethodChannel,
  useKycFlowDocumentUploadEvent,
} from '../channels';
import { usePickDocument } from '../files/pickers';
import { discardFile, forgetPictures, withRealType } from '../files/pictures';
import { applyFileRestrictions, type CapturedFile, isRemark } from '../files/restrictions';
import { getDocTypeName, getSubTypeName, t } from '../texts';
import { trackEvent } from '../tracking';
import type { DocumentVendorProps } from '../vendorProps';
import { uploadDocumentService } from './uploadDocumentService';
import {
  createUploaderContext,
  getSelected,
  getSides,
  reduceUploader,
  Side,
  toVerdictErrors,
} from './uploaderState';

/**
 * Looks at the first rejection only. A field "back" gives index 1; an unknown field or remark
 * gives undefined, which the reducer treats as a general failure.
 */
function findRefusedSide(error: unknown) {
  const [rejection] = getRejections(error);
  const index = ['front', 'back'].indexOf(rejection?.field ?? '');
  const remark = rejection?.msg ?? '';
  return index >= 0 && isRemark(remark) ? { index, remark } : undefined;
}

/** No picture outlasts the uploader, which goes with its step, its flow and the session. */
function useShortLivedFiles() {
  const addresses = useRef(new Set<string>());
  useEffect(() => {
    // The set itself is never replaced, so the cleanup also sees addresses added after this effect
    // ran.
    const held = addresses.current;
    // Also what a run that was cut short has left.
    forgetPictures();
    return () => {
      for (const uri of held) discardFile(uri);
      forgetPictures();
    };
  }, []);
  return ({ uri }: CapturedFile) => addresses.current.add(uri);
}

export function useUploader(props: DocumentVendorProps<'upload'>) {
  const { docType, verification, tracker } = props;
  // The props are read for the first context only; later changes to them don't reach it.
  const [context, send] = useReducer(
    reduceUploader,
    {
      supportedDocuments: verification.sub_types,
      tags: verification.tags,
      errors: toVerdictErrors(props.reason),
    },
    createUploaderContext,
  );
  const { fileRestrictions, selectedSubType: subType = '' } = context;
  const { flow } = useFlowStep();
  const openPanel = useOpenPanel();
  const pick = usePickDocument(fileRestrictions);
  const hold = useShortLivedFiles();
  const { withMutex, isExecuting: isUploading } = useAsyncMutex();
  // The capture under way. It is a ref because the channels' handlers must see the change at once,
  // without a render in between.
  const capturing = useRef<{ index: number; method?: CaptureMethod }>(undefined);
  const sides = getSides(context);

  // "Other" says nothing to the customer, so the document type's name stands in for it.
  const name = subType === 'Other' ? getDocTypeName(docType) : getSubTypeName(subType);
  const nameSide = (index: number) =>
    sides.length > 1
      ? `${name} · ${t(`ONBOARDING.Docs.Capture.${sides[index] ?? Side.Front}`)}`
      : name;

  // Clearing the ref first means that a second file from the same capture is ignored. The file is
  // held even if the reducer refuses it, so that it is still discarded at the end.
  function add(captured: CapturedFile) {
    if (!capturing.current) return;
    const { index, method } = capturing.current;
    capturing.current = undefined;
    const file = withRealType(captured);
    hold(file);
    send({ type: 'Add File', index, file });
    const details = { method, side: sides[index], fileType: file.type };
    void trackEvent(tracker, 'documentUploaderDocumentCapture', details);
  }
  useKycFlowDocumentUploadEvent(add);

  captureMethodChannel.useEvent(async (method) => {
    if (!capturing.current) return;
    const { index } = capturing.current;
    // Kept for add, which reports the method along with the file.
    capturing.current.method = method;
    void trackEvent(tracker, 'documentUploaderMethodChanged', { method });
    const documentName = nameSide(index);
    const isBackRequired = sides.length > 1;
    const shared = { documentType: docType, documentName, fileRestrictions, isBackRequired };
    if (method === 'Camera') {
      const isBlocking = !isFlowClosable(flow);
      const params = { ...shared, documentSubType: subType, side: sides[index], isBlocking };
      return openPanel('KycFlowCameraDocumentCapture', params);
    }
    const isFileUpload = method === 'File';
    const file = await pick(isFileUpload);
    // Nothing picked leaves the capture open, so another method can still be chosen for the same
    // side.
    if (!file) return;
    // Held before the preview opens, as the customer may leave that without confirming, and then
    // add never sees this file.
    hold(file);
    // A file that can't be used is not worth a look: its side says what is wrong with it.
    if (applyFileRestrictions({ file: withRealType(file), fileRestrictions }).length > 0) add(file);
    else
      openPanel('KycFlowGalleryDocumentCapture', { ...shared, galleryPhoto: file, isFileUpload });
  });

  async function upload() {
    const details = { docSubTypeId: getSelected(context)?.id };
    try {
      await uploadDocumentService({
        context,
        send,
        docTypeId: verification.document_type_id ?? DOCUMENT_TYPE_IDS[docType],
        // Progress 0 brings up the bar before the first bytes are counted and removes old errors.
        onDocumentUploadStart: () => send({ type: 'Upload Progress', progress: 0 }),
        onDocumentUploadDone: () => trackEvent(tracker, 'documentUploaderDocumentUpload', details),
      });
    } catch (error) {
      void trackEvent(tracker, 'documentUploaderUploadFailed', details);
      // Only the answer may have been lost, and then the flow has moved on.
      await props.refetch();
      // Sent after the refetch, so that a flow which has in fact moved on gets the chance to do so
      // before a failure is shown.
      return send({ type: 'Upload Failed', refusal: findRefusedSide(error) });
    }
    // Outside the try, so that trouble in moving on is not reported as a failed upload.
    await props.onDone();
  }

  return {
    context,
    sides,
    isUploading,
    // The mutex provides isUploading, which locks removal and the change of sub-type while this
    // runs.
    upload: () => withMutex(upload),
    // Undefined leads back to the list of sub-types and is not tracked as a choice.
    select(chosen: string | undefined) {
      send({ type: 'Select Sub Type', subType: chosen });
      if (chosen) void trackEvent(tracker, 'documentUploaderSubtypeChanged', { subType: chosen });
    },
    // The side is noted before the panel opens, since both handlers ignore whatever comes in
    // without it. A new object also drops the method of an earlier capture.
    capture(index: number) {
      capturing.current = { index };
      openPanel('KycFlowDocumentCapturePanel', { documentName: nameSide(index) });
    },
    // Takes the file out of the context only; the picture itself is discarded on unmount.
    remove(index: number) {
      send({ type: 'Remove File', index });
      void trackEvent(tracker, 'documentUploaderRemoveDocument', { side: sides[index] });
    },
  };
}
