import type { ComponentType, ReactElement } from 'react';
import type { Answers, DataProperties, DataProperty } from './dataSchema';
import type { FieldSettings, UiNode, UiSchema } from './uiSchema';

export type TextOptions = Record<string, string | number | undefined>;

export interface TranslationDelegator {
  getValue: (key: string, options?: TextOptions) => string;
  getFormValue: (key: string, options?: TextOptions) => string;
  getFormValueKey: (key: string) => string;
  getFieldErrorMessageExist: (key: string, error: string) => boolean;
  getFormError: (key: string, error: string, options?: TextOptions) => string;
  getLanguage: () => string;
  exists: (key: string) => boolean;
}

// biome-ignore lint/suspicious/noExplicitAny: each component takes the attributes of its own nodes
export type SchemaComponents = Record<string, ComponentType<any> | undefined>;

/** An entry of the flow's document verifications. */
export interface FlowDocument {
  status: string;
  document_type?: string;
}

/** The broken rule of each answer, by its dotted path. */
export type SchemaErrors = Record<string, string | undefined>;

export interface SchemaRenderOptions {
  uiSchema?: UiSchema;
  properties?: DataProperties;
  documents?: readonly FlowDocument[];
  values: Answers;
  errors?: SchemaErrors;
  screenIndex: number;
  setScreenIndex: (index: number) => void;
  screens?: readonly UiNode[];
  logicValues: Answers;
  translationDelegator: TranslationDelegator;
  context?: object;
  Components: SchemaComponents;
  useFlags?: () => Record<string, unknown>;
  setFieldValue: (path: string, value: unknown) => void;
  onSubmit: (answers?: Answers) => unknown;
  solvePow?: () => Promise<string>;
  captureException: (error: unknown) => void;
  captureMessage: (message: string) => void;
  /** The path of the object that is being drawn; empty at the top. */
  parentKey: string;
}

export interface ScreenContents {
  screen: UiNode;
  /** The screen's place in the layout, skipped screens included. */
  index: number;
  children: ReactElement[];
  /** Those that the screen asks for. */
  properties?: DataProperties;
  isActive?: boolean;
}

/** What the engine hands to the input of a field, beside the node's attributes. */
export interface SchemaFieldProps<Value = unknown>
  extends FieldSettings,
    Pick<SchemaRenderOptions, 'context' | 'translationDelegator' | 'useFlags'> {
  /** The dotted path of the answer. */
  name: string;
  field: DataProperty;
  value: Value | undefined;
  onChange: (value: Value | undefined) => void;
  onBlur?: () => void;
  /** The name of the broken rule. */
  error?: string;
  label?: string;
  placeholder?: string;
  /** Draws one entry of a list. */
  renderItem: (index: number) => ReactElement[];
  /** For an input that fills in its siblings, or submits by itself. */
  renderer: SchemaRenderOptions;
}
