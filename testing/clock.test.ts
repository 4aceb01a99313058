/** @jest-environment node */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parse } from '@babel/parser';
import type { CallExpression, Function as FunctionNode, Node } from '@babel/types';

// The compiler works out only once what a render gets from the same values. A render that reads the
// clock, by itself or through a function, would so show the time of its first. It takes the time from
// `useNow`, which moves, and hands it on. What has to stay as it began is `useState(Date.now)`.

const root = join(__dirname, '..');

/** Of date-fns. */
const CLOCKS =
  'isToday isTomorrow isYesterday isPast isFuture isThisWeek isThisMonth isThisYear formatDistanceToNow startOfToday endOfToday'.split(
    ' ',
  );

/** What these are given runs in the same breath. */
const RUN_AT_ONCE =
  'every filter find findIndex findLast flatMap forEach map reduce some sort toSorted useFlow useMemo'.split(
    ' ',
  );

const sources = ['src', 'packages'].flatMap((folder) =>
  readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })
    .map((file) => join(folder, file))
    .filter((file) => /\.tsx?$/.test(file) && !/node_modules|\.test\.|\/lang\//.test(file))
    // The clock itself.
    .filter((file) => !file.startsWith(join('packages', 'hooks')))
    .map((file) => ({ file, text: readFileSync(join(root, file), 'utf8') })),
);

const isNode = (value: unknown): value is Node =>
  typeof value === 'object' && value !== null && 'type' in value && 'start' in value;

const isFunction = (node: Node | null | undefined): node is FunctionNode =>
  /^(Function|ArrowFunction|Object(?=Method)|Class(?=Method))/.test(node?.type ?? '');

type Visit = (node: Node, parent: Node | undefined) => boolean;

/** Goes on into the parts of a node for which `visit` gives true. */
function walk(node: Node, visit: Visit, parent?: Node): void {
  if (!visit(node, parent)) return;
  for (const part of Object.values(node).flat()) if (isNode(part)) walk(part, visit, node);
}

const nameOfCallee = ({ callee }: CallExpression) => {
  if (callee.type === 'Identifier') return callee.name;
  const { property } = callee as { property?: Node };
  return property?.type === 'Identifier' ? property.name : '';
};

function readsClock(node: Node): boolean {
  if (node.type === 'NewExpression')
    return (
      node.arguments.length === 0 &&
      node.callee.type === 'Identifier' &&
      node.callee.name === 'Date'
    );
  if (node.type !== 'CallExpression' || node.callee.type !== 'MemberExpression') return false;
  const { object } = node.callee;
  return object.type === 'Identifier' && object.name === 'Date' && nameOfCallee(node) === 'now';
}

interface Definition {
  file: string;
  name: string;
  node: FunctionNode;
}

/** The functions at the top of a file, also those that are handed to another, such as `memo`. */
function readDefinitions({ file, text }: (typeof sources)[number]): Definition[] {
  const plugins = ['typescript' as const, ...(file.endsWith('x') ? ['jsx' as const] : [])];
  return parse(text, { sourceType: 'module', plugins }).program.body.flatMap<Definition>(
    (statement) => {
      const declaration = 'declaration' in statement ? statement.declaration : statement;
      if (!isNode(declaration)) return [];
      if (declaration.type === 'FunctionDeclaration')
        return [{ file, name: declaration.id?.name ?? '', node: declaration }];
      if (declaration.type !== 'VariableDeclaration') return [];
      return declaration.declarations.flatMap(({ id, init }) => {
        const name = id.type === 'Identifier' ? id.name : '';
        const given = init?.type === 'CallExpression' ? init.arguments : [init];
        return given.filter((each) => isFunction(each)).map((node) => ({ file, name, node }));
      });
    },
  );
}

const isRendered = (name: string) => /^(use)?[A-Z]\w*[a-z]/.test(name);

/**
 * By their name, and by their file and name: with how many arguments a function no longer reads the
 * clock, if with any.
 */
type Readers = Map<string, number>;

/** Lines on which the function reads the clock while it runs. */
function findReadings(
  { file, node: definition }: Definition,
  { readers, isOwn }: { readers: Readers; isOwn: (name: string) => boolean },
): number[] {
  const lines: number[] = [];
  const isEnough = (name: string, count: number) =>
    count >= (readers.get(isOwn(name) ? `${file} ${name}` : name) ?? 0);
  if (definition.async) return lines;
  walk(definition.body, (node, parent) => {
    if (isFunction(node)) {
      const isCalled =
        parent?.type === 'CallExpression' && RUN_AT_ONCE.includes(nameOfCallee(parent));
      return isCalled || parent?.type === 'JSXExpressionContainer';
    }
    const isReader =
      node.type === 'CallExpression' &&
      node.callee.type === 'Identifier' &&
      !isEnough(node.callee.name, node.arguments.length);
    if (isReader || readsClock(node)) lines.push(node.loc?.start.line ?? 0);
    return true;
  });
  return lines;
}

/** `now = Date.now()` */
function findDefaultTime({ params }: FunctionNode): number {
  return params.findIndex((param) => {
    let isTime = false;
    if (param.type === 'AssignmentPattern')
      walk(param.right, (node) => {
        isTime ||= readsClock(node);
        return true;
      });
    return isTime;
  });
}

test('no render reads the clock', () => {
  const readers: Readers = new Map(CLOCKS.map((name) => [name, 99]));
  const definitions = new Map<string, Definition[]>();
  let names = ['Date.now', 'new Date()', ...CLOCKS];
  const found = new Set<string>();
  // Each round finds the functions that call those of the last.
  while (names.length > 0) {
    for (const source of sources) {
      if (definitions.has(source.file) || !names.some((name) => source.text.includes(name)))
        continue;
      definitions.set(source.file, readDefinitions(source));
    }
    names = [];
    for (const definition of [...definitions.values()].flat()) {
      const { file, name, node } = definition;
      const isOwn = (other: string) =>
        definitions.get(file)?.some((each) => each.name === other) ?? false;
      const lines = findReadings(definition, { readers, isOwn });
      if (isRendered(name)) {
        for (const line of lines) found.add(`${file}:${line}`);
        continue;
      }
      const enough = lines.length > 0 ? 99 : findDefaultTime(node) + 1;
      if (enough <= (readers.get(`${file} ${name}`) ?? 0)) continue;
      readers.set(`${file} ${name}`, enough).set(name, Math.max(enough, readers.get(name) ?? 0));
      names.push(name);
    }
  }
  expect(definitions.size).toBeGreaterThan(100);
  expect([...found]).toEqual([]);
});
