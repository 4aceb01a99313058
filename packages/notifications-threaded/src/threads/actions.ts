import {
  clearUserNotifications,
  deleteNotificationThread,
  listUserNotificationsCacheKeys,
  markNotificationThreadRead,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useNotificationThreadsConfig } from '../config';
import { mockClearAllNotifications, mockDeleteThread, mockMarkThreadAsRead } from '../mockData';
import { threadQueryKeys } from './threadQueryKeys';

/** The lists are read again after a failure too: only its answer may have been lost. */
function useChange<Input = void>(change: (input: Input) => unknown) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: async (input: Input) => change(input),
    // Offline it fails at once, and does not delete what has arrived by the time the network is back.
    networkMode: 'always',
    onSettled() {
      for (const queryKey of [threadQueryKeys.lists(), listUserNotificationsCacheKeys()]) {
        void queryClient.invalidateQueries({ queryKey });
      }
    },
  });
}

export function useThreadActions() {
  const { useMockData } = useNotificationThreadsConfig();
  const marking = useChange(({ threadId, upTo }: { threadId: string; upTo: string }) =>
    useMockData
      ? mockMarkThreadAsRead(threadId)
      : markNotificationThreadRead({ path: { threadId }, payload: { up_to: upTo } }),
  );
  const deletion = useChange((threadId: string) =>
    useMockData ? mockDeleteThread(threadId) : deleteNotificationThread({ path: { threadId } }),
  );
  return {
    markAsRead: marking.mutate,
    deleteThread: deletion.mutate,
    isDeleting: deletion.isPending,
  };
}

export function useClearAllNotifications() {
  const { product, useMockData } = useNotificationThreadsConfig();
  const { mutate, isPending } = useChange(() =>
    useMockData ? mockClearAllNotifications() : clearUserNotifications({ query: { product } }),
  );
  return { clearAll: mutate, isClearing: isPending };
}
