export interface Token {
  kind: 'text' | 'number' | 'name' | 'symbol';
  value: string;
}

export class TemplateError extends Error {
  override name = 'TemplateError';
}

const TOKEN =
  /\s*(?:("(?:[^"\\]|\\.)*"|'(?:[^'\\]|\\.)*')|(\d+(?:\.\d+)?)|([A-Za-z_]\w*)|(==|!=|<=|>=|\}\}|%\}|[<>()[\],.|]))/y;

const unquote = (literal: string) =>
  literal
    .slice(1, -1)
    .replace(/\\(.)/g, (_escape, character) => (character === 'n' ? '\n' : character));

/** Reads the tokens from `start` to the closing mark, which may also stand inside a quoted text. */
export function readTokens(template: string, start: number, close: '}}' | '%}') {
  const tokens: Token[] = [];
  TOKEN.lastIndex = start;
  for (;;) {
    const position = TOKEN.lastIndex;
    const match = TOKEN.exec(template);
    if (!match) throw new TemplateError(`Unreadable template at character ${position}`);
    const [, text, number, name, symbol] = match;
    if (symbol === close) return { tokens, end: TOKEN.lastIndex };
    if (text !== undefined) tokens.push({ kind: 'text', value: unquote(text) });
    else if (number !== undefined) tokens.push({ kind: 'number', value: number });
    else if (name !== undefined) tokens.push({ kind: 'name', value: name });
    else if (symbol !== undefined) tokens.push({ kind: 'symbol', value: symbol });
  }
}
