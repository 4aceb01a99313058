import type { Condition } from './conditions';

export type Operation =
  | 'submit'
  | 'exit'
  | 'back'
  | 'reset'
  | 'reset-and-logout'
  | 'sign-out'
  | { name: 'set-and-submit'; values: Record<string, unknown> }
  | { name: 'submit-and-open-link'; linkName: string }
  | { name: 'submit-and-open-flow'; flowName: string }
  | { name: 'open-flow'; flowName: string };

export interface ExitConfirmation {
  title?: string;
  description?: string;
  confirmText?: string;
  cancelText?: string;
}

export interface ScreenOptions {
  hideContinue?: boolean;
  continueTitle?: string;
  /** False lets the customer go on without a check of the screen's answers. */
  validateOnContinue?: boolean;
  /** The continue button is disabled until the screen's answers are valid. */
  showDisabledContinue?: boolean;
  hideOrphans?: boolean;
  title?: string;
  paragraph?: string;
  /** Closing the flow on this screen asks first. */
  exitConfirmationDialogProps?: ExitConfirmation;
}

export interface FieldSettings {
  'ui:component'?: string;
  'ui:label'?: string;
  'ui:title'?: string;
  'ui:position'?: 'top' | 'bottom';
  'ui:groupPosition'?: 'first' | 'middle' | 'last' | 'single';
  'ui:radioConst'?: boolean;
}

export interface UiNode {
  /** "screen", "group", "field", or a kind in `NODE_COMPONENTS`. */
  type: string;
  /** Handed to the node's component. */
  props?: ScreenOptions & FieldSettings & Record<string, unknown>;
  children?: readonly UiNode[];
  /** The text of a text or a button. */
  value?: string;
  /** The property that a field edits. */
  name?: string;
  /** Places the parts of a field whose answer is an object, or of each entry of a list. */
  uiSchema?: UiSchema;
  dependsOn?: readonly Condition[];
  /** A text shows only together with these fields. */
  dependsOnFields?: readonly string[];
}

/** One description of a step's screens, from the server or from the app's own layouts. */
export interface UiSchema {
  'ui:layout'?: readonly UiNode[];
  fields?: Record<string, FieldSettings>;
  conditionals?: unknown;
}

export const isUiLayoutScreen = (node: UiNode | undefined): boolean => node?.type === 'screen';

export const notEmpty = <Value>(value: Value | null | undefined): value is Value => value != null;
