import { I18nManager } from 'react-native';

/** The platform applies it from the next start of the app. */
export const forceRightToLeft = (isForced: boolean): void => I18nManager.forceRTL(isForced);
