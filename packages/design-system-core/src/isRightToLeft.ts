import { I18nManager } from 'react-native';

export const isRightToLeft = (): boolean => I18nManager.isRTL;
