/*
 * Gives a view the onLayout handler that stores its measured height under the message id.
 */
import type { LayoutChangeEvent } from 'react-native';
import { chatActions } from '../store/chatStore';

export const useMeasureLayoutMessage = (messageId: string) => ({
  onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
    chatActions.setMessageLayoutHeight(messageId, nativeEvent.layout.height),
});
