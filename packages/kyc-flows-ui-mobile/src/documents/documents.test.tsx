/*
 * Checks the path of a document from starting its verification, through upload and display of its
 * status, to tracking. The two calls to the backend are mocks, so each test scripts their answers
 * and then inspects what was sent. The display tests use components that render one word each,
 * which turns the choice of component into a comparison of text.
 */
import type { DocumentStatus, SchemaFieldProps, ScreenContents } from '@frontend/kyc-flows';
import {
  startVerificationOfDocuments,
  uploadDocumentSides,
} from '@frontend/zweb-internal-handlers';
import { act, render, renderHook, waitFor } from '@testing-library/react';
import { useEffect, useEffectEvent } from 'react';
import {
  collectionDefaults,
  KycFlowCollectionContext,
} from '../schema-components/collectionContext';
import { DocumentField, DocumentTypeSection } from './DocumentTypeSection';
import { DocumentVendorDecider } from './DocumentVendorDecider';
import { useStartDocumentVerification } from './startDocumentVerification';
import { type DocumentTracking, trackEventPersona } from './tracking';
import { uploadDocumentService } from './uploader/uploadDocumentService';
import { createUploaderContext, reduceUploader } from './uploader/uploaderState';
import type { DocumentVendorProps } from './vendorProps';

jest.mock('@frontend/zweb-internal-handlers', () => ({
  ...jest.requireActual('@frontend/zweb-internal-handlers'),
  startVerificationOfDocuments: jest.fn(),
  uploadDocumentSides: jest.fn(),
}));
// Reduces a form part to its name, so the payload can be compared without real file contents.
jest.mock('./files/fileSystem', () => ({
  fileSystem: { toFormPart: async (_uri: string, name: string) => ({ name }) },
}));
jest.mock('../flow/FlowStep', () => ({ useFlowStep: () => ({ flow: {} }) }));

const start = jest.mocked(startVerificationOfDocuments);
const upload = jest.mocked(uploadDocumentSides);

// A reset also drops queued one-time answers, which would otherwise leak into the next test.
afterEach(() => {
  start.mockReset();
  upload.mockReset();
});

test.each([
  [3, { result: 'started', errors: [] }],
  [4, { errors: [new Error('Down')] }],
])('a start is tried four times (%d failures)', async (failures, outcome) => {
  // The lasting answer is success, but queued rejections are used up first: with three the fourth
  // call succeeds, with four none does.
  start.mockResolvedValue({ data: { result: 'started' } } as never);
  for (let count = 0; count < failures; count++) start.mockRejectedValueOnce(new Error('Down'));
  const documents = [{ document_type: 'Identity' }];
  // The spread gives a new array on each render, so a hook that restarted on a changed reference
  // would exceed the four calls expected below.
  const { result } = renderHook(() => useStartDocumentVerification([...documents], []));
  await waitFor(() => expect(result.current).toMatchObject({ ...outcome, isLoading: false }));
  // Both cases make exactly four calls with the same payload: success ends the tries, and so does
  // the fourth failure.
  expect(start.mock.calls).toEqual(Array(4).fill([{ payload: { documents } }]));
});

test('an upload needs both sides, and one that fails is not done', async () => {
  const file = { uri: 'blob:1', name: 'Una Reed.JPG', type: 'image/jpeg' };
  // The requires_back flag is what makes the front alone insufficient.
  const supportedDocuments = [{ type: 'IdCard', id: 81, requires_back: true }];
  const blank = createUploaderContext({ supportedDocuments, errors: [], tags: [] });
  // Index 0 holds the front and index 1 the back; this state with one side is kept for the refusal
  // below.
  const front = reduceUploader(blank, { type: 'Add File', index: 0, file });
  const context = reduceUploader(front, { type: 'Add File', index: 1, file });
  const input = { docTypeId: 1, send: jest.fn(), onDocumentUploadDone: jest.fn(), context };

  await expect(uploadDocumentService({ ...input, context: front })).rejects.toThrow(
    'requires back',
  );
  // The missing side has to be noticed before anything is sent.
  expect(upload).not.toHaveBeenCalled();
  upload.mockRejectedValueOnce(new Error('Down'));
  await expect(uploadDocumentService(input)).rejects.toThrow('Down');
  // The failure must reach the caller without the upload being announced as done.
  expect(input.onDocumentUploadDone).not.toHaveBeenCalled();

  expect(await uploadDocumentService(input)).toBe(true);
  // The customer's file name does not go out: each part is named after its side, with the
  // extension in lower case. The sub type is the id of the supported document, 81.
  expect(upload.mock.lastCall?.[0].payload).toEqual({
    front: { name: 'front.jpg' },
    back: { name: 'back.jpg' },
    document_type: 1,
    document_sub_type: 81,
  });
});

