import { createElement, type ReactNode } from 'react';

/** Enough of an address to compare it by. */
const KEPT_END = 8;

const line = { display: 'flex', whiteSpace: 'pre' };
const shortened = { overflow: 'hidden', textOverflow: 'ellipsis' };

/** Browsers cut a line only at its end, so its last characters stand in a piece of their own. */
export function cutInMiddle(text: string): ReactNode {
  const characters = [...text];
  if (characters.length <= 2 * KEPT_END) return text;
  return createElement(
    'span',
    { style: line },
    createElement('span', { style: shortened }, characters.slice(0, -KEPT_END).join('')),
    createElement('span', null, characters.slice(-KEPT_END).join('')),
  );
}
