/*
 * Gives a settings row the state of the push permission and an action to change it. The switch
 * never flips a value itself: it moves once the store reports a new permission.
 */
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import {
  doesOSDisplayNativePopup,
  isNotificationsEnabled,
  notificationsRehydratedSelector,
  openNotificationSettings,
  useRequestNotificationPermission,
} from '@frontend/notifications';
import { useSelector } from 'react-redux';
import { t } from '../texts';

/** The system owns the permission: the switch asks for it, or leads to where it is taken back. */
export function usePushSwitch() {
  const selected = useSelector(isNotificationsEnabled);
  // Until the stored status is back, the switch shows a skeleton instead of a state that may be
  // wrong.
  const skeleton = !useSelector(notificationsRehydratedSelector);
  const { requestNotificationPermissionAsync } = useRequestNotificationPermission();

  async function toggle() {
    if (selected) return openNotificationSettings();
    const status = await requestNotificationPermissionAsync();
    // Still NOT_SET after asking, with no native popup to show, is taken to mean that push is not
    // to be had here.
    const hasNoPush = status === 'NOT_SET' && !doesOSDisplayNativePopup(0);
    if (hasNoPush) ToastService.show({ text: t('NOTIFICATIONS_SETTINGS.PUSH.UNAVAILABLE') });
  }
  const showFailure = () =>
    ToastService.show({ tone: 'negative', text: t('NOTIFICATIONS_SETTINGS.PUSH.FAILED') });

  // As toggle is async, even an error thrown at once reaches showFailure.
  return { selected, skeleton, onChange: () => void toggle().catch(showFailure) };
}
