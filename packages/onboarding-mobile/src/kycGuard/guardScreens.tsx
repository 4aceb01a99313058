/*
 * Turns a guard's UI schema into React elements, grouped by screen, for display only. The layout
 * is first brought into list form, toScreens then divides it into screens, and extractChildren
 * renders the nodes of each with a context in which the form's actions throw. getKycGuardSchemaUI
 * returns the bare children, and createKycGuardComponent wraps them in a flag provider so that
 * they can be placed directly. No state is kept between calls.
 */
import {
  extractChildren,
  isUiLayoutScreen,
  type SchemaRenderOptions,
  type UiNode,
  type UiSchema,
} from '@frontend/kyc-flows';
import { FlagProvider } from '@frontend/kyc-flows-ui-mobile';
import type { ReactElement } from 'react';

export interface GuardRenderOptions
  extends Pick<
    SchemaRenderOptions,
    'Components' | 'useFlags' | 'translationDelegator' | 'logicValues' | 'context'
  > {
  /**
   * Looser than UiSchema: the layout may be a single node or a readonly list, both of which are
   * normalised below.
   */
  uiSchema?: Omit<UiSchema, 'ui:layout'> & { 'ui:layout'?: UiNode | readonly UiNode[] };
}

export interface GuardScreen {
  /**
   * The screen's position as a string. It is unique within one guard, but it moves to another
   * screen when screens are reordered.
   */
  key: string;
  children: ReactElement[];
  props: UiNode['props'];
}

/**
 * Builds a function that throws an error naming the action, so a schema that calls a form action
 * inside a guard fails loudly instead of doing nothing. Returning never lets it stand where a
 * function with any return type is wanted.
 */
const notImplemented = (name: string) => (): never => {
  throw new Error(`KycGuard ${name} function not implemented.`);
};

/** A guard only shows: it holds no answers, and can do nothing that a form does. */
const READ_ONLY = {
  values: {},
  properties: {},
  parentKey: '',
  screens: [],
  setFieldValue: notImplemented('setFieldValue'),
  onSubmit: notImplemented('onSubmit'),
  captureException: notImplemented('captureException'),
  captureMessage: notImplemented('captureMessage'),
  solvePow: notImplemented('solvePow'),
  setScreenIndex: notImplemented('setScreenIndex'),
};

/**
 * Guarantees that everything returned is a screen node, so the caller need not handle loose nodes.
 */
function toScreens(nodes: UiNode[]): UiNode[] {
  const screens = nodes.filter(isUiLayoutScreen);
  // Loose nodes are put together in one screen. An empty layout also ends here and gives one
  // screen without children, so the result has at least one entry.
  if (screens.length === 0) return [{ type: 'screen', children: nodes }];
  // Fewer screens than nodes means a mixture, and it would be unclear which screen the loose nodes
  // belong to.
  if (screens.length < nodes.length)
    throw new Error('UI Schema layout must be either no screens or all screens at top-level.');
  return screens;
}

export function getKycGuardSchemaUI(options: GuardRenderOptions): GuardScreen[] {
  const { translationDelegator, logicValues } = options;
  // Brings the accepted forms into one list by flattening a single level: a missing layout turns
  // [[]] into [], a lone node stays [node], and a list [[a, b]] becomes [a, b].
  const layout = [options.uiSchema?.['ui:layout'] ?? []].flat();
  // The context gets the schema with the same list that is rendered here. A missing schema stays
  // undefined instead of becoming an object that holds only a layout.
  const uiSchema = options.uiSchema && { ...options.uiSchema, 'ui:layout': layout };
  // A screen node without children is treated as having an empty list.
  return toScreens(layout).map(({ children = [], props }, screenIndex) => {
    // The order of the spreads matters: READ_ONLY comes after the options so that nothing in them
    // can bring back a working form action, and each screen gets its own index.
    const context = { ...options, uiSchema, ...READ_ONLY, screenIndex };
    return {
      key: String(screenIndex),
      children: extractChildren(children, {}, context, translationDelegator, logicValues),
      props,
    };
  });
}

/**
 * Each screen is wrapped in a provider of its own, so flags can be read inside it. The key is set
 * on that element as well as returned, so callers can map straight to content without adding one.
 */
export const createKycGuardComponent = (options: GuardRenderOptions) =>
  getKycGuardSchemaUI(options).map(({ key, children, props }) => ({
    key,
    props,
    content: (
      <FlagProvider key={key} useFlags={options.useFlags}>
        {children}
      </FlagProvider>
    ),
  }));
