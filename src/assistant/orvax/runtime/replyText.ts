/** The agent may also answer by calling this tool, with its words as `message`. */
export const REPLY_TOOL = 'respond_to_user';

const MESSAGE_START = /(?:^|[{,])\s*"message"\s*:\s*"/;
// Sticky, so that it ends at the closing quote, or at an escape of which a part is missing.
const PIECES = /[^"\\]+|\\(?:u([\da-fA-F]{4})|([^u]))/gy;
const ESCAPES = new Map([
  ['b', '\b'],
  ['f', '\f'],
  ['n', '\n'],
  ['r', '\r'],
  ['t', '\t'],
]);

/** The reply as far as it can be read from arguments that are still arriving. */
export function extractPartialRespondToUserText(argsText: string): string | undefined {
  const start = MESSAGE_START.exec(argsText);
  if (!start) return undefined;
  const body = argsText.slice(start.index + start[0].length);
  let text = '';
  for (const [piece, code, escaped] of body.matchAll(PIECES)) {
    if (code) text += String.fromCharCode(Number.parseInt(code, 16));
    else if (escaped) text += ESCAPES.get(escaped) ?? escaped;
    else text += piece;
  }
  return text;
}
