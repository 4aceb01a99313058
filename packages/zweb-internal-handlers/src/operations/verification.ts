import { operation, query } from '../operation';
import { payload } from '../row';
import { resultOf, selectResult } from '../selectors';
import type { TypeOf } from '../shape';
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

export interface DocumentRejection {
  document_type: string;
  type: string;
  remarks: string[];
}

export interface DocumentVerification {
  /** As "Identity"; also the name of the step's property that asks for it. */
  document_type: string;
  status: 'needed' | 'pending' | 'processing' | 'completed';
  /** Why an earlier upload was rejected. */
  reason?: DocumentRejection;
}

export interface KycFlowContext {
  is_retake?: boolean;
  retry_unlock_days?: number;
  tarsel?: { is_stage_1_locked?: boolean; is_stage_2_locked?: boolean };
  [name: string]: unknown;
}

// The descriptions are checked by the screen that draws them, so that one broken description
// doesn't take the whole list of flows with it.
const nextStep = shape.record({
  data_schema: shape.optional(shape.unchecked<KycDataSchema>()),
  /** By target: "form", "modal" or "banner". */
  ui_schemas: shape.optional(shape.unchecked<Record<string, UiSchemaVariants | undefined>>()),
  user_action: shape.optional(
    shape.oneOf<'enable_2fa' | 'disable_settings_lock' | 'contact_support' | 'retake' | 'logout'>(),
  ),
  document_verifications: shape.optional(
    shape.record({ verifications: shape.list(shape.unchecked<DocumentVerification>()) }),
  ),
});

const kycFlow = shape.record({
  name: shape.text,
  /** The step at which the flow stands. */
  title: shape.text,
  type: shape.oneOf<'onboarding' | 'remediation'>(),
  modality: shape.oneOf<'blocking' | 'non-blocking'>(),
  status: shape.oneOf<'blocked' | 'open' | 'pending' | 'processing' | 'completed'>(),
  next: shape.optional(nextStep),
  context: shape.optional(shape.unchecked<KycFlowContext>()),
});
export type KycFlow = TypeOf<typeof kycFlow>;
export type KycFlowType = KycFlow['type'];
export type KycFlowModality = KycFlow['modality'];
export type KycFlowStatus = KycFlow['status'];
export type KycUserAction = NonNullable<TypeOf<typeof nextStep>['user_action']>;

/** By the names of the step's properties. */
export type KycAnswers = Record<string, unknown>;

/** Decimal text, or false where there is no figure. */
type Periods = Record<'daily' | 'monthly' | 'lifetime', string | false>;

export interface Tier {
  requirements: { documents: string[]; fields: string[] };
  limits: Record<'deposit' | 'withdraw', Record<'fiat' | 'crypto', Periods>>;
}

export interface KycAttributes {
  /** One bit for each MiFID product whose onboarding the customer has completed. */
  'mifid-product'?: number;
  /** Present for customers who may borrow. */
  'trade-borvik'?: unknown;
  [name: string]: unknown;
}

export interface VerificationDocuments {
  /** By tier. */
  documents_required?: Record<
    number,
    { code: string; sub_types: { key: number; requires_back: boolean }[] }[]
  >;
  documents_uploaded?: {
    id: string;
    status: 'VERIFIED' | 'REVIEW' | 'UNPROCESSED' | 'CHECK' | 'FAILED';
    sub_type_key: number;
    type_code: string;
  }[];
}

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
  select: selectResult<Tier[] | undefined>,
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
  select: selectResult<KycAttributes>,
});

export const { getDocuments, getDocumentsCacheKeys } = operation('getDocuments', {
  module: 'documents',
  method: 'GET',
  route: '/documents',
  select: selectResult<VerificationDocuments>,
});

export interface FileRestrictions {
  /** Without the dot. */
  extensions: string[];
  mime_types: string[];
  file_size_min: number;
  file_size_max: number;
  width_min: number;
  width_max: number;
  height_min: number;
  height_max: number;
}

export interface DocumentSubType {
  /** As "Passport". */
  type: string;
  id: number;
  requires_back: boolean;
  file_restrictions?: FileRestrictions;
}

/** Who takes the document: the app's own uploader, or the identity service. */
export type StartedDocumentVerification =
  | { vendor: 'upload'; document_type_id?: number; sub_types: DocumentSubType[]; tags?: string[] }
  | { vendor: 'persona'; inquiry_id: string; session_token?: string };

export const { startVerificationOfDocuments } = operation('startVerificationOfDocuments', {
  module: 'documents',
  method: 'POST',
  route: '/documents/verification',
  body: payload<{
    documents: readonly { document_type: string }[];
    persona_template_overrides?: readonly string[];
    ubo_id?: string;
  }>(),
  select: selectResult<StartedDocumentVerification>,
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
  select: selectResult<boolean>,
});

export interface AddressPrediction {
  id: string;
  description: string;
}

/** By the names of an address's fields: "address1", "city", "postal_code" and so on. */
export type AddressComponents = Record<string, string>;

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
  select: selectResult<AddressPrediction[] | undefined>,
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
  select: selectResult<{ address_components: AddressComponents }>,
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
  select: selectResult<string[] | undefined>,
});
