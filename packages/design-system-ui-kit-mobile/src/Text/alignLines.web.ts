import { isRightToLeft } from '@frontend/design-system-core';

/**
 * Browsers align a text by its own script, which would leave "Bitcoin" at the far end of a
 * right-to-left row. The platform resolves "start" and "end" by the layout's direction.
 */
export function alignLines(textAlign: string | undefined) {
  if (!isRightToLeft()) return textAlign;
  if (textAlign === undefined || textAlign === 'left') return 'start';
  return textAlign === 'right' ? 'end' : textAlign;
}
