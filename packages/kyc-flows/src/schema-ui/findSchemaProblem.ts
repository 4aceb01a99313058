/*
 * Walks a step's layout together with its data properties and returns the message of the first
 * thing that can't be drawn, or undefined. The checks signal by throwing, and one catch at the end
 * turns that into the returned text. Layouts lead to nodes and nodes to fields, and a field with
 * parts of its own leads back to a layout, so nesting is followed to any depth.
 */
import { ANSWER_TYPES } from './answers';
import { getInputName, NODE_COMPONENTS } from './componentNames';
import { conditionsHold } from './conditions';
import { type DataProperties, type DataProperty, isDocumentType } from './dataSchema';
import type { SchemaComponents } from './renderOptions';
import { getOrphanFields } from './screens';
import { isUiLayoutScreen, type UiNode, type UiSchema } from './uiSchema';

/**
 * Why a step can't be drawn in full, if it can't. A form that silently left out a warning or a
 * question would collect consent to something that the customer never saw.
 */
export function findSchemaProblem(
  uiSchema: UiSchema | undefined,
  properties: DataProperties,
  Components: SchemaComponents,
): string | undefined {
  function checkField(node: UiNode, property: DataProperty, schema: UiSchema | undefined) {
    const { name = '', props, uiSchema: nested } = node;
    const { type, pattern = '', dependsOn, items } = property;
    // Own keys only, so a type such as "constructor" isn't accepted through the prototype. A
    // property without a type passes here.
    if (type && !Object.hasOwn(ANSWER_TYPES, type) && !isDocumentType(property)) {
      throw new Error(`Unknown type "${type}" of "${name}"`);
    }
    // The node's own setting wins over the one that the schema lists under the field's name.
    const component = props?.['ui:component'] ?? schema?.fields?.[name]?.['ui:component'];
    const input = getInputName(property, component);
    if (!Components[input ?? '']) throw new Error(`Unknown component "${input ?? component}"`);
    // Both throw on what they can't read.
    new RegExp(pattern).test('');
    conditionsHold(dependsOn, {});
    const parts = property.properties ?? items?.properties;
    if (parts) checkLayout(nested, parts);
  }

  function checkNode(node: UiNode, schema: UiSchema | undefined, parts: DataProperties) {
    const { type, name = '', children = [], dependsOn } = node;
    const property = parts[name];
    conditionsHold(dependsOn, {});
    if (type === 'field') {
      // A field that the data doesn't describe is passed over, not reported.
      if (property) checkField(node, property, schema);
    } else if (type !== 'group' && !Components[NODE_COMPONENTS.get(type) ?? '']) {
      throw new Error(`Unknown node "${type}"`);
    }
    for (const child of children) checkNode(child, schema, parts);
  }

  function checkLayout(schema: UiSchema | undefined, parts: DataProperties) {
    const layout = schema?.['ui:layout'] ?? [];
    // An empty layout passes `every` too and gives no nodes, so the orphans below then cover each
    // property.
    const nodes = layout.every(isUiLayoutScreen)
      ? layout.flatMap((screen) => screen.children ?? [])
      : layout;
    const orphans = layout.at(-1)?.props?.hideOrphans ? [] : getOrphanFields(layout, parts);
    for (const node of [...nodes, ...orphans]) checkNode(node, schema, parts);
  }

  try {
    checkLayout(uiSchema, properties);
    const isEmpty = !uiSchema?.['ui:layout']?.length && Object.keys(properties).length === 0;
    return isEmpty ? 'Nothing to draw' : undefined;
  } catch (error) {
    // The description is the server's, and may have any shape.
    return error instanceof Error ? error.message : String(error);
  }
}
