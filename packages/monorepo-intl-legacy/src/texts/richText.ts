import { cloneElement, type ReactElement, type ReactNode } from 'react';
import type { TextValues, TransProps } from './types';

type Components = NonNullable<TransProps<string>['components']>;

const SPAN = /<(\w+)((?: \w+="[^"]*")*)>(.*?)<\/\1>|<(\w+) ?\/>/gs;
const ATTRIBUTE = /(\w+)="([^"]*)"/g;
/** Stands for the `<` of a value, so that a name which somebody chose can't open a link. */
const BRACKET = '\uE000';

export const shieldValues = (values: TextValues = {}): TextValues =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === 'string' ? value.replaceAll('<', BRACKET) : value,
    ]),
  );

/** Puts each marked span into its component, with the attributes of its tag. A span without one shows as plain text. */
export function drawSpans(text: string, components: Components): ReactNode[] {
  const nodes: ReactNode[] = [];
  let done = 0;
  const addPlainUpTo = (end: number) => nodes.push(text.slice(done, end).replaceAll(BRACKET, '<'));

  for (const match of text.matchAll(SPAN)) {
    const { 0: span, 1: name, 2: attributes = '', 3: inside, 4: emptyName, index } = match;
    addPlainUpTo(index);
    const component = (components as Record<string, ReactElement>)[name ?? emptyName ?? ''];
    const children = inside ? drawSpans(inside, components) : [];
    const props = Object.fromEntries(
      [...attributes.matchAll(ATTRIBUTE)].map((pair) => pair.slice(1)),
    );
    nodes.push(
      ...(component ? [cloneElement(component, { ...props, key: index }, ...children)] : children),
    );
    done = index + span.length;
  }
  addPlainUpTo(text.length);
  return nodes.filter((node) => node !== '');
}
