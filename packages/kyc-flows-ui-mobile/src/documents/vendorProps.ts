import { useLatestCallback } from '@frontend/hooks';
import type { DocumentRejection } from '@frontend/kyc-flows';
import type { StartedDocumentVerification } from '@frontend/zweb-internal-handlers';
import { useEffect } from 'react';
import {
  type CtaButtonConfig,
  useKycFlowCollectionContext,
} from '../schema-components/collectionContext';
import type { DocumentTracker } from './tracking';

export type DocumentVendor = StartedDocumentVerification['vendor'];

/** What every vendor of a request gets from the flow. */
export interface DocUploadBaseProps {
  /** Why the last document was refused. */
  reason?: DocumentRejection;
  /** Reads the flow again, which alone tells whether a document has arrived. */
  refetch: () => Promise<void>;
}

export interface DocumentVendorProps<Vendor extends DocumentVendor> extends DocUploadBaseProps {
  docType: string;
  verification: Extract<StartedDocumentVerification, { vendor: Vendor }>;
  tracker: DocumentTracker;
  onDone: () => Promise<void>;
  /** Asks the backend for a new verification. */
  restart: () => Promise<void>;
}

/** Takes over the page's bottom button for as long as the caller is shown. */
export function useCtaButton({
  loading = false,
  disabled = false,
  onPress,
}: Partial<CtaButtonConfig> & Pick<CtaButtonConfig, 'onPress'>): void {
  const { setCtaButtonConfig } = useKycFlowCollectionContext();
  const press = useLatestCallback(() => onPress());
  useEffect(() => {
    setCtaButtonConfig?.({ loading, disabled, onPress: press });
    return () => setCtaButtonConfig?.(undefined);
  }, [setCtaButtonConfig, loading, disabled, press]);
}
