import { ownValue } from './ownValue';
import { TemplateError, type Token } from './tokens';

export type Variables = Readonly<Record<string, unknown>>;
export type Filter = (value: unknown, ...settings: unknown[]) => unknown;
export type Filters = Readonly<Record<string, Filter>>;
export type Expression = (variables: Variables) => unknown;

const CONSTANTS: Readonly<Record<string, unknown>> = {
  true: true,
  false: false,
  none: null,
  null: null,
};

const contains = (holder: unknown, value: unknown): boolean => {
  if (Array.isArray(holder)) return holder.includes(value);
  return typeof holder === 'string' && typeof value === 'string' && holder.includes(value);
};

/** Values of two kinds have no order: every comparison of them is false. */
const inOrder =
  (test: (left: string | number, right: string | number) => boolean) =>
  (left: unknown, right: unknown) =>
    (typeof left === 'number' && typeof right === 'number' && test(left, right)) ||
    (typeof left === 'string' && typeof right === 'string' && test(left, right));

const COMPARISONS: Readonly<Record<string, (left: unknown, right: unknown) => boolean>> = {
  '==': (left, right) => left === right,
  '!=': (left, right) => left !== right,
  '<': inOrder((left, right) => left < right),
  '<=': inOrder((left, right) => left <= right),
  '>': inOrder((left, right) => left > right),
  '>=': inOrder((left, right) => left >= right),
  in: (left, right) => contains(right, left),
  'not in': (left, right) => !contains(right, left),
};

/**
 * Turns tokens into a function of the variables. The language has values, members, comparisons
 * and filters, but neither calls nor assignments, so that a template can only read.
 */
export function parseExpression(tokens: readonly Token[], filters: Filters): Expression {
  let next = 0;

  const accepts = (value: string, kind: Token['kind'] = 'symbol') => {
    const token = tokens[next];
    if (token?.kind !== kind || token.value !== value) return false;
    next += 1;
    return true;
  };
  const acceptsWord = (word: string) => accepts(word, 'name');

  const take = (): Token => {
    const token = tokens[next];
    if (!token) throw new TemplateError('The expression ends too early');
    next += 1;
    return token;
  };
  const require = (symbol: string) => {
    if (!accepts(symbol)) throw new TemplateError(`Expected "${symbol}" in an expression`);
  };

  const parseList = (close: string): Expression[] => {
    const members: Expression[] = [];
    while (!accepts(close)) {
      if (members.length > 0) require(',');
      members.push(parseChoice());
    }
    return members;
  };

  const parseValue = (): Expression => {
    const { kind, value } = take();
    if (kind === 'text') return () => value;
    if (kind === 'number') return () => Number(value);
    if (kind === 'name') {
      return Object.hasOwn(CONSTANTS, value)
        ? () => CONSTANTS[value]
        : (variables) => ownValue(variables, value);
    }
    if (value === '(') {
      const inner = parseChoice();
      require(')');
      return inner;
    }
    if (value === '[') {
      const members = parseList(']');
      return (variables) => members.map((member) => member(variables));
    }
    throw new TemplateError(`Unexpected "${value}" in an expression`);
  };

  const parseMember = (): Expression => {
    let holder = parseValue();
    for (;;) {
      const owner = holder;
      if (accepts('.')) {
        const { value } = take();
        holder = (variables) => ownValue(owner(variables), value);
      } else if (accepts('[')) {
        const member = parseChoice();
        require(']');
        holder = (variables) => ownValue(owner(variables), String(member(variables)));
      } else {
        return holder;
      }
    }
  };

  const parseFiltered = (): Expression => {
    let result = parseMember();
    while (accepts('|')) {
      const { value: name } = take();
      const filter = Object.hasOwn(filters, name) ? filters[name] : undefined;
      if (!filter) throw new TemplateError(`Unknown filter "${name}"`);
      const input = result;
      const settings = accepts('(') ? parseList(')') : [];
      result = (variables) =>
        filter(input(variables), ...settings.map((setting) => setting(variables)));
    }
    return result;
  };

  const takeComparison = () => {
    const token = tokens[next];
    const isNotIn = token?.value === 'not' && tokens[next + 1]?.value === 'in';
    const name = isNotIn ? 'not in' : token?.value;
    if (!token || token.kind === 'text' || !name || !Object.hasOwn(COMPARISONS, name)) return;
    next += isNotIn ? 2 : 1;
    return COMPARISONS[name];
  };

  const parseComparison = (): Expression => {
    const left = parseFiltered();
    const compare = takeComparison();
    if (!compare) return left;
    const right = parseFiltered();
    return (variables) => compare(left(variables), right(variables));
  };

  const parseNot = (): Expression => {
    if (!acceptsWord('not')) return parseComparison();
    const negated = parseNot();
    return (variables) => !negated(variables);
  };

  const parseAnd = (): Expression => {
    const left = parseNot();
    if (!acceptsWord('and')) return left;
    const right = parseAnd();
    return (variables) => left(variables) && right(variables);
  };

  const parseOr = (): Expression => {
    const left = parseAnd();
    if (!acceptsWord('or')) return left;
    const right = parseOr();
    return (variables) => left(variables) || right(variables);
  };

  /** `value if condition else other` */
  function parseChoice(): Expression {
    const value = parseOr();
    if (!acceptsWord('if')) return value;
    const condition = parseOr();
    const other = acceptsWord('else') ? parseChoice() : () => undefined;
    return (variables) => (condition(variables) ? value(variables) : other(variables));
  }

  const expression = parseChoice();
  const rest = tokens[next];
  if (rest) throw new TemplateError(`Unexpected "${rest.value}" in an expression`);
  return expression;
}
