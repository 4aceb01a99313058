/*
 * The changes a customer can make: mark a thread as read, delete it, or clear everything. Each
 * goes through `useChange`, which runs either the mock or the real request and then invalidates
 * the cached lists. Deleting and clearing also carry a check that reads the server's state to tell
 * whether the change has already happened.
 */
import {
  clearUserNotifications,
  deleteNotificationThread,
  getNotificationThread,
  invalidateOperations,
  listUserNotifications,
  listUserNotificationsCacheKeys,
  markNotificationThreadRead,
  removeOnce,
  sendOnce,
} from '@frontend/zweb-internal-handlers';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useNotificationThreadsConfig } from '../config';
import { mockClearAllNotifications, mockDeleteThread, mockMarkThreadAsRead } from '../mockData';
import { threadQueryKeys } from './threadQueryKeys';

// Sent again, either would also delete what has arrived in between.
const deleteThreadOnce = (threadId: string) =>
  removeOnce(
    () => deleteNotificationThread({ path: { threadId } }),
    async () => {
      // One entry is enough to know: if none comes back, the thread is already gone.
      const { data } = await getNotificationThread({ path: { threadId }, query: { limit: 1 } });
      return data.result.items.length === 0;
    },
  );
const clearOnce = (product: string) =>
  sendOnce(
    () => clearUserNotifications({ query: { product } }),
    async () => {
      // A response without `items` counts as cleared too, since `!undefined` is true.
      const { data } = await listUserNotifications({ query: { product, limit: 1 } });
      return !data.result.items?.length;
    },
  );

function useChange<Input = void>(change: (input: Input) => unknown) {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: async (input: Input) => change(input),
    // Runs after success and failure alike. The promise is dropped with `void`, so the mutation
    // doesn't stay pending while the lists load again.
    onSettled: () =>
      void invalidateOperations(queryClient, [
        threadQueryKeys.lists(),
        listUserNotificationsCacheKeys(),
      ]),
  });
}

export function useThreadActions() {
  const { useMockData } = useNotificationThreadsConfig();
  // `upTo` bounds what the server marks; the mock ignores it and marks the whole thread.
  const marking = useChange(({ threadId, upTo }: { threadId: string; upTo: string }) =>
    useMockData
      ? mockMarkThreadAsRead(threadId)
      : markNotificationThreadRead({ path: { threadId }, payload: { up_to: upTo } }),
  );
  const deletion = useChange((threadId: string) =>
    useMockData ? mockDeleteThread(threadId) : deleteThreadOnce(threadId),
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
    useMockData ? mockClearAllNotifications() : clearOnce(product),
  );
  return { clearAll: mutate, isClearing: isPending };
}
