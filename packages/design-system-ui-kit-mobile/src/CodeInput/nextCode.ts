/** The code once the field, which held `code`, holds `text`. */
export function nextCode(code: string, text: string, numberOfDigits: number): string {
  const digits = text.replace(/\D/g, '');
  const added = digits.startsWith(code) ? digits.slice(code.length) : '';
  // A whole code that is pasted or filled in replaces what was typed before it.
  return (added.length >= numberOfDigits ? added : digits).slice(0, numberOfDigits);
}
