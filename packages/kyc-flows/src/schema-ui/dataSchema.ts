/*
 * Gives the data schema its working types and the three questions that rendering, cleaning and
 * validation all ask of it: whether a property is a document, which choices it has, and whether
 * the answers leave it in question.
 */
import type {
  DocumentVerification,
  KycAnswers,
  KycChoice,
  KycDataSchema,
} from '@frontend/zweb-internal-handlers';
import { conditionsHold } from './conditions';

export type Answers = KycAnswers;

export type DocumentStatus = DocumentVerification['status'];

export type Choice = KycChoice;

export interface DataProperty extends KycDataSchema {
  /** Of a document request. */
  status?: DocumentStatus;
  docType?: string;
  isLastItem?: boolean;
}

export type DataProperties = Record<string, DataProperty>;

export type DataSchema = Pick<DataProperty, 'properties' | 'required'>;

export const isDocumentType = (property: DataProperty | undefined): boolean =>
  property?.type === 'document';

/**
 * `oneOf` wins over `enum`, whose bare values are wrapped to look alike. Undefined means free
 * input, unlike an empty list.
 */
export const getChoices = (property: DataProperty | undefined): readonly Choice[] | undefined =>
  property?.oneOf ?? property?.enum?.map((value) => ({ const: value }));

/** The properties that the answers so far leave in question. */
export const getAskedProperties = (properties: DataProperties = {}, answers: Answers) =>
  Object.fromEntries(
    Object.entries(properties).filter(([, { dependsOn }]) => conditionsHold(dependsOn, answers)),
  );
