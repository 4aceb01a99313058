/*
 * Turns layout nodes into React elements, recursively. `extractChildren` marks nodes whose
 * conditions fail, wraps each node that is not a group in one, and calls `Group`, which draws
 * either a lone node or a box of children; both lead back to `extractChildren`. Objects and list
 * entries recurse through `renderParts` with a longer parent key and their own properties. One
 * options object travels all the way down, and a node that cannot be drawn becomes null and is
 * filtered out, so an empty result means that nothing is visible.
 */
import { isRecord } from '@frontend/guards';
import { Fragment, type ReactElement } from 'react';
import { getAnswer, joinPath } from './answers';
import { getInputName, NODE_COMPONENTS } from './componentNames';
import { conditionsHold } from './conditions';
import { type Answers, type DataProperties, getAskedProperties } from './dataSchema';
import type { SchemaRenderOptions, TranslationDelegator } from './renderOptions';
import { getOrphanFields } from './screens';
import { notEmpty, type UiNode, type UiSchema } from './uiSchema';

type GroupRecord = SchemaRenderOptions & UiNode & { index: number; properties: DataProperties };

/** A node whose condition fails is hidden rather than dropped, so its siblings keep their keys. */
export const applyJsonLogic = (nodes: readonly UiNode[], logicValues: Answers): UiNode[] =>
  nodes.map((node) =>
    conditionsHold(node.dependsOn, logicValues)
      ? node
      : { ...node, props: { ...node.props, hidden: true } },
  );

/** The parts of an object, or of one entry of a list, whose answers stand at `path`. */
function renderParts(
  path: string,
  parts: DataProperties | undefined,
  uiSchema: UiSchema | undefined,
  options: SchemaRenderOptions,
) {
  // An object or entry that has no answers yet is treated as empty, so its parts can still be
  // drawn.
  const given = getAnswer(options.values, path);
  const answers = isRecord(given) ? given : {};
  const layout = uiSchema?.['ui:layout'] ?? [];
  // Parts that the layout leaves out follow after it. Whether a part is asked depends on the
  // answers of this object alone, while node conditions also see the outer answers, which the
  // object's own override on equal names.
  return extractChildren(
    [...layout, ...getOrphanFields(layout, parts)],
    getAskedProperties(parts, answers),
    { ...options, uiSchema, parentKey: path },
    options.translationDelegator,
    { ...options.logicValues, ...answers },
  );
}

function renderField(node: UiNode, key: number, options: SchemaRenderOptions) {
  const { name = '', uiSchema } = node;
  const { Components, context, translationDelegator, useFlags } = options;
  const field = options.properties?.[name];
  // The properties passed down hold only asked questions, so a field that is no longer asked
  // vanishes here.
  if (!field) return null;
  // Settings on the node win over those that the surrounding UI schema keeps for the field.
  const attributes = { ...options.uiSchema?.fields?.[name], ...node.props };
  const inputName = getInputName(field, attributes['ui:component']);
  const Input = Components[inputName ?? ''];
  if (!Input) return null;

  // With the parent key 'home', the name 'zip' gives 'home.zip'; errors, values and changes all
  // use this full path.
  const path = joinPath(options.parentKey, name);
  if (inputName === 'Layout') {
    return (
      <Input key={key} grow {...attributes}>
        {renderParts(path, field.properties, uiSchema, options)}
      </Input>
    );
  }
  // The wiring follows the attributes, so a schema cannot replace the name, value or handlers.
  // `renderItem` draws an entry with parts at a path like 'people.1'; a plain entry is passed off
  // as a property named '1' of the list, which leads to the same kind of path.
  return (
    <Input
      key={key}
      {...attributes}
      {...{ context, field, translationDelegator, useFlags }}
      error={options.errors?.[path]}
      name={path}
      onChange={(value: unknown) => options.setFieldValue(path, value)}
      renderer={options}
      renderItem={(index: number) =>
        field.items?.properties
          ? renderParts(joinPath(path, index), field.items.properties, uiSchema, options)
          : renderParts(path, { [index]: { title: field.title, ...field.items } }, {}, options)
      }
      value={getAnswer(options.values, path)}
    />
  );
}

const renderChildren = (nodes: readonly UiNode[] = [], options: SchemaRenderOptions) =>
  extractChildren(
    nodes,
    options.properties,
    options,
    options.translationDelegator,
    options.logicValues,
  );

function renderNode(node: UiNode, key: number, options: SchemaRenderOptions) {
  if (node.type === 'field') return renderField(node, key, options);
  // A label tied to fields disappears as soon as one of them is not asked.
  if (node.dependsOnFields?.some((name) => !options.properties?.[name])) return null;
  const Component = options.Components[NODE_COMPONENTS.get(node.type) ?? ''];
  if (!Component) return null;
  // 'text' and 'gradient-text' take their value as a translation key, other nodes such as 'button'
  // as `text`. Without a value this is false, and spreading false adds nothing.
  const text = node.value !== undefined && {
    [node.type.endsWith('text') ? 'i18nKey' : 'text']: node.value,
  };
  return (
    <Component key={key} {...text} {...node.props} context={options.context}>
      {node.children && renderChildren(node.children, options)}
    </Component>
  );
}

function renderBox({ props, children = [] }: UiNode, key: number, options: SchemaRenderOptions) {
  // The content is built first, because a group whose children all vanished must not leave an
  // empty box behind.
  const content = renderChildren(children, options);
  const Layout = options.Components.Layout ?? Fragment;
  // A group that never had children is a spacer.
  if (content.length === 0 && children.length > 0) return null;
  return (
    <Layout key={key} {...props}>
      {content}
    </Layout>
  );
}

/**
 * Called, not mounted: whether a screen is empty must be known before anything is drawn. So it
 * holds no JSX, which would make the compiler take it for a component.
 */
export function Group(record: GroupRecord): ReactElement | null {
  // The node's own type, conditions and children are split off; what is left serves as the options
  // for everything below.
  const { type: _type, dependsOn: _dependsOn, props, children = [], index, ...options } = record;
  const [only] = children;
  if (!props && only && children.length === 1 && only.type !== 'group') {
    // No box around a lone node: one that grows must stand directly in its parent.
    const isShown = !only.props?.hidden && conditionsHold(only.dependsOn, options.logicValues);
    return isShown ? renderNode(only, index, options) : null;
  }
  return renderBox(record, index, options);
}

export function extractChildren(
  nodes: readonly UiNode[],
  properties: DataProperties | undefined,
  options: SchemaRenderOptions,
  translationDelegator: TranslationDelegator,
  logicValues: Answers,
): ReactElement[] {
  // Spread last in the call below, these values win over anything of the same name in the options
  // or the node.
  const shared = { translationDelegator, logicValues, properties: properties ?? {} };
  return applyJsonLogic(nodes, logicValues)
    .map((node, index) => {
      if (node.props?.hidden) return null;
      // The wrapper has no props, which is how `Group` recognises a lone node. The index is taken
      // before the nulls are filtered out, so it can serve as a stable key.
      const group = node.type === 'group' ? node : { type: 'group', children: [node] };
      return Group({ ...options, ...group, ...shared, index });
    })
    .filter(notEmpty);
}
