/*
 * Works out which documents a customer still has to send and which screen asks for the next one.
 * The required list is compared with the uploads that are valid or still pending, and a two-sided
 * document counts only once its back is there too. The route is then built from the first code
 * that remains.
 */
import { getBackSubType } from '@frontend/kyc-flows';
import type { VerificationDocuments } from '@frontend/zweb-internal-handlers';

type Uploaded = NonNullable<VerificationDocuments['documents_uploaded']>[number];

const FULL_TIER = 3;
const ANY_SUB_TYPE = 89;

const DOCUMENTS = {
  Identity: { documentType: 1, screen: 'OnboardingSelectIdType' },
  Residence: { documentType: 2, screen: 'OnboardingSelectProofOfResidenceType' },
  IDVerification: { documentType: 3, screen: 'OnboardingFacePhoto' },
};

export type DocumentCode = keyof typeof DOCUMENTS;

const isDocumentCode = (code: string): code is DocumentCode => Object.hasOwn(DOCUMENTS, code);

const isPendingOrValid = ({ status }: Uploaded) =>
  ['VERIFIED', 'REVIEW', 'UNPROCESSED', 'CHECK'].includes(status);

/** What a full verification still lacks, in the backend's order. */
export function getMissingDocuments(
  documents: VerificationDocuments | undefined,
  excludedType?: string,
): DocumentCode[] {
  const required = documents?.documents_required?.[FULL_TIER] ?? [];
  const uploaded = documents?.documents_uploaded ?? [];
  const twoSided = required.flatMap(({ sub_types }) =>
    sub_types.filter((one) => one.requires_back),
  );

  function isWhole(front: Uploaded): boolean {
    const backSubType = getBackSubType(front.sub_type_key);
    // One upload is enough unless the required list asks for a back of this sub type.
    if (!backSubType || !twoSided.some(({ key }) => key === front.sub_type_key)) return true;
    // A verified front may keep a back that failed: 13 VERIFIED with 14 FAILED is whole, 13 REVIEW
    // with 14 FAILED is not. Comparing ids keeps an upload from being its own back.
    return uploaded.some(
      (back) =>
        back.id !== front.id &&
        back.sub_type_key === backSubType &&
        (isPendingOrValid(back) || (front.status === 'VERIFIED' && back.status === 'FAILED')),
    );
  }

  // A back alone must not stand for its document, but a sub type that is its own back still counts
  // as a front.
  const isBack = ({ sub_type_key }: Uploaded) =>
    twoSided.some(({ key }) => key !== sub_type_key && getBackSubType(key) === sub_type_key);

  const provided = uploaded.filter((one) => isPendingOrValid(one) && !isBack(one) && isWhole(one));
  return required
    .map(({ code }) => code)
    .filter(isDocumentCode)
    .filter((code) => code !== excludedType && !provided.some((one) => one.type_code === code));
}

interface DocumentRoute {
  name: string;
  params?: { documentType: number; documentSubType: number };
}

export function getNextVerificationDocumentScreen(
  documents: VerificationDocuments | undefined,
  isUploadMode: boolean,
  isFacePhotoAllowed: boolean,
  currentType?: string,
): DocumentRoute | undefined {
  const [next] = getMissingDocuments(documents, currentType);
  if (!next) return undefined;
  const name = 'OnboardingUploadDocument';
  // Without a face photo the upload screen opens with no preset type, in either mode.
  if (next === 'IDVerification' && !isFacePhotoAllowed) return { name };
  const { documentType, screen } = DOCUMENTS[next];
  return isUploadMode
    ? { name, params: { documentType, documentSubType: ANY_SUB_TYPE } }
    : { name: screen };
}
