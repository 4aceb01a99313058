import { nativeBuildVersion } from 'expo-application';
import { updateId } from 'expo-updates';

/** Tells one release from any other, an update over the air included. */
export const release = `${nativeBuildVersion} ${updateId}`;
