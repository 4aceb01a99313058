import type { DataProperty, SchemaComponents, SchemaFieldProps } from '@frontend/kyc-flows';
import { useEffect, useState } from 'react';
import { useFlowStep } from '../flow/FlowStep';
import { useKycFlowsMachine } from '../machine/machineContext';
import { useActiveScreen } from '../schema-components/collectionContext';
import type { DocumentVendorDeciderProps, DocumentVendors } from './DocumentVendorDecider';
import { PersonaVerification } from './PersonaVerification';
import { createDocumentTracking } from './tracking';
import { DocumentUploader } from './uploader/DocumentUploader';
import type { DocUploadBaseProps } from './vendorProps';

const MISSING_DECIDER = 'Required Component Not Provided: DocumentVendorDecider was not provided';

interface SectionProps extends Pick<DocumentVendorDeciderProps, 'trackingPlans'> {
  field: DataProperty;
  Components: SchemaComponents;
  DocumentVendorComponents?: DocumentVendors;
  docUploadBaseProps: DocUploadBaseProps;
  captureException: (error: unknown) => void;
}

export function DocumentTypeSection({
  field,
  Components,
  captureException,
  ...props
}: SectionProps) {
  const { status, docType } = field;
  const { DocumentVendorDecider: Decider, DocumentFlowCompleted: Completed } = Components;
  const isNeeded = status === 'needed';
  // Once begun, the vendor stays until the document is accepted.
  const [hasVendor, setHasVendor] = useState(false);
  if (isNeeded && Decider && !hasVendor) setHasVendor(true);
  if (status === 'completed' && hasVendor) setHasVendor(false);

  const lacksDecider = isNeeded && !Decider;
  useEffect(() => {
    if (lacksDecider) captureException(new Error(MISSING_DECIDER));
  }, [lacksDecider, captureException]);

  if (status === 'completed') return Completed && <Completed field={field} />;
  if ((hasVendor || isNeeded) && Decider && props.DocumentVendorComponents) {
    const { docUploadBaseProps, ...passed } = props;
    return (
      <Decider
        {...passed}
        baseProps={docUploadBaseProps}
        docType={docType}
        Loading={Components.Spinner}
        status={status}
      />
    );
  }
  if (isNeeded) return null;
  const Status =
    Components[status === 'pending' ? 'DocumentFlowPending' : 'DocumentFlowProcessing'];
  return Status && <Status docType={docType} />;
}

const VENDORS: DocumentVendors = { upload: DocumentUploader, persona: PersonaVerification };

/** A page has one bottom button and one camera, so its documents are taken one after the other. */
function useIsBehindAnother({ docType, status }: DataProperty): boolean {
  const page = useActiveScreen();
  const due = Object.values(page?.properties ?? {}).find(
    (other) => other.status === 'needed' || other.status === 'processing',
  );
  return due !== undefined && due.docType !== docType && status !== 'completed';
}

export function DocumentField({ field, renderer }: SchemaFieldProps) {
  const { flow } = useFlowStep();
  const { refetchKycFlows } = useKycFlowsMachine();
  if (useIsBehindAnother(field)) return null;

  const request = flow.next?.document_verifications?.verifications.find(
    ({ document_type }) => document_type === field.docType,
  );
  const tracking = createDocumentTracking({ flowName: flow.name, flowTitle: flow.title });
  return (
    <DocumentTypeSection
      // A verdict starts the request anew.
      key={JSON.stringify([field.docType, request?.reason])}
      Components={renderer.Components}
      captureException={renderer.captureException}
      DocumentVendorComponents={VENDORS}
      docUploadBaseProps={{ reason: request?.reason, refetch: async () => refetchKycFlows?.() }}
      field={field}
      trackingPlans={{ DocumentUploader: tracking }}
    />
  );
}
