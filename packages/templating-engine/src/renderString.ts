import { type Expression, type Filters, parseExpression, type Variables } from './expression';
import { readTokens, TemplateError } from './tokens';

interface RenderOptions {
  /** Makes the values safe inside markup; templates shown as plain text turn it off. */
  autoescape?: boolean;
}

type Part = (variables: Variables) => string;

const BUILT_IN_FILTERS: Filters = {
  default: (value, fallback) => value ?? fallback,
  lower: (value) => toText(value).toLowerCase(),
  upper: (value) => toText(value).toUpperCase(),
};

const ESCAPES: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

const escapeMarkup = (text: string) =>
  text.replace(/[&<>"']/g, (character) => ESCAPES[character] ?? '');

function toText(value: unknown): string {
  if (value === undefined || value === null) return '';
  if (typeof value === 'object' || typeof value === 'function') {
    throw new TemplateError('A template can only show texts, numbers and truth values');
  }
  return String(value);
}

export const isTemplate = (value: unknown): value is string =>
  typeof value === 'string' && /\{\{|\{%/.test(value);

/**
 * Fills a template from the content service: `{{ value }}` and
 * `{% if … %} … {% elif … %} … {% else %} … {% endif %}`. Throws when it cannot be rendered.
 */
export function renderString(
  template: string,
  variables: Variables,
  extraFilters: Filters = {},
  { autoescape = true }: RenderOptions = {},
): string {
  const filters = { ...BUILT_IN_FILTERS, ...extraFilters };
  const finish = autoescape ? escapeMarkup : (text: string) => text;
  const marks = /\{\{|\{%/g;
  let position = 0;

  /** Reads up to the next tag that ends this stretch, and says which tag that was. */
  function parseStretch(): { render: Part; end?: string; condition?: Expression } {
    const parts: Part[] = [];
    const render: Part = (values) => parts.map((part) => part(values)).join('');
    for (;;) {
      marks.lastIndex = position;
      const mark = marks.exec(template);
      const text = template.slice(position, mark?.index);
      parts.push(() => text);
      if (!mark) return { render };
      const isValue = mark[0] === '{{';
      const { tokens, end } = readTokens(template, marks.lastIndex, isValue ? '}}' : '%}');
      position = end;
      if (isValue) {
        const value = parseExpression(tokens, filters);
        parts.push((values) => finish(toText(value(values))));
        continue;
      }
      const [tag, ...rest] = tokens;
      const takesCondition = tag?.value === 'if' || tag?.value === 'elif';
      const condition = takesCondition ? parseExpression(rest, filters) : undefined;
      if (tag?.value !== 'if' || !condition) return { render, end: tag?.value ?? '', condition };
      parts.push(parseBranches(condition));
    }
  }

  function parseBranches(condition: Expression): Part {
    const branch = parseStretch();
    const other = parseOtherBranches(branch);
    return (values) => (condition(values) ? branch.render(values) : other(values));
  }

  function parseOtherBranches({ end, condition }: ReturnType<typeof parseStretch>): Part {
    if (end === 'elif' && condition) return parseBranches(condition);
    if (end === 'endif') return () => '';
    if (end === 'else') {
      const last = parseStretch();
      if (last.end === 'endif') return last.render;
    }
    throw new TemplateError('An "if" is not closed');
  }

  const whole = parseStretch();
  if (whole.end !== undefined) throw new TemplateError(`Unexpected tag "${whole.end}"`);
  return whole.render(variables);
}
