/*
 * Submits an answer under the map key of its tool and resolves to whether it was taken. The call
 * runs inside withMutex, whose isExecuting is handed out as isAnswering. An answer that wasn't
 * taken becomes a failed action, and shouldShowActionErrorToast decides whether the customer sees
 * it.
 */
import { useAsyncMutex } from '@frontend/hooks';
import { getRenderToolMapKey, useOrvaxChatUi } from '../projection/chatUi';
import { getFrontendToolDescriptor } from '../tools/registry';
import type { toolArgs } from '../tools/schemas';
import type { JsonObject } from '../tools/types';
import {
  type ActionResult,
  shouldShowActionErrorToast,
  showActionErrorToast,
} from './actionErrorToast';
import { useTranslation } from './texts';

/** Hands in what the customer answers to a card that the agent waits for, and says if it failed. */
export function useToolAnswer(name: keyof typeof toolArgs, itemId: string) {
  const { t } = useTranslation();
  const { submitToolResult, isAnswerUnsent = false } = useOrvaxChatUi();
  const { withMutex, isExecuting } = useAsyncMutex();
  // A tool without a descriptor in the registry still gets a key, made from its bare name.
  const mapKey = getRenderToolMapKey(getFrontendToolDescriptor(name) ?? { name });

  const answer = (result: JsonObject) =>
    withMutex(async () => {
      const isTaken = await submitToolResult(mapKey, itemId, result);
      const action: ActionResult = isTaken
        ? { outcome: 'completed' }
        : { outcome: 'failed', detail: 'not_delivered' };
      if (shouldShowActionErrorToast(action)) {
        showActionErrorToast(action, t('ORVAX_CHAT.CARD.FAILED'));
      }
      return isTaken;
    });
  return { answer, isAnswering: isExecuting, isAnswerUnsent };
}
