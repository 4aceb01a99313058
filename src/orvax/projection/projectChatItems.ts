import type { OrvaxMessagePart } from '../runtime/types';
import type { OrvaxChatItem } from './types';

const projectPart = (part: OrvaxMessagePart): OrvaxChatItem | undefined =>
  part.kind === 'text_message' ? part : undefined;

/**
 * Turns the parts of the conversation into what the transcript shows. Parts that haven't changed
 * give the same items, so that a piece of text costs one row.
 */
export function createItemsProjector() {
  let parts: readonly OrvaxMessagePart[] = [];
  let projected: readonly (OrvaxChatItem | undefined)[] = [];

  return (next: readonly OrvaxMessagePart[]): OrvaxChatItem[] => {
    let start = 0;
    while (start < parts.length && parts[start] === next[start]) start += 1;
    projected = [...projected.slice(0, start), ...next.slice(start).map(projectPart)];
    parts = next;
    return projected.filter((item) => item !== undefined);
  };
}
