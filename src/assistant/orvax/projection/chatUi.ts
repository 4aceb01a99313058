import { useRequiredContext } from '@frontend/hooks';
import { createContext } from 'react';
import type { FrontendToolDescriptor, JsonObject } from '../tools/types';

/** All that a card can do in the chat. */
export interface OrvaxChatUi {
  /**
   * Answers what waits under the key and id: a map key of `tools/mapKeys.ts` or of the tool's
   * descriptor. Whether the answer was taken.
   */
  submitToolResult: (mapKey: string, domainId: string, result: JsonObject) => Promise<boolean>;
  /** Sends the payload of a suggestion as the customer's message, or drafts it during an answer. */
  selectSuggestion: (actionPayload: string) => void;
  retry: (retryToken: string) => void;
  /** An answer of the customer could not be sent; trying again sends it. */
  isAnswerUnsent?: boolean;
  /** Whose options the composer offers, so that its card isn't shown. */
  activeQuestionId: string | undefined;
  /** What the customer has picked there by now. */
  activeQuestionSelectionText: string | undefined;
}

const OrvaxChatUiContext = createContext<OrvaxChatUi | undefined>(undefined);

export const OrvaxChatUiProvider = OrvaxChatUiContext;

export const useOrvaxChatUi = (): OrvaxChatUi =>
  useRequiredContext(OrvaxChatUiContext, 'useOrvaxChatUi must be used within OrvaxChatUiProvider.');

/** The key under which the card of a waiting tool hands in its answer. */
export function getRenderToolMapKey(
  { name, renderAndWait }: Pick<FrontendToolDescriptor, 'name' | 'renderAndWait'>,
  args: JsonObject = {},
): string {
  if (!renderAndWait) throw new Error(`${name} does not define renderAndWait.`);
  const { mapKey } = renderAndWait;
  return typeof mapKey === 'function' ? mapKey(args) : mapKey;
}
