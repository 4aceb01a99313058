import { isObject } from '@frontend/guards';
import { operation, query } from '../operation';
import { payload } from '../row';
import { resultIfAny, resultOf, withoutContent } from '../selectors';
import type { Shape, TypeOf } from '../shape';
import * as shape from '../shape';

export type KycFieldTest = { hasValue: unknown } | { propertyMatch: Record<string, unknown> };

/** The tests of one field's answer, under the field's name. */
export type KycCondition = Record<string, KycFieldTest[]>;

export interface KycChoice {
  const: string | number | boolean;
  /** A text key or a plain text, as are the next two. */
  title?: string;
  description?: string;
  badge?: string;
}

/** What a step asks for under one name: a small subset of JSON Schema. */
export interface KycDataSchema {
  type?: 'string' | 'number' | 'integer' | 'boolean' | 'object' | 'array' | 'document';
  /** "date", "email", "phone", "otp", "resend", "address", "country" or "gps_location"; others are plain text. */
  format?: string;
  title?: string;
  description?: string;
  default?: unknown;
  /** The one answer that is accepted: true for a declaration. */
  const?: unknown;
  enum?: KycChoice['const'][];
  oneOf?: KycChoice[];
  minLength?: number;
  maxLength?: number;
  pattern?: string;
  minimum?: number;
  maximum?: number;
  /** ISO dates. */
  minDate?: string;
  maxDate?: string;
  properties?: Record<string, KycDataSchema>;
  required?: string[];
  items?: KycDataSchema;
  minItems?: number;
  maxItems?: number;
  /** A list of choices also takes one text of the customer's own. */
  allowCustom?: boolean;
  /** The answer is searched for in this list of the server's. */
  datasource?: string;
  /** The property is asked for only while this holds of its siblings' answers. */
  dependsOn?: KycCondition[];
}

/** "ui:layout", "fields" and "conditionals", each bare or with ":platform" or ":platform:app". */
export type UiSchemaVariants = Record<string, unknown>;

const documentRejection = shape.record({
  document_type: shape.optional(shape.text, 'none'),
  type: shape.text,
  remarks: shape.optional(shape.list(shape.text), 'none', []),
});
export type DocumentRejection = TypeOf<typeof documentRejection>;

const documentVerification = shape.record({
  /** As "Identity"; also the name of the step's property that asks for it. */
  document_type: shape.text,
  status: shape.oneOf<'needed' | 'pending' | 'processing' | 'completed'>(),
  /** Why an earlier upload was rejected. Some backends write an empty record where none was. */
  reason: shape.optional(documentRejection),
});
export type DocumentVerification = TypeOf<typeof documentVerification>;

export interface KycFlowContext {
  is_retake?: boolean;
  retry_unlock_days?: number;
  tarsel?: { is_stage_1_locked?: boolean; is_stage_2_locked?: boolean };
  [name: string]: unknown;
}

function removeNulls(description: unknown): void {
  if (!isObject(description)) return;
  for (const [name, value] of Object.entries(description)) {
    if (value === null && !Array.isArray(description)) delete description[name];
    // A condition may be that there is no answer.
    else if (name !== 'dependsOn') removeNulls(value);
  }
}

/**
 * Checked by the screen that draws it, so that a broken one doesn't take the whole list of flows with
 * it. Some backends write `null` for what it lacks, which would read as the only answer to accept.
 */
const description = <Type>(): Shape<Type> => ({ read: (value) => void removeNulls(value) });

const nextStep = shape.record({
  data_schema: shape.optional(description<KycDataSchema>(), 'none'),
  /** By target: "form", "modal" or "banner". */
  ui_schemas: shape.optional(description<Record<string, UiSchemaVariants | undefined>>()),
  user_action: shape.optional(
    shape.oneOf<'enable_2fa' | 'disable_settings_lock' | 'contact_support' | 'retake' | 'logout'>(),
    'none',
  ),
  document_verifications: shape.optional(
    shape.record({ verifications: shape.optional(shape.list(documentVerification), 'none', []) }),
    'none',
  ),
});

