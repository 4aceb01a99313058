export type { MarkdownRule, MarkdownRules } from './context';
export { isWebAddress } from './links';
export { Markdown, type MarkdownProps } from './Markdown';
export { TableFrame } from './Table';
export { toSpokenText } from './toSpokenText';
