/*
 * Reports what happens to a document to the tracking plan. createDocumentTracking ties the plan's
 * events to one flow, and the result travels in a DocumentTracker, from which trackEvent fills in
 * the vendor, type and status. trackEventPersona translates the events of a Persona check into
 * such calls. With isStatusChange and runOnce a caller can avoid reporting the same thing twice.
 */
import { DOCUMENT_TYPE_IDS, type DocumentRejection } from '@frontend/kyc-flows';
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';

const PERSONA_VENDOR_ID = 'persona';
const UPLOADER_VENDOR_ID = 'document-uploader';

type Details = Record<string, unknown>;

export function createDocumentTracking(flow: { flowName: string; flowTitle: string }) {
  // The flow's name and title are spread last, so the details can't replace them.
  const bind =
    (event: Extract<keyof AnalyticsEvents, `documentUploader${string}`>) => (details: Details) =>
      trackingPlan[event]({ ...details, flowName: flow.flowName, flowTitle: flow.flowTitle });
  // Each name is also the plan's, except documentUploaderSubtypeChanged, which the plan spells
  // with a capital T.
  return {
    documentUploaderLoaded: bind('documentUploaderLoaded'),
    documentUploaderVerificationStatusChanged: bind('documentUploaderVerificationStatusChanged'),
    documentUploaderMethodChanged: bind('documentUploaderMethodChanged'),
    documentUploaderSubtypeChanged: bind('documentUploaderSubTypeChanged'),
    documentUploaderDocumentUpload: bind('documentUploaderDocumentUpload'),
    documentUploaderDocumentCapture: bind('documentUploaderDocumentCapture'),
    documentUploaderRemoveDocument: bind('documentUploaderRemoveDocument'),
    documentUploaderUploadFailed: bind('documentUploaderUploadFailed'),
    documentUploaderVendorEventEmitted: bind('documentUploaderVendorEventEmitted'),
  };
}

export type DocumentTracking = ReturnType<typeof createDocumentTracking>;

export interface DocumentTracker {
  docType?: string;
  docStatus?: string;
  inquiryId?: string;
  errors?: readonly DocumentRejection[];
  trackingPlan?: DocumentTracking;
  captureException?: (error: unknown, context?: { extra: Details }) => void;
}

export function isStatusChange(
  { docStatus, errors = [] }: DocumentTracker,
  { status, reason }: { status: string; reason?: DocumentRejection },
): boolean {
  if (docStatus !== status) return true;
  // With the status unchanged and no reason given, the only news can be that earlier errors are
  // gone.
  if (!reason) return errors.length > 0;
  // A second rejection under the same status counts as a change unless an earlier error has the
  // same type, document type and remarks.
  return !errors.some(
    ({ document_type, type, remarks }) =>
      document_type === reason.document_type && type === reason.type && remarks === reason.remarks,
  );
}

export async function trackEvent(
  { docType, docStatus, inquiryId, trackingPlan: plan }: DocumentTracker,
  name: keyof DocumentTracking,
  details: Details = {},
): Promise<void> {
  if (!docType) return;
  // The details come last and win over the defaults: trackEventPersona relies on this to name
  // Persona as vendor before there is an inquiryId. A type without a known id is sent as 0.
  await plan?.[name]({
    vendorId: inquiryId ? PERSONA_VENDOR_ID : UPLOADER_VENDOR_ID,
    ...(inquiryId && { inquiryId }),
    docType,
    docTypeId: DOCUMENT_TYPE_IDS[docType] ?? 0,
    ...(docStatus && { status: docStatus }),
    ...details,
  });
}

export const PERSONA_UPLOAD_DONE = 'done.invoke.Uploading:invocation[0]';

interface PersonaEvent {
  type: string;
  status?: string;
  inquiryId?: string;
  vendorDocType?: string;
  vendorDocSubType?: string;
  vendorRegistrationCountry?: string;
  vendorDocCountry?: string;
}

export async function trackEventPersona(tracker: DocumentTracker, event?: PersonaEvent) {
  const { docType, docStatus, inquiryId, errors } = tracker;
  if (!docType || !event || !tracker.trackingPlan) return;
  const track = (name: keyof DocumentTracking, details: Details) =>
    trackEvent(tracker, name, { vendorId: PERSONA_VENDOR_ID, ...details });
  switch (event.type) {
    case 'Update Doc Verification Status':
      // The tracker already holds this status, so there is nothing new to report.
      if (event.status === docStatus) return;
      return track('documentUploaderVerificationStatusChanged', { status: event.status });
    case 'Complete Vendor Flow':
      return track('documentUploaderDocumentCapture', {
        fileExtension: 'N/A',
        method: 'Webcam',
        side: 'Front',
        fileType: 'N/A',
        vendorInquiryId: event.inquiryId,
        vendorDocType: event.vendorDocType,
        vendorDocSubType: event.vendorDocSubType,
        vendorRegistrationCountry: event.vendorRegistrationCountry,
        vendorDocCountry: event.vendorDocCountry,
      });
    case PERSONA_UPLOAD_DONE:
      return track('documentUploaderDocumentUpload', { frontFileExtension: '' });
    // Listed so that they don't fall through to the default and get reported as unknown.
    case 'Cancel':
    case 'Error':
    case 'Retry':
      return;
    default: {
      const subject = `Untracked event ${event.type} for vendorId ${PERSONA_VENDOR_ID}`;
      // Handed to captureException and not thrown, so an unknown event doesn't interrupt the
      // check.
      const error = new Error(`${subject}. Doctype/status: ${docType}, ${docStatus} `);
      tracker.captureException?.(error, { extra: { docType, docStatus, inquiryId, errors } });
    }
  }
}

/**
 * Belongs to the module, so a key stays used until the app's code is loaded again.
 */
const alreadyRun = new Set<string>();

/** By a key, since the phones' script engine keeps no source text to tell functions apart by. */
export function runOnce(key: string, run: () => unknown): void {
  if (alreadyRun.has(key)) return;
  // Noted before the run, so one that throws is not tried again, and a call with the same key from
  // inside it returns at once.
  alreadyRun.add(key);
  run();
}
