/*
 * Chooses between the tabbed centre and the plain list by the variant of an experiment.
 */
import { useExperiment } from '@frontend/statsig';
import { NotificationCenterScreen } from './NotificationCenterScreen';
import { NotificationsScreen } from './NotificationsScreen';

declare global {
  interface DeclaredExperiments {
    'exp-292_conversational_view_consumer_app_v1': 'experiment';
  }
}

export function useConversationalViewExperiment() {
  const { variant, isLoading } = useExperiment('exp-292_conversational_view_consumer_app_v1');
  return { isEnabled: variant === 'treatment', isLoading, variant };
}

export function NotificationsRouter() {
  const { isEnabled, isLoading } = useConversationalViewExperiment();
  // Nothing is drawn until the variant is known; otherwise the plain list would appear first and
  // then be swapped.
  if (isLoading) return null;
  return isEnabled ? <NotificationCenterScreen /> : <NotificationsScreen />;
}
