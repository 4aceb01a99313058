/** The code once the field, which held `code`, holds `text`. */
export function nextCode(
  code: string,
  text: string,
  numberOfDigits: number,
  isRefused = false,
): string {
  const digits = text.replace(/\D/g, '');
  const added = digits.startsWith(code) ? digits.slice(code.length) : '';
  // A whole code that is pasted or filled in replaces what was typed before it, and so does the
  // first digit after a code that was wrong.
  const isAnew =
    added.length >= numberOfDigits || (isRefused && added !== '' && code.length === numberOfDigits);
  return (isAnew ? added : digits).slice(0, numberOfDigits);
}
