import { type DataProperties, type DocumentStatus, isDocumentType } from './dataSchema';
import type { FlowDocument } from './renderOptions';
import { isUiLayoutScreen, type UiNode } from './uiSchema';

/** A spacing step. */
export const screenSpacingHorizontal = 6;

/** Hidden groups count: placing a field in one is how a layout keeps it off the screen. */
export const getPlacedNames = (nodes: readonly UiNode[] = []): string[] =>
  nodes.flatMap((node) =>
    node.type === 'field' && node.name ? [node.name] : getPlacedNames(node.children),
  );

/** A field for each property that the layout places nowhere. */
export function getOrphanFields(layout: readonly UiNode[] = [], properties: DataProperties = {}) {
  const placed = getPlacedNames(layout);
  const names = Object.keys(properties).filter((name) => !placed.includes(name));
  return names.map((name): UiNode => ({ type: 'field', name }));
}

/** A document that the data schema doesn't name is asked for under its type. */
export function combineDocumentProperties(
  properties: DataProperties = {},
  documents: readonly FlowDocument[] = [],
): DataProperties {
  const combined = { ...properties };
  for (const { document_type: name } of documents) {
    if (name) combined[name] = { ...combined[name], type: 'document' };
  }
  const requests = Object.entries(combined).filter(([, property]) => isDocumentType(property));
  for (const [place, [name, request]] of requests.entries()) {
    const docType = request.docType ?? name;
    const status = documents.find((entry) => entry.document_type === docType)?.status;
    combined[name] = {
      ...request,
      docType,
      status: (status as DocumentStatus | undefined) ?? request.status ?? 'needed',
      isLastItem: place === requests.length - 1,
    };
  }
  return combined;
}

/**
 * The last screen takes the questions that the layout leaves out, and each document that it leaves
 * out gets a screen of its own. With `hideOrphans` on the last screen, neither shows.
 */
export function getScreensFromUiLayoutWithMissingProperties(
  layout: readonly UiNode[] = [],
  properties?: DataProperties,
  documents?: readonly FlowDocument[],
): UiNode[] {
  const screens = layout.filter(isUiLayoutScreen);
  const last = screens.pop() ?? { type: 'screen', children: layout };
  if (last.props?.hideOrphans) return [...screens, last];

  const combined = combineDocumentProperties(properties, documents);
  const orphans = getOrphanFields(layout, combined);
  const requests = orphans.filter(({ name = '' }) => isDocumentType(combined[name]));
  const questions = orphans.filter((orphan) => !requests.includes(orphan));
  const props = { spacingHorizontal: screenSpacingHorizontal, spacingTop: 4 };
  const added = questions.length > 0 ? [{ type: 'group', props, children: questions }] : [];
  return [
    ...screens,
    { ...last, children: [...(last.children ?? []), ...added] },
    ...requests.map((request) => ({
      type: 'screen',
      props: { hideContinue: true },
      children: [{ ...request, props: { grow: 1 } }],
    })),
  ];
}
