/*
 * Hands the message in the route's parameters to the chat once the chat reports ready, and takes
 * it off the route in the same step.
 */
import { useLatestCallback } from '@frontend/hooks';
import { useEffect } from 'react';
import { useRootNavigation, useRouteParams } from '../../../base/navigation';
import type { useOrvaxChat } from './useOrvaxChat';

type Chat = Pick<ReturnType<typeof useOrvaxChat>, 'isReady' | 'sendOrDraft'>;

/** Sends what the customer wrote where they came from, once. */
export function useSendMessageOfRoute({ isReady, sendOrDraft }: Chat) {
  const message = useRouteParams<'Orvax'>()?.message;
  const navigation = useRootNavigation();

  const take = useLatestCallback((text: string) => {
    // Cleared along with sending, so a later run of the effect finds no message to send again.
    navigation.setParams({ message: undefined });
    sendOrDraft(text);
  });

  useEffect(() => {
    if (isReady && message) take(message);
  }, [isReady, message, take]);
}
