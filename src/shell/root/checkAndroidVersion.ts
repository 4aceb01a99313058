import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { androidApiLevel } from '@frontend/device-info';
import { defineStoredValue } from '@frontend/storage';
import { t } from './texts';

const wasWarned = defineStoredValue('HasSeenAndroidVersionWarning', {
  default: false,
  owner: 'device',
});

/** Android 9. */
const OLDEST_WELL_SUPPORTED_LEVEL = 28;

/** Warns of an old Android once for each installation. It never holds the app up, so it gives false. */
export async function checkAndroidVersion(onPress?: () => void): Promise<false> {
  // Other platforms have no such level.
  const isOutdated = androidApiLevel !== null && androidApiLevel < OLDEST_WELL_SUPPORTED_LEVEL;
  if (!isOutdated || wasWarned.get()) return false;
  wasWarned.set(true);
  showAlert({
    title: String(androidApiLevel),
    body: t('DEVICE_OUTDATED_ANDROID.BODY'),
    buttons: [{ text: t('DEVICE_OUTDATED_ANDROID.CONTINUE'), onPress }],
    onDismiss: onPress,
  });
  return false;
}
