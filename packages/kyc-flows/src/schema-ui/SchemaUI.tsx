/*
 * Turns a step's layout, properties and answers into a list of screens and draws the active one.
 * The layout is first split into screens and the documents merged into the properties; each screen
 * is then filled with its children, empty and finished ones are dropped, and the wanted index is
 * fitted to what remains. `useSchemaUI` and `getActiveScreen` share that selection, the first with
 * memoised inputs for rendering, the second without hooks. Screens are built before they are
 * mounted, because emptiness decides which of them count.
 */
import { Fragment, useMemo } from 'react';
import {
  type Answers,
  type DataProperties,
  getAskedProperties,
  isDocumentType,
} from './dataSchema';
import { applyJsonLogic, extractChildren } from './extractChildren';
import type {
  SchemaErrors,
  SchemaRenderOptions,
  ScreenContents,
  TranslationDelegator,
} from './renderOptions';
import { combineDocumentProperties, getScreensFromUiLayoutWithMissingProperties } from './screens';
import { notEmpty, type UiNode } from './uiSchema';

/** Without the fields that are hidden, since nobody could mend their answers. */
const getShownNames = (nodes: readonly UiNode[] = [], logicValues: Answers): string[] =>
  applyJsonLogic(nodes, logicValues).flatMap(({ type, name, props, children }) => {
    // A hidden group takes all its descendants with it, so the walk stops here.
    if (props?.hidden) return [];
    return type === 'field' && name ? [name] : getShownNames(children, logicValues);
  });

export function getContentsForScreen(
  screen: UiNode,
  index: number,
  properties: DataProperties | undefined,
  values: Answers,
  options: SchemaRenderOptions,
  logicValues: Answers,
  translationDelegator: TranslationDelegator,
  errors?: SchemaErrors,
): ScreenContents | undefined {
  // A screen has conditions like any other node; the one-element list lets the same helper judge
  // them.
  if (applyJsonLogic([screen], logicValues)[0]?.props?.hidden) return undefined;
  // On a clash of names the entry from `options.properties` wins. Whether a property is asked
  // depends on `values`, whereas the nodes' own conditions read `logicValues`.
  const asked = getAskedProperties({ ...properties, ...options.properties }, values);
  const shown = getShownNames(screen.children, logicValues);
  const children = extractChildren(
    screen.children ?? [],
    asked,
    { ...options, values, errors },
    translationDelegator,
    logicValues,
  );
  // The children get every asked property, but the screen reports only those it visibly places, so
  // that a caller does not hold it to questions found elsewhere.
  const own = Object.entries(asked).filter(([name]) => shown.includes(name));
  return { screen, index, children, properties: Object.fromEntries(own) };
}

export function hasOnlyPendingOrCompletedDocuments(contents?: Pick<ScreenContents, 'properties'>) {
  const properties = Object.values(contents?.properties ?? {});
  // `every` is true for an empty list, so without the length test a screen of plain text would
  // pass for finished and be skipped.
  return (
    properties.length > 0 &&
    properties.every(
      (property) =>
        isDocumentType(property) &&
        (property.status === 'pending' || property.status === 'completed'),
    )
  );
}

/** The screens to show, of which exactly one is active. */
export function getScreenContents(
  screenIndex: number,
  screens: readonly UiNode[],
  ...rest: Parameters<typeof getContentsForScreen> extends [UiNode, number, ...infer Rest]
    ? Rest
    : never
): ScreenContents[] {
  const filled = screens
    .map((screen, index) => getContentsForScreen(screen, index, ...rest))
    .filter(notEmpty)
    .filter(({ children }) => children.length > 0);
  const unfinished = filled.filter((contents) => !hasOnlyPendingOrCompletedDocuments(contents));
  // When every screen is finished they are all shown, rather than none.
  const shown = unfinished.length > 0 ? unfinished : filled;
  // With three screens, index 7 becomes 2 and -1 becomes 0. The index counts places among the
  // shown screens, not in the layout.
  const active = Math.max(0, Math.min(screenIndex, shown.length - 1));
  return shown.map((contents, place) => ({ ...contents, isActive: place === active }));
}

const selectScreens = (options: SchemaRenderOptions, properties = options.properties) =>
  getScreenContents(
    options.screenIndex,
    options.screens ?? [],
    properties,
    options.values,
    options,
    options.logicValues,
    options.translationDelegator,
    options.errors,
  );

function renderScreen({ index, children }: ScreenContents, { Components }: SchemaRenderOptions) {
  const Screen = Components.Screen ?? Fragment;
  // The key is the place in the layout, which stays the same when an earlier screen drops out.
  return <Screen key={index}>{children}</Screen>;
}

/** Called, not mounted, and so without JSX, like `Group`. */
export function MultiScreens(options: SchemaRenderOptions) {
  const screenList = selectScreens(options);
  const contents = screenList.find(({ isActive }) => isActive);
  return { screenList, contents, activeScreen: contents ? renderScreen(contents, options) : null };
}

export function useSchemaUI(options: SchemaRenderOptions) {
  const { properties, documents } = options;
  const layout = options.uiSchema?.['ui:layout'];
  // The memo compares by identity, so properties or documents that are built anew on each render
  // are split into screens anew as well.
  const screens = useMemo(
    () => getScreensFromUiLayoutWithMissingProperties(layout, properties, documents),
    [layout, properties, documents],
  );
  const merged = useMemo(
    () => combineDocumentProperties(properties, documents),
    [properties, documents],
  );
  return MultiScreens({ ...options, properties: merged, screens });
}

export const SchemaUI = (options: SchemaRenderOptions) => useSchemaUI(options).activeScreen;

/** The selection of `useSchemaUI`, outside a screen. */
export function getActiveScreen(options: SchemaRenderOptions): ScreenContents | undefined {
  const { uiSchema, properties, documents } = options;
  const layout = uiSchema?.['ui:layout'];
  const screens = getScreensFromUiLayoutWithMissingProperties(layout, properties, documents);
  const merged = combineDocumentProperties(properties, documents);
  return selectScreens({ ...options, properties: merged, screens }, properties).find(
    ({ isActive }) => isActive,
  );
}
