import { type Condition, conditionsHold } from './conditions';

export type Answers = Record<string, unknown>;

export type DocumentStatus = 'needed' | 'pending' | 'processing' | 'completed';

export interface Choice {
  const: string | number | boolean;
  /** A text key or a plain text, as are the next two. */
  title?: string;
  description?: string;
  badge?: string;
}

/** What a step asks for under one name: a small subset of JSON Schema. */
export interface DataProperty {
  type?: 'string' | 'number' | 'integer' | 'boolean' | 'object' | 'array' | 'document';
  /** "date", "email", "phone", "otp", "resend", "address" or "country"; others are plain text. */
  format?: string;
  title?: string;
  description?: string;
  default?: unknown;
  /** The one answer that is accepted: true for a declaration. */
  const?: unknown;
  enum?: readonly Choice['const'][];
  oneOf?: readonly Choice[];
  minLength?: number;
  maxLength?: number;
  pattern?: string;
  minimum?: number;
  maximum?: number;
  /** ISO dates. */
  minDate?: string;
  maxDate?: string;
  properties?: DataProperties;
  required?: readonly string[];
  items?: DataProperty;
  minItems?: number;
  maxItems?: number;
  /** A list of choices also takes one text of the customer's own. */
  allowCustom?: boolean;
  /** The answer is searched for in this list of the server's. */
  datasource?: string;
  /** The property is asked for only while this holds of its siblings' answers. */
  dependsOn?: readonly Condition[];
  /** Of a document request. */
  status?: DocumentStatus;
  docType?: string;
  isLastItem?: boolean;
}

export type DataProperties = Record<string, DataProperty>;

export type DataSchema = Pick<DataProperty, 'properties' | 'required'>;

export const isDocumentType = (property: DataProperty | undefined): boolean =>
  property?.type === 'document';

export const getChoices = (property: DataProperty | undefined): readonly Choice[] | undefined =>
  property?.oneOf ?? property?.enum?.map((value) => ({ const: value }));

/** The properties that the answers so far leave in question. */
export const getAskedProperties = (properties: DataProperties = {}, answers: Answers) =>
  Object.fromEntries(
    Object.entries(properties).filter(([, { dependsOn }]) => conditionsHold(dependsOn, answers)),
  );
