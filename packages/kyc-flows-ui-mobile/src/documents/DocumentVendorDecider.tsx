import { useAsyncMutex, useVisibleInterval } from '@frontend/hooks';
import type { DocumentStatus } from '@frontend/kyc-flows';
import { getLogger } from '@frontend/logger';
import { type ComponentType, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStartDocumentVerification } from './startDocumentVerification';
import { DocumentFlowPending, DocumentReceived, DocumentUploaderError } from './statusViews';
import {
  type DocumentTracker,
  type DocumentTracking,
  isStatusChange,
  runOnce,
  trackEvent,
} from './tracking';
import {
  type DocUploadBaseProps,
  type DocumentVendor,
  type DocumentVendorProps,
  useCtaButton,
} from './vendorProps';

export type DocumentVendors = {
  [Vendor in DocumentVendor]: ComponentType<DocumentVendorProps<Vendor>>;
};

export interface DocumentVendorDeciderProps {
  docType: string;
  status: DocumentStatus;
  baseProps: DocUploadBaseProps;
  DocumentVendorComponents: DocumentVendors;
  Loading?: ComponentType;
  trackingPlans?: { DocumentUploader?: DocumentTracking };
}

const UNKNOWN_VENDOR = [new Error('The verification names no vendor that the app knows')];

const REREAD_MS = 5000;

/** The document has gone out, but the flow doesn't say so yet. */
function AwaitingFlow({ docType, refetch }: { docType: string; refetch: () => Promise<void> }) {
  const { withMutex, isExecuting } = useAsyncMutex();
  useCtaButton({ loading: isExecuting, onPress: () => withMutex(refetch) });
  useVisibleInterval(() => void refetch(), REREAD_MS);
  return <DocumentReceived docType={docType} />;
}

function useStatusTracking(
  tracker: DocumentTracker,
  status: string,
  { reason }: DocUploadBaseProps,
) {
  const known = useRef({ docStatus: status, errors: reason ? [reason] : [] });
  const track = useEffectEvent(() =>
    trackEvent(tracker, 'documentUploaderVerificationStatusChanged'),
  );
  useEffect(() => {
    if (isStatusChange(known.current, { status, reason })) void track();
    known.current = { docStatus: status, errors: reason ? [reason] : [] };
  }, [status, reason]);
}

/** Asks the backend who takes the document, and hands over to them. */
export function DocumentVendorDecider(props: DocumentVendorDeciderProps) {
  const { docType, status, baseProps, Loading } = props;
  const [isSent, setIsSent] = useState(false);
  if (isSent && status !== 'needed') setIsSent(false);
  const { result, isLoading, errors, retry } = useStartDocumentVerification(
    status === 'needed' ? [{ document_type: docType }] : [],
  );
  const tracker: DocumentTracker = {
    docType,
    docStatus: status,
    inquiryId: result?.vendor === 'persona' ? result.inquiry_id : undefined,
    trackingPlan: props.trackingPlans?.DocumentUploader,
    captureException: (error, details) =>
      getLogger('onboarding-document-uploader').error('Untracked event', { error, ...details }),
  };
  useStatusTracking(tracker, status, baseProps);
  useEffect(() => {
    if (result) runOnce(`loaded/${docType}`, () => trackEvent(tracker, 'documentUploaderLoaded'));
  });

  if (status !== 'needed') return <DocumentFlowPending docType={docType} />;
  if (isSent) return <AwaitingFlow docType={docType} refetch={baseProps.refetch} />;
  const Vendor = (result && props.DocumentVendorComponents[result.vendor]) as
    | ComponentType<DocumentVendorProps<DocumentVendor>>
    | undefined;
  if (!result || !Vendor || errors.length > 0) {
    if (isLoading) return Loading && <Loading />;
    return (
      <DocumentUploaderError errors={errors.length > 0 ? errors : UNKNOWN_VENDOR} retry={retry} />
    );
  }
  return (
    <Vendor
      {...baseProps}
      docType={docType}
      onDone={() => {
        setIsSent(true);
        return baseProps.refetch();
      }}
      restart={retry}
      tracker={tracker}
      verification={result}
    />
  );
}
