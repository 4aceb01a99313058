import { createContext, type ReactNode } from 'react';
import { openWebAddress } from './links';

/** A piece of the text, as the rules see it. */
export interface MarkdownNode {
  type: 'bullet_list' | 'ordered_list' | 'list_item' | 'link' | 'table';
  /** Unique among its siblings. */
  key: string;
  /** From 0; of a list item, one less than its number. */
  index?: number;
  parent?: MarkdownNode;
  attributes?: { href?: string };
}

/** Draws a piece from its drawn children. A loose run of text is no view, any other child is one. */
export type MarkdownRule = (
  node: MarkdownNode,
  children: ReactNode[],
  parent?: MarkdownNode,
) => ReactNode;

/** A table's children are its head, with a key that ends in "thead", and its body, in "tbody". */
export type MarkdownRules = Partial<Record<'list_item' | 'link' | 'table', MarkdownRule>>;

export interface MarkdownLook {
  selectable: boolean;
  /** Gets web addresses only. */
  onLinkPress: (address: string) => void;
  /** In the place of the view's own drawing. */
  rules?: MarkdownRules;
}

export const MarkdownContext = createContext<MarkdownLook>({
  selectable: true,
  onLinkPress: openWebAddress,
});

/** The list item that a piece stands in. */
export const MarkdownItemContext = createContext<MarkdownNode | undefined>(undefined);