const Components = {
  DocumentVendorDecider: () => 'vendor',
  DocumentFlowPending: () => 'pending',
  DocumentFlowProcessing: () => 'processing',
  DocumentFlowCompleted: () => 'completed',
};

// Each list is a history, and the text belongs to its last status. A request first seen as pending
// shows as pending, but one that was needed keeps its vendor through pending, until completion
// ends that hold.
test.each<[DocumentStatus[], string]>([
  [['pending'], 'pending'],
  [['processing'], 'processing'],
  [['needed', 'pending'], 'vendor'],
  [['needed', 'completed'], 'completed'],
  [['needed', 'completed', 'pending'], 'pending'],
])('a request that was %j shows "%s"', (statuses, text) => {
  const { container, rerender } = render(null);
  // Rerendering into the same root keeps the component's state, on which the memory of earlier
  // statuses depends.
  for (const status of statuses) {
    rerender(
      <DocumentTypeSection
        Components={Components}
        captureException={jest.fn()}
        DocumentVendorComponents={{ upload: () => null, persona: () => null }}
        docUploadBaseProps={{ refetch: jest.fn() }}
        field={{ status }}
      />,
    );
  }
  expect(container.textContent).toBe(text);
});

// Fields on a page take turns. Two needed ones show a single vendor, and one in processing holds
// the next back, whereas a completed one stays visible beside the vendor of the next.
test.each<[DocumentStatus[], string]>([
  [['needed', 'needed'], 'vendor'],
  [['pending', 'needed'], 'vendor'],
  [['processing', 'needed'], 'processing'],
  [['completed', 'needed'], 'completedvendor'],
])('two requests on one page that are %j show "%s"', (statuses, text) => {
  const fields = statuses.map((status, place) => ({ status, docType: `Document ${place}` }));
  // Spreading the array makes an object with the keys 0 and 1, the form in which a page holds its
  // fields.
  const page = { isActive: true, properties: { ...fields } } as unknown as ScreenContents;
  const props = { renderer: { Components } } as unknown as SchemaFieldProps;
  const { container } = render(
    <KycFlowCollectionContext value={{ ...collectionDefaults, screenList: [page] }}>
      {fields.map((field) => (
        <DocumentField key={field.docType} {...props} field={field} />
      ))}
    </KycFlowCollectionContext>,
  );
  expect(container.textContent).toBe(text);
});

/**
 * Stands in for a vendor whose customer finishes at once. The effect event lets the effect run
 * only on mount and still call the current onDone.
 */
function SendsAtOnce({ onDone }: Pick<DocumentVendorProps<'persona'>, 'onDone'>) {
  const send = useEffectEvent(onDone);
  useEffect(() => void send(), []);
  return null;
}

test('a document that has gone out is waited for until the flow knows of it', async () => {
  start.mockResolvedValue({ data: { result: { vendor: 'persona', inquiry_id: 'a' } } } as never);
  const refetch = jest.fn(async () => {});
  // Has to precede the render, so that timers set from then on are the fake ones.
  jest.useFakeTimers();
  render(
    <DocumentVendorDecider
      baseProps={{ refetch }}
      DocumentVendorComponents={{ upload: () => null, persona: SendsAtOnce }}
      docType="Identity"
      status="needed"
    />,
  );
  // Lets the mocked start resolve, after which the vendor mounts and reports that it is done.
  await act(async () => {});
  expect(refetch).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(10_000);
  // The status prop is still 'needed', so refetching goes on: two more calls within ten seconds.
  expect(refetch).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

test('the identity service is tracked for changes alone, and an unknown event is reported', async () => {
  const changed = jest.fn();
  const trackingPlan = {
    documentUploaderVerificationStatusChanged: changed,
  } as unknown as DocumentTracking;
  const tracker = {
    docType: 'Other',
    docStatus: 'needed',
    trackingPlan,
    captureException: jest.fn(),
  };
  const type = 'Update Doc Verification Status';
  // The first event repeats the known status and is not tracked, the second changes it, 'Cancel'
  // passes silently, and 'Odd' is the one that gets reported.
  for (const event of [
    { type, status: 'needed' },
    { type, status: 'pending' },
    { type: 'Cancel' },
    { type: 'Odd' },
  ])
    await trackEventPersona(tracker, event);
  expect(changed.mock.calls).toEqual([
    [{ vendorId: 'persona', docType: 'Other', docTypeId: 0, status: 'pending' }],
  ]);
  expect(tracker.captureException).toHaveBeenCalledTimes(1);
});
