export interface PortableTextBlock {
  children: readonly { text: string }[];
}

/** The text of a block's spans, which together make up one run of text. */
export const joinSpans = (spans: PortableTextBlock['children']): string =>
  spans.map(({ text }) => text).join('');