const kycFlow = shape.record({
  name: shape.text,
  /** The step at which the flow stands. */
  title: shape.text,
  type: shape.oneOf<'onboarding' | 'remediation'>(),
  /** Only what is asked of customers who have an account always has one. */
  modality: shape.optional(shape.oneOf<'blocking' | 'non-blocking'>(), 'none'),
  status: shape.oneOf<'blocked' | 'open' | 'pending' | 'processing' | 'completed'>(),
  next: shape.optional(nextStep, 'none'),
  context: shape.optional(description<KycFlowContext>(), 'none'),
});
export type KycFlow = TypeOf<typeof kycFlow>;
export type KycFlowType = KycFlow['type'];
export type KycFlowModality = NonNullable<KycFlow['modality']>;
export type KycFlowStatus = KycFlow['status'];
export type KycUserAction = NonNullable<TypeOf<typeof nextStep>['user_action']>;

/** By the names of the step's properties. */
export type KycAnswers = Record<string, unknown>;

/** False where there is no figure. */
const tierLimit = shape.either(shape.decimal, shape.exactly(false));
const tierLimits = shape.record({ daily: tierLimit, monthly: tierLimit, lifetime: tierLimit });
const tierLimitsByKind = shape.record({ fiat: tierLimits, crypto: tierLimits });

const tier = shape.record({
  requirements: shape.record({
    documents: shape.optional(shape.list(shape.text), 'none', []),
    fields: shape.optional(shape.list(shape.text), 'none', []),
  }),
  limits: shape.optional(shape.record({ deposit: tierLimitsByKind, withdraw: tierLimitsByKind })),
});
export type Tier = TypeOf<typeof tier>;

const kycAttributes = shape.record({
  /** One bit for each MiFID product whose onboarding the customer has completed. */
  'mifid-product': shape.optional(shape.number, 'none'),
});
/** That "trade-borvik" is among them, whatever its value, lets a customer borrow. */
export type KycAttributes = TypeOf<typeof kycAttributes> & Record<string, unknown>;

const verificationDocuments = shape.record({
  /** By tier. */
  documents_required: shape.optional(
    shape.table(
      shape.list(
        shape.record({
          code: shape.text,
          sub_types: shape.list(shape.record({ key: shape.number, requires_back: shape.boolean })),
        }),
      ),
    ),
    'none',
  ),
  documents_uploaded: shape.optional(
    shape.list(
      shape.record({
        id: shape.text,
        status: shape.oneOf<'VERIFIED' | 'REVIEW' | 'UNPROCESSED' | 'CHECK' | 'FAILED'>(),
        sub_type_key: shape.number,
        type_code: shape.text,
      }),
    ),
    'none',
  ),
});
export type VerificationDocuments = TypeOf<typeof verificationDocuments>;

export const { getKycFlows, getKycFlowsCacheKeys, createGetKycFlowsQueryOptions, useGetKycFlows } =
  query('getKycFlows', {
    module: 'kyc',
    method: 'GET',
    route: '/kyc/flows',
    query: ['include_completed', 'preferred_asset_name'],
    select: resultOf(shape.list(kycFlow)),
  });

export const { getKycFlow, getKycFlowCacheKeys, createGetKycFlowQueryOptions, useGetKycFlow } =
  query('getKycFlow', {
    module: 'kyc',
    method: 'GET',
    route: '/kyc/flows/{id}',
    select: resultOf(kycFlow),
  });

/** Answers the flow's present step. A refusal names each wrong answer by its dotted `field`. */
export const { submitKycFlow } = operation('submitKycFlow', {
  module: 'kyc',
  method: 'POST',
  route: '/kyc/flows/{id}',
  body: payload<KycAnswers>(),
  select: resultOf(kycFlow),
});

/** Takes the flow back to its first step. */
export const { resetKycFlow } = operation('resetKycFlow', {
  module: 'kyc',
  method: 'POST',
  route: '/kyc/flows/{id}/reset',
  select: resultOf(kycFlow),
});

export const { getTierTableInfo, getTierTableInfoCacheKeys } = operation('getTierTableInfo', {
  module: 'kyc',
  method: 'GET',
  route: '/kyc/tiers',
  query: ['country'],
  select: resultIfAny(shape.ordered(shape.completeList(tier))),
});

