import { useRequiredContext } from '@frontend/hooks';
import type { ContentCard } from '@frontend/notifications';
import { createContext, type ReactElement, type ReactNode } from 'react';
import type { Thread, ThreadNotification } from './threads/threads';

export interface NotificationThreadsConfig {
  /** Whose threads are fetched, such as "consumer". */
  product: string;
  isEnabled: boolean;
  useMockData: boolean;
  /** For a list that stands inside a screen of the app's. */
  hideHeader: boolean;
  appUpdateNotification?: ReactElement;
  /** Takes out of a message what the customer doesn’t want to be seen. */
  censor?: (text: string, scope: string | undefined) => string;
  navigation: {
    onThreadPress: (thread: Thread) => void;
    onNotificationPress: (notification: ThreadNotification) => void;
    onBackPress: () => void;
    onSettingsPress: () => void;
    onBrazeCardPress: (card: ContentCard, url: string | undefined) => Promise<void>;
  };
}

const ConfigContext = createContext<NotificationThreadsConfig | undefined>(undefined);

export const NotificationThreadsProvider = (props: {
  config: NotificationThreadsConfig;
  children: ReactNode;
}) => <ConfigContext value={props.config}>{props.children}</ConfigContext>;

const keep = (text: string) => text;

/** A message as it may be shown. */
export const useCensor = () => useNotificationThreadsContext().censor ?? keep;

export function useNotificationThreadsContext(): NotificationThreadsConfig {
  return useRequiredContext(
    ConfigContext,
    'useNotificationThreadsContext must be used within a NotificationThreadsProvider. Wrap your notification screens with <NotificationThreadsProvider config={...}>.',
  );
}

export const useNotificationThreadsConfig = useNotificationThreadsContext;
