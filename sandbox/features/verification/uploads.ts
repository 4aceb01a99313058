import { buffer } from 'node:stream/consumers';
import { DOCUMENT_TYPE_IDS, getBackSubType } from '@frontend/kyc-flows/documents';
import {
  type DocumentSubType,
  type FileRestrictions,
  type StartedDocumentVerification,
  startVerificationOfDocuments,
  uploadDocumentSides,
} from '@frontend/zweb-internal-handlers';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { answer } from '../../core/answer';
import { invalid, Refusal } from '../../core/refusal';
import { defineSituations } from '../../core/situations';
import { openInquiry } from '../identityService/inquiries';
import type { Resident } from './defineFlow';
import { SUB_TYPES } from './documents';
import { addDocument, flowsOf } from './standing';

export const { situations: uploadSituations, isIn } = defineSituations({
  documentsByIdentityService: 'Shows identity documents to the identity service, not to the app.',
});

const LIMITS: FileRestrictions = {
  extensions: ['jpg', 'jpeg', 'png', 'pdf'],
  mime_types: ['image/jpeg', 'image/png', 'application/pdf'],
  file_size_min: 2000,
  file_size_max: 10_500_000,
  width_min: 400,
  width_max: 4000,
  height_min: 300,
  height_max: 4000,
};

/** How a JPEG, a PNG and a PDF begin: what a file claims to be counts for nothing. */
const SIGNATURES = ['ffd8ff', '89504e47', '25504446'];

const SUB_TYPE_IDS: Record<string, Record<string, number>> = {
  Identity: {
    Passport: SUB_TYPES.passport,
    DriversLicense: SUB_TYPES.driversLicence,
    IdCard: SUB_TYPES.identityCard,
  },
  Residence: { BankStatement: 21, UtilityBill: 22, TaxDocument: 23 },
};

const subTypesOf = (type: string): DocumentSubType[] =>
  Object.entries(SUB_TYPE_IDS[type] ?? { Other: 89 }).map(([name, id]) => ({
    type: name,
    id,
    requires_back: getBackSubType(id) !== undefined,
    file_restrictions: LIMITS,
  }));

const neededBy = (resident: Resident) =>
  flowsOf(resident).flatMap((flow) => flow.neededDocuments());

/** A type that the app has no number for gets one here, which the app sends back. */
const typeIdOf = (type: string) =>
  DOCUMENT_TYPE_IDS[type] ?? [...type].reduce((sum, letter) => sum + letter.charCodeAt(0), 100);

async function checkSide(form: FormData, side: 'front' | 'back'): Promise<void> {
  const file = form.get(side);
  if (!file || typeof file === 'string') throw invalid(side, 'required');
  if (file.size > LIMITS.file_size_max) throw invalid(side, 'FileSizeTooBig');
  if (file.size < LIMITS.file_size_min) throw invalid(side, 'FileSizeTooSmall');
  const start = Buffer.from(await file.slice(0, 4).arrayBuffer()).toString('hex');
  if (!SIGNATURES.some((signature) => start.startsWith(signature)))
    throw invalid(side, 'FileMimeTypeWrong');
}

export const uploadAnswers = [
  answer(startVerificationOfDocuments, (call): StartedDocumentVerification => {
    const type = call.body.documents?.[0]?.document_type ?? '';
    if (!neededBy(call).includes(type)) throw invalid('documents');
    if (type !== 'Identity' || !isIn(call, 'documentsByIdentityService')) {
      return { vendor: 'upload', document_type_id: typeIdOf(type), sub_types: subTypesOf(type) };
    }
    const inquiry_id = openInquiry(call.world, (verdict) => {
      if (verdict === 'passed' && neededBy(call).includes(type))
        addDocument(call, type, SUB_TYPES.passport);
    });
    return { vendor: 'persona', inquiry_id };
  }),

  answer(uploadDocumentSides, async (call) => {
    const form: unknown = call.body;
    if (!(form instanceof FormData)) throw invalid('front', 'required');
    const type = neededBy(call).find((one) => typeIdOf(one) === Number(form.get('document_type')));
    if (!type) throw invalid('document_type');
    const subType = subTypesOf(type).find(({ id }) => id === Number(form.get('document_sub_type')));
    if (!subType) throw invalid('document_sub_type');
    const back = getBackSubType(subType.id);
    await checkSide(form, 'front');
    if (back) await checkSide(form, 'back');
    addDocument(call, type, subType.id, ...(back ? [back] : []));
    return true;
  }),
];

export function readMultipartBodies(server: FastifyInstance): void {
  server.addContentTypeParser('multipart/form-data', async (request: FastifyRequest) => {
    const { 'content-type': type = '', 'content-length': length } = request.headers;
    if (Number(length) > 3 * LIMITS.file_size_max) throw new Refusal('Too large', { status: 413 });
    const body = new Uint8Array(await buffer(request.raw));
    return new Response(body, { headers: { 'content-type': type } }).formData();
  });
}
