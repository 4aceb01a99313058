import { persistentStorage } from '@frontend/storage';
import { platformApiLevel } from 'expo-device';
import { Alert } from 'react-native';
import { t } from './texts';

const SEEN_KEY = 'HasSeenAndroidVersionWarning';
/** Android 9. */
const OLDEST_WELL_SUPPORTED_LEVEL = 28;

/** Warns of an old Android once for each installation. It never holds the app up, so it gives false. */
export async function checkAndroidVersion(onPress?: () => void): Promise<false> {
  // Other platforms have no such level.
  const isOutdated = platformApiLevel !== null && platformApiLevel < OLDEST_WELL_SUPPORTED_LEVEL;
  if (!isOutdated || persistentStorage.getString(SEEN_KEY) === 'true') return false;
  persistentStorage.set(SEEN_KEY, 'true');
  Alert.alert(
    String(platformApiLevel),
    t('DEVICE_OUTDATED_ANDROID.BODY'),
    [{ text: t('DEVICE_OUTDATED_ANDROID.CONTINUE'), onPress }],
    { cancelable: true, onDismiss: onPress },
  );
  return false;
}
