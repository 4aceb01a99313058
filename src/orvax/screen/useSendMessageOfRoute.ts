import { useLatestCallback } from '@frontend/hooks';
import { useEffect } from 'react';
import { useRootNavigation, useRouteParams } from '../../navigation';
import type { useOrvaxChat } from './useOrvaxChat';

type Chat = Pick<ReturnType<typeof useOrvaxChat>, 'isReady' | 'isBusy' | 'send' | 'setDraftText'>;

/** Sends what the customer wrote where they came from, once; during an answer it waits as a draft. */
export function useSendMessageOfRoute({ isReady, isBusy, send, setDraftText }: Chat) {
  const message = useRouteParams<'Orvax'>()?.message;
  const navigation = useRootNavigation();

  const take = useLatestCallback((text: string) => {
    navigation.setParams({ message: undefined });
    if (isBusy) setDraftText(text);
    else send(text);
  });

  useEffect(() => {
    if (isReady && message) take(message);
  }, [isReady, message, take]);
}