export const {
  getKycAttributes,
  getKycAttributesCacheKeys,
  createGetKycAttributesQueryOptions,
  useGetKycAttributes,
} = query('getKycAttributes', {
  module: 'kyc',
  method: 'GET',
  route: '/kyc/attributes',
  select: resultIfAny(kycAttributes as Shape<KycAttributes>),
});

export const { getDocuments, getDocumentsCacheKeys } = operation('getDocuments', {
  module: 'documents',
  method: 'GET',
  route: '/documents',
  select: resultOf(verificationDocuments),
});

const fileRestrictions = shape.record({
  /** Without the dot. */
  extensions: shape.list(shape.text),
  mime_types: shape.list(shape.text),
  file_size_min: shape.number,
  file_size_max: shape.number,
  // In pixels: a document that is no picture has none.
  width_min: shape.optional(shape.number, 'none', 0),
  width_max: shape.optional(shape.number, 'none', Number.POSITIVE_INFINITY),
  height_min: shape.optional(shape.number, 'none', 0),
  height_max: shape.optional(shape.number, 'none', Number.POSITIVE_INFINITY),
});
export type FileRestrictions = TypeOf<typeof fileRestrictions>;

const documentSubType = shape.record({
  /** As "Passport". */
  type: shape.text,
  id: shape.number,
  requires_back: shape.boolean,
  file_restrictions: shape.optional(fileRestrictions, 'none'),
});
export type DocumentSubType = TypeOf<typeof documentSubType>;

/** Who takes the document: the app's own uploader, or the identity service. */
const startedDocumentVerification = shape.either(
  shape.record({
    vendor: shape.exactly('upload'),
    document_type_id: shape.optional(shape.number, 'none'),
    sub_types: shape.list(documentSubType),
    tags: shape.optional(shape.list(shape.text)),
  }),
  shape.record({
    vendor: shape.exactly('persona'),
    inquiry_id: shape.text,
    session_token: shape.optional(shape.text, 'none'),
  }),
);
export type StartedDocumentVerification = TypeOf<typeof startedDocumentVerification>;

export const { startVerificationOfDocuments } = operation('startVerificationOfDocuments', {
  module: 'documents',
  method: 'POST',
  route: '/documents/verification',
  body: payload<{
    documents: readonly { document_type: string }[];
    persona_template_overrides?: readonly string[];
    ubo_id?: string;
  }>(),
  select: resultOf(startedDocumentVerification),
});

/** A refusal of a file names its side as the `field`, and its remark as the `msg`. */
export const { uploadDocumentSides } = operation('uploadDocumentSides', {
  module: 'documents',
  method: 'POST',
  route: '/documents',
  send: 'multipart',
  body: payload<{
    front: object;
    back?: object;
    document_type: number;
    document_sub_type: number;
    tags?: readonly string[];
  }>(),
  select: withoutContent,
});

const addressPrediction = shape.record({ id: shape.text, description: shape.text });

/** By the names of an address's fields: "address1", "city", "postal_code" and so on. */
const addressComponents = shape.table(shape.text);
export type AddressComponents = TypeOf<typeof addressComponents>;

export const {
  getAddressPredictions,
  getAddressPredictionsCacheKeys,
  createGetAddressPredictionsQueryOptions,
  useGetAddressPredictions,
} = query('getAddressPredictions', {
  module: 'address',
  method: 'GET',
  route: '/address/predictions',
  query: ['country', 'input', 'session_id'],
  select: resultIfAny(shape.list(addressPrediction)),
});

export const {
  getAddressDetails,
  getAddressDetailsCacheKeys,
  createGetAddressDetailsQueryOptions,
  useGetAddressDetails,
} = query('getAddressDetails', {
  module: 'address',
  method: 'GET',
  route: '/address/details',
  query: ['id', 'session_id'],
  select: resultOf(shape.record({ address_components: addressComponents })),
});

export const {
  datasourceAutocomplete,
  datasourceAutocompleteCacheKeys,
  useDatasourceAutocomplete,
} = query('datasourceAutocomplete', {
  module: 'datasources',
  method: 'GET',
  route: '/datasources/{datasource}',
  query: ['country', 'query'],
  select: resultIfAny(shape.list(shape.text)),
});
